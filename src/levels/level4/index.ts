// Level 4: the food and flower stalls.
import './rules';
import './scene';
import './hints';
import './carried';
import './pemby/captions';
import './pemby/stations';
import './granny/captions';
import './granny/stations';
import './others/cook';
import './others/girl';
import './props/crowns';
import './props/food';
