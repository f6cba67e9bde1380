// All screens except the levels.
import './buttons';
import './credits';
import './how-to-play';
import './level-instructions';
import './level-up';
import './peekaboo';
import './title-train';
import './welcome';
import './win';
