// Level 4: the food and flower stalls.
import './rules';
import './scene';
import './carried';
import './pemby/captions';
import './granny/captions';
import './props/crowns';
