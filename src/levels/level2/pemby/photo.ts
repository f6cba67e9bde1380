import { othersAsk, send, sound, wait } from '../../../controller/directions';
import { type FrontPose, hanging } from '../../../rigs/pemby/front/figure';
import { idles } from '../../../rigs/pemby/front/idle';
import { pemby, pembyFront } from '../../cast';
import { grandparents } from '../attention';

// Pemby sees the photo on the wall, looks at it in her lap, and asks Granny about it.

/** The station shows her mirrored, and the flower on her hat stays where it was. */
const turnedToPhoto = { dress: 'Symbol151', wears: { hair: { of: 'turnedHair', frame: 1 } } } as const;
const turned = { head: { turn: -6, x: -4 } } as const;
pemby('bodyBaby34lookingatphotoframe', {
  frames: 16,
  eyes: { 0: 'ahead', 15: 'outside' },
  ...turnedToPhoto,
  keys: { 15: turned },
  follows: [sound('WalkSound', 'walkSND'), send('granny2', 'walk'), send('currentBaby', 'photonormal')],
});
pemby('bodyBaby34normallookatframe', {
  frames: 26,
  eyes: 'outside',
  ...turnedToPhoto,
  keys: { 0: turned, 12: { head: { turn: -4 }, body: { stretch: 0.01 } }, 25: { ...turned, body: { stretch: 0 } } },
});

const photo = { of: 'Mc_photogpgm', with: 'hands', at: [0, -16], scale: 0.95 } as const;
const holding = {
  eyes: 'down',
  nearHand: 'closed',
  farHand: 'atFrame',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [-58, 104], turn: -60 }, far: { to: [58, 104], turn: 60 } },
  carries: { photo },
} as const satisfies Partial<FrontPose>;

idles(holding, { normal: 'bodyBabynormalwithphotoframe' });
idles({ ...holding, mouth: 'happy' }, { normal: 'bodyBabynormalsmilephotoframe' });
idles({ ...holding, eyes: 'up' }, { listening: 'bodyBabynormallookatgranny' });
idles({ eyes: 'down' }, { normal: 'bodyBabynormallookdowncopy' });

const atGranny = { head: { turn: 6.7, x: 3 } } as const;
/** She looks up from the photo and says something about it; Granny answers. */
function asking(name: string, words: string, answer: string, then: string): void {
  pembyFront(name, {
    ...holding,
    frames: 71,
    labels: { continuetalk: 13 },
    eyes: { 0: 'down', 12: 'up' },
    speaks: '12-64',
    keys: { 12: atGranny },
    says: { words: words, at: [40, -300], from: 6, full: 12, to: 70 },
    cues: { 8: [grandparents('glad')] },
    passes: { count: 'talkCount', times: 1, from: 'continuetalk' },
    follows: [send('granny3', answer), send('currentBaby', then)],
  });
}
asking('bodyBabyGrannywhoarethey', 'text119', 'phototalk', 'smilephoto');
asking('bodyBabyGrannyThisframeissodifferent', 'text112', 'phototalk1', 'lookgranny');

pembyFront('bodyBabykeepingtheframe', {
  ...holding,
  frames: 45,
  eyes: { 0: 'down', 9: 'up', 44: 'down' },
  nearHand: { 0: 'closed', 31: 'resting' },
  farHand: { 0: 'closed', 31: 'resting' },
  front: { near: '0-36', far: '0-36' },
  keys: {
    9: { ...atGranny, near: { by: [2, -14] }, far: { by: [-2, -14] } },
    30: { near: { by: [2, -14] }, far: { by: [-2, -14] } },
    34: atGranny,
    44: { ...hanging, head: { turn: 0, x: 0 } },
  },
  carries: { photo: { ...photo, on: '0-30', keys: { 9: { alpha: 1 }, 30: { alpha: 0 } } } },
  cues: { 30: [send('photo', 'there'), grandparents('atEase')] },
  follows: [othersAsk('h_cupboard'), wait('currentBaby', 'normal')],
});
