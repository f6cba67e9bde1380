import { symbol } from '../../library';

symbol('bubble', {});
