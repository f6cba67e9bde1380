// Importing this file registers all symbols.
import './library/leaves';
import './library/pieces';
import './library/effects';
import './controller';
import './shell/link-row';
import './rigs';
import './levels';
import './screens';
