import { parts, talkingMouth } from '../../library/parts';

// The drawings of each piece of Grandpa, by frame.

/** His speaking mouth, closed on frame 0. */
talkingMouth('lipsasas', [
  ['_614', 7],
  ['_615', 5],
  ['_616', 5],
  ['_614', 5],
  ['_617', 8],
]);
parts('grandpasSmile', ['_614']);
parts('grandpasOpenMouth', ['_616']);
parts('gphand', ['_595', '_10', '_388']);
parts('_77777777y', ['_595', '_386', '_588']);
