// Level 5: an evening in the garden.
import './rules';
import './scene';
import './carried';
import './pemby/captions';
import './pemby/pump';
import './granny/captions';
import './grandpa/captions';
import './props/garden';
import './scenery/butterfly';
import './scenery/plants';
