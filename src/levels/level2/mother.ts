/*
 * Registers two symbol names with empty definitions, without any pictures.
 */
import { symbol } from '../../library';
symbol('mc_bubble02', {});
symbol('mobile111', {});
