// Level 3: shopping at the market.
import './rules';
import './scene';
import './carried';
import './granny/captions';
import './props/basket';
import './props/boxes';
import './props/jewellery';
import './props/paper-bags';
import './props/vegetables';
import './scenery/at-rest';
import './scenery/street';
