// Every room of the library. Importing this makes all symbols known.
import './library/leaves';
import './library/pieces';
import './controller';
import './shell/link-row';
import './rigs/pemby/parts';
import './rigs/pemby/eyes';
import './rigs/pemby/idle';
import './levels/level1/rules';
import './screens/welcome';
import './screens/credits';
import './screens/how-to-play';
import './screens/level-instructions';
import './screens/level-up';
import './screens/win';
