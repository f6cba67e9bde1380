import { symbol } from '../library';
import { leaves } from '../library/leaf';

leaves({
  // Welcome: play, settings, how to play, credits. The last two rise from behind the settings.
  Symbol129: ['play_1', { at: [-78.6, -68.9], scale: 0.451 }],
  Symbol128: ['setting1', { at: [-79.7, -19.1], scale: 0.416, turn: -29.5 }],
  Symbol127: ['instructions1', { at: [-59.4, -57.4], scale: 0.421, turn: 2.5 }],
  InstructionsButtun: ['Instruction', { at: [-53.8, -37.9], scale: 0.346, turn: -8.5 }],

  // Level page: start. Credits: back.
  Symbol101_1: ['nxt1', { at: [-54.2, -52.7], scale: 0.451 }],
  Symbol102_1: ['nxt1', { at: [44.3, -47.6], scale: [-0.424, 0.424] }],

  // Finished level: next, home.
  Symbol101copy: ['nxt1', { at: [-57, -55.3], scale: 0.474 }],
  Symbol104_1: ['home1', { at: [-56.8, -42.5], scale: 0.525 }],
});

symbol('soundButtons_01', { children: { s1: { of: 'Symbol29', scale: 0.81 }, s2: { of: 'Symbol30', scale: 0.81 } } });
symbol('Playbtn', { frames: 4, children: { play: { of: 'play_1', at: [-43.9, -41.9], scale: 0.25 } } });

// Signs on a disc: back from how to play, repeat the level, and play all levels again.
symbol('Symbol106', {
  children: {
    close: { of: 'CancelBTIcon', at: [-15.9, -16.8], scale: 0.305 },
    disc: { of: 'Untitled2', at: [-46.1, -43], scale: 0.328 },
  },
});
symbol('Symbol103copy', {
  children: {
    arrow: { of: 'Replay', at: [-23.5, -23.8], scale: 0.23 },
    disc: { of: 'Untitled2', at: [-58, -56.3], scale: 0.423 },
  },
});
symbol('Symbol103_1', {
  children: {
    sign: { of: 'play', at: [-16.2, -27.5], scale: 0.26 },
    arrow: { of: 'Replay', at: [-39.7, -40], scale: 0.32 },
    disc: { of: 'Untitled2', at: [-60.2, -58.5], scale: 0.394 },
  },
});
