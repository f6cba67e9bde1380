import { symbol } from '../../library';
import { pose } from './figure';

symbol('bodyBaby34normal_L', () =>
  pose({ frames: 24, keys: { 11: { head: { x: 1, turn: 1.7 }, body: { stretch: 0.01 } }, 23: 'rest' } }),
);
