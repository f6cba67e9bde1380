/*
 * Registers two symbols with the same drawings and scripts, which differ only in whether they
 * stop. Each pass counts a ring on frame 0 and tests the count on frame 3. Count and flag are kept
 * on the game, so both symbols share them.
 */
import { askNext } from '../../controller/directions';
import { symbol } from '../../library';
import type { Child } from '../../stage/symbol';

// Two phones. After the second ring Pemby wishes to answer. The first phone then stops, the other rings on.
const mark = (on: string, place: Child): Child => ({ of: '_281', ...place, on });
for (const [name, ringsOn] of Object.entries({ phonemobile: false, phonemobilecopy: true }))
  symbol(name, {
    frames: 4,
    children: {
      notes: { of: 'music', at: [-9.6, -20], scale: 0.7 },
      leftMark: mark('0 2', { at: [-30.7, -20.5], scale: 0.269 }),
      rightMark: mark('0 2', { at: [24.5, 2], scale: 0.228, skew: [-44, 136] }),
      lowerMark: mark('1 3', { at: [-13.4, 8], scale: 0.213, turn: -6.6 }),
      upperMark: mark('1 3', { at: [-0.1, -21.1], scale: [0.253, 0.257], skew: [-58.8, 121.2] }),
      phone: {
        of: '_267',
        at: [-26.8, -18.2],
        scale: 0.402,
        steps: {
          1: { at: [-25.9, -19.5], turn: 2.7 },
          2: { at: [-26.8, -18.2], turn: 0 },
          3: { at: [-25.4, -19.3], scale: [0.392, 0.416], skew: [2.2, 1.7] },
        },
      },
      shade: { of: '_268', at: [-26.8, -10.9], scale: 0.403 },
    },
    scripts: {
      0: (_, game) => void game.ringCount++,
      3: (clip, game) => {
        // From a count of 0, the first pass leaves here with 1, and the second goes on with 2.
        if (game.ringCount < 2) return;
        // Comes before the test of `phonering`, so that this phone stops even if the flag is
        // already set.
        if (!ringsOn) clip.stop();
        // The phone that rings on comes here again on later passes, and must not ask again while
        // the flag is set.
        if (game.phonering) return;
        game.phonering = true;
        askNext(game);
      },
    },
  });
