import { symbol } from '../library';
import type { Child } from '../stage/symbol';

/** A button: pictures front to back, pressed as one. */
const button = (name: string, pictures: Record<string, Child>): void =>
  symbol(name, {
    children: pictures,
    stops: [0],
    scripts: {
      0: (clip) => {
        clip.pressableInside = false;
      },
    },
  });

// Welcome: play, settings, and what folds out of them.
button('Symbol129', { play: { of: 'play_1', at: [-78.6, -68.9], scale: 0.451 } });
button('Symbol128', { settings: { of: 'setting1', at: [-79.7, -19.1], scale: 0.416, turn: -29.5 } });
button('Symbol127', { howToPlay: { of: 'instructions1', at: [-59.4, -57.4], scale: 0.421, turn: 2.5 } });
button('InstructionsButtun', { credits: { of: 'Instruction', at: [-53.8, -37.9], scale: 0.346, turn: -8.5 } });
button('soundButtons_01', { s1: { of: 'Symbol29', scale: 0.81 }, s2: { of: 'Symbol30', scale: 0.81 } });

// Level page: start. Credits and how to play: back.
button('Symbol101_1', { start: { of: 'nxt1', at: [-54.2, -52.7], scale: 0.451 } });
symbol('Playbtn', { frames: 4, children: { play: { of: 'play_1', at: [-43.9, -41.9], scale: 0.25 } } });
button('Symbol102_1', { back: { of: 'nxt1', at: [44.3, -47.6], scale: [-0.424, 0.424] } });
button('Symbol106', {
  close: { of: 'CancelBTIcon', at: [-15.9, -16.8], scale: 0.305 },
  disc: { of: 'Untitled2', at: [-46.1, -43], scale: 0.328 },
});

// Finished level: next, once more, home. After the last one: play again.
button('Symbol101copy', { next: { of: 'nxt1', at: [-57, -55.3], scale: 0.474 } });
button('Symbol103copy', {
  arrow: { of: 'Replay', at: [-23.5, -23.8], scale: 0.23 },
  disc: { of: 'Untitled2', at: [-58, -56.3], scale: 0.423 },
});
button('Symbol104_1', { home: { of: 'home1', at: [-56.8, -42.5], scale: 0.525 } });
button('Symbol103_1', {
  sign: { of: 'play', at: [-9.5, -15.8], scale: 0.122 },
  arrow: { of: 'Replay', at: [-27.5, -28.5], scale: 0.216 },
  disc: { of: 'Untitled2', at: [-60.2, -58.5], scale: 0.394 },
});
