import { picture } from '../../library/pictures';
import { joint } from '../../library/sheet';
import { chain, type Matrix, translation } from '../../stage/matrix';
import { type Figure, pose as figurePose, type Piece, type Pose, type Swap, spans, type Timed } from '../figure';
import { farEyeAt, nearEyeAt } from './eyes';
import { crown } from './parts';

const at = (id: string): Matrix => {
  const { at: place, pivot } = picture(id);
  return chain(place, translation(pivot.x, pivot.y));
};
const part = (of: string, frame: number, rest: Matrix): Piece => ({ of, frame, rest });

/** Pemby, seen from the side a little, as she stands or sits in most of the game. */
export const pemby: Figure = {
  neck: { x: -6, y: 8 },
  foot: { x: -6, y: 259 },
  head: {
    farEye: { of: 'Eyebkink001', rest: farEyeAt },
    nearEye: { of: 'Eyeblink002', rest: nearEyeAt },
    hair: part('bhair01copy', 1, crown),
    mouth: part('leaps34', 0, at('_36')),
    face: part('baby_face', 1, at('_32')),
  },
  body: { dress: { of: 'Symbol145', rest: translation(joint('_236').x, joint('_236').y) } },
  near: {
    hand: part('bpaw', 0, at('_44')),
    forearm: part('bhand', 3, at('_245')),
    upper: part('barm', 4, at('_244')),
  },
  far: {
    hand: part('bpaw', 14, at('_43')),
    forearm: part('bhand', 0, at('_41')),
    upper: part('barm', 4, chain(translation(-38, 33.2), [0.9976, 0.0698, -0.0698, 0.9976, 0, 0], [-1, 0, 0, 1, 0, 0])),
  },
};

/** Her gazes: the far and the near eye's clips. */
const eyes = {
  ahead: ['Eyebkink001', 'Eyeblink002'],
  atGrandpa: ['Eyebkink001lookatgp', 'Eyeblink002lookatgp'],
  atGrannyWelcome: ['Eyebkink001lookatgmwelcome', 'Eyeblink002lookatgmwelcome'],
  atGranny: ['Eyebkink001lookatgm', 'Eyeblink002lookatgm'],
  down: ['Eyebkink001book', 'Eyeblink002atbook'],
  think: ['Eyebkink001think', 'Eyeblink002think'],
  outside: ['Eyebkink001outside', 'Eyeblink002outside'],
  mirror: ['Eyebkink001mirror', 'Eyeblink002mirror'],
  watch: ['Eyebkinkwatch', 'Eyeblinkwacth1'],
  tense: ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'],
  sobbing: ['Eyebkinksobbing', 'Eyeblinksobbing1'],
} as const;

const mouths = { closed: 0, smile: 1, shocked: 2, unhappy: 3, wonder: 4, clapping: 5 } as const;

export interface PembyPose extends Omit<Pose, 'wears'> {
  /** Which way she looks, or from which frames on. */
  eyes?: Timed<keyof typeof eyes>;
  mouth?: Timed<keyof typeof mouths>;
  /** Frames on which she speaks. */
  talks?: readonly [from: number, to: number];
  /** Drawing of her hair: 0 and 1 with the hat, 2 and 3 with bows. */
  hair?: number;
  /** Drawings of her hands, or from which frames on. */
  nearHand?: Timed<number>;
  farHand?: Timed<number>;
  dress?: string;
  wears?: Pose['wears'];
}

/** Says how she differs from the figure at rest; the rest of her is the same in every pose. */
export function pose({ eyes: look, mouth, talks, hair, nearHand, farHand, dress, wears, ...rest }: PembyPose) {
  const speech: Swap[] = talks ? [{ of: 'leaps34talk', sync: 0, on: `${talks[0]}-${talks[1]}` }] : [];
  return figurePose(pemby, {
    ...rest,
    wears: {
      farEye: spans(look, (name) => ({ of: eyes[name][0] })),
      nearEye: spans(look, (name) => ({ of: eyes[name][1] })),
      mouth: [...speech, ...spans(mouth, (name) => ({ frame: mouths[name] }))],
      hair: spans(hair, (frame) => ({ frame })),
      nearHand: spans(nearHand, (frame) => ({ frame })),
      farHand: spans(farHand, (frame) => ({ frame })),
      dress: dress ? [{ of: dress }] : [],
      ...wears,
    },
  });
}
