// Every room of the library. Importing this makes all symbols known.
import './library/leaves';
import './library/pieces';
import './library/effects';
import './controller';
import './shell/link-row';
import './rigs';
import './levels';
import './screens';
