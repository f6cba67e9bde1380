// Level 2: lunch and toys at the grandparents' home.
import './rules';
import './scene';
import './carried';
import './pemby/captions';
import './granny/captions';
import './props/cage';
import './props/coins';
import './props/mobile';
import './props/toys';
import './props/trolley';
import './scenery/furniture';
