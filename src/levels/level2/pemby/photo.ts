/*
 * Animates Pemby noticing the photo, holding it, asking about it and sending it back to the shelf.
 * The first two animations use `pemby` with a separate dress and are mirrored by stations.ts; the
 * rest use the front view. Each question passes control to Granny and gives Pemby a label to wait
 * in. `photonormal` and the held poses name no successor, so the next step has to be sent to them.
 */
import { askNext, letWait, play, send, sound } from '../../../controller/directions';
import { moodsOf } from '../../../library/moods';
import { atRest, type FrontPose } from '../../../rigs/pemby/front/figure';
import { moods } from '../../../rigs/pemby/front/idle';
import { pemby, pembyFront } from '../../cast';
import { setGrandparentsMood } from '../onlookers';

// Pemby sees the photo on its shelf, holds it in her lap, and asks Granny about it.

const seated = { dress: 'Symbol151' } as const;
const turned = { head: { turn: -6, x: -4 } } as const;
/**
 * It ends in `turned`, the pose in which `photonormal` begins.
 */
export const lookatphoto = pemby('bodyBaby34lookingatphotoframe', {
  frames: 16,
  eyes: { 0: 'ahead', 15: 'asideUp' },
  ...seated,
  keys: { 15: turned },
  follows: [sound('WalkSound', 'walkSND'), send('granny2', 'walk'), send('currentBaby', 'photonormal')],
});
/**
 * The head and the slight stretch return to their first values at frame 25, so it can repeat.
 */
export const photonormal = pemby('bodyBaby34normallookatframe', {
  frames: 26,
  eyes: 'asideUp',
  ...seated,
  keys: { 0: turned, 12: { head: { turn: -4 }, body: { stretch: 0.01 } }, 25: { ...turned, body: { stretch: 0 } } },
});

const photo = { of: 'Mc_photogpgm', with: 'hands', at: [0, -8], scale: 1.15 } as const;
/**
 * Later properties override these, so a pose that looks elsewhere must set `eyes` after the
 * spread. `satisfies` checks the shape but keeps the exact literal types.
 */
const holding = {
  eyes: 'down',
  nearHand: 'closed',
  farHand: 'atFrame',
  front: { near: '0-', far: '0-' },
  arms: { near: { to: [-67, 108], turn: -60 }, far: { to: [67, 108], turn: 60 } },
  carries: { photo },
} as const satisfies Partial<FrontPose>;

/**
 * There is just one mood; `moodsOf` is used here to attach a direction for the grandparents as
 * well.
 */
export const normalphotoframe = moodsOf(
  'pembyWithPhoto',
  { looking: pembyFront('bodyBabynormalwithphotoframe', { ...moods.normal, ...holding }) },
  setGrandparentsMood('glad'),
);
export const smilephoto = pembyFront('bodyBabynormalsmilephotoframe', { ...moods.normal, ...holding, mouth: 'smile' });
export const lookgrannyWithPhoto = pembyFront('bodyBabynormallookatgranny', {
  ...moods.listening,
  ...holding,
  eyes: 'rightUp',
});
/** She looks at the toy box on the table. */
export const lookdown = pembyFront('bodyBabynormallookdowncopy', { ...moods.normal, eyes: 'rightDown' });

/** She holds the photo up to Granny. */
const atGranny = { head: { turn: 6.7, x: 3 }, near: { by: [10, -12] }, far: { by: [10, -12] } } as const;
/** Makes her look up from the photo and ask about it. `answer` is Granny's next label, `then` is Pemby's. */
function makeQuestion(name: string, words: string, answer: string, then: string): string {
  // She is turned to Granny by frame 12, when the words are complete and her speech begins. The
  // label `continuetalk` lies one frame later, past the turn.
  return pembyFront(name, {
    ...holding,
    frames: 71,
    eyes: { 0: 'down', 12: 'rightUp' },
    speaks: '12-64',
    keys: { 12: atGranny },
    says: { words, at: [40, -300], from: 6, full: 12, to: 70 },
    cues: { 8: [setGrandparentsMood('glad')] },
    labels: { continuetalk: 13 },
    follows: [send('granny3', answer), send('currentBaby', then)],
  });
}
export const askgranny = makeQuestion('bodyBabyGrannywhoarethey', 'text119', 'phototalk', 'smilephoto');
/**
 * `lookgranny` is a label of the sofa station, not the name of an export: there it shows
 * `lookgrannyWithPhoto`.
 */
export const framediff = makeQuestion('bodyBabyGrannyThisframeissodifferent', 'text112', 'phototalk1', 'lookgranny');

/** She holds the photo up to the wall and lets go, and it flies back to its shelf. */
const upToWall = {
  near: { to: [6, 92], turn: -110 },
  far: { to: [116, 84], turn: -130, elbow: 1 },
  head: { turn: 8, x: 5 },
  body: { turn: 2 },
} as const;
/**
 * The photo is handed over twice: she holds it to frame 14, `sailingPhoto` starts at 15, and the
 * one on the shelf appears at 30. Her near hand drops by 22, while the far one stays up until 30,
 * as if still pointing after it. Both are at rest by 44, ready for `normal`.
 */
export const placephoto = pembyFront('bodyBabykeepingtheframe', {
  ...holding,
  frames: 45,
  eyes: { 0: 'down', 6: 'rightUp', 44: 'down' },
  mouth: { 0: 'closed', 16: 'smile', 40: 'closed' },
  nearHand: { 0: 'closed', 15: 'spread', 34: 'resting' },
  farHand: { 0: 'atFrame', 15: 'spread', 34: 'resting' },
  keys: {
    12: upToWall,
    14: { near: upToWall.near },
    22: { near: atRest.near },
    30: { ...upToWall, near: atRest.near },
    44: atRest,
  },
  carries: { photo: { ...photo, on: '0-14', keys: { 0: photo, 12: { at: [2, -12] } } } },
  cues: {
    8: [send('granny3.at normal', 'showing'), send('grandpa.at read', 'glad')],
    15: [play('sailingPhoto', 1)],
    30: [send('photo', 'there')],
    36: [setGrandparentsMood('calm')],
  },
  follows: [askNext, letWait('currentBaby', 'normal')],
});
