// Level 5: an evening in the garden.
import './rules';
import './scene';
import './hints';
import './carried';
import './pemby/captions';
import './pemby/pump';
import './pemby/stations';
import './granny/captions';
import './granny/stations';
import './grandpa/captions';
import './grandpa/stations';
import './others/rabbit';
import './props/garden';
import './scenery/plants';
