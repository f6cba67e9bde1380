/*
 * Builds the animations of the poor girl from poorGirl and gathers them in one station, whose
 * labels other code sends to 'girl'. Most animations loop or hold until a new label arrives, while
 * those with follows start the next step themselves, such as comein, which leads to sobbing and
 * then to hungry. Where she can react to others, one label holds several moods of the same scene.
 * Neighbouring animations begin and end in shared stances such as kneels, holding and delighted,
 * so that she doesn't jump when one takes over from another. A change to one of these stances
 * therefore moves several scenes at once.
 */
import { actor, askNext, type Direction, loop, send, show, silence, sound } from '../../../controller/directions';
import { captions } from '../../../library/caption';
import { inMoods } from '../../../library/moods';
import { station } from '../../../library/station';
import type { Pose } from '../../../rigs/figure/pose';
import type { Stance } from '../../../rigs/figure/stance';
import { standingWithShopping } from '../../../rigs/granny/idle';
import type { Key } from '../../../stage/symbol';
import { animation } from '../../cast';
import { girlIsSorry, girlWavesBack } from '../onlookers';
import { eatFrom } from '../props/food';
import { type GirlPose, poorGirl } from './girl-figure';

// The poor girl comes to the stalls and is hungry. She gets chips and, later, Pemby's hat.

// Her moods while she stands.

/** Her head leans to one side and back. */
const sway = (turn: number): Pose['keys'] => ({
  9: { head: { turn }, body: { stretch: 0.008 }, near: { by: [0, -0.8] }, far: { by: [0, -0.8] } },
  19: 'rest',
});
/** Her hands, folded at a point in front of her. */
const foldedAt = (x: number, y: number): Stance => ({
  near: { to: [x - 6, y], turn: -88, elbow: 0.25 },
  far: { to: [x + 6.5, y + 1], turn: 88, elbow: 0.25 },
});
/**
 * Picks the drawings that go with foldedAt, which only places the arms. 'gripping' means hand
 * frame 6 and the bent forearm, frame 1; without it, open hands and hanging forearms would be
 * drawn at the folded position.
 */
const foldedHands = { nearHand: 'gripping', farHand: 'gripping' } as const;

// The girl's hands fly up when Granny falls.
const shocked: Stance = {
  near: { to: [-18, -13], turn: -190, elbow: 1 },
  far: { to: [21.8, -13], turn: 190, elbow: 1 },
};
/**
 * In the fright, her elbows switch from 0 to 1 between frames 2 and 3, while her arms are out to
 * the sides, and on frame 3 her arms also come to the front. From frame 5 shocked is repeated, so
 * that her hands stay up while only her head and body settle.
 */
const normal = inMoods('Girl_1normal', 20, {
  glad: poorGirl('girlStands', { frames: 20, keys: sway(-2.5) }),
  frightened: poorGirl('girlIsFrightened', {
    frames: 40,
    eyes: 'worriedRight',
    stares: true,
    mouth: 'amazed',
    nearHand: 'open',
    farHand: 'open',
    front: { near: '3-', far: '3-' },
    keys: {
      2: { near: { to: [-36, 4], turn: -100, elbow: 0 }, far: { to: [39.8, 4], turn: 100, elbow: 0 } },
      3: { near: { elbow: 1 }, far: { elbow: 1 } },
      5: { ...shocked, head: { turn: 4, y: -3 }, body: { stretch: 0.03 } },
      10: { ...shocked, head: { turn: 5, y: 0 }, body: { stretch: 0 } },
      39: { ...shocked, head: { turn: 3 } },
    },
  }),
  worried: poorGirl('girlIsWorried', {
    frames: 40,
    eyes: 'worriedRight',
    mouth: 'sad',
    ...foldedHands,
    keys: {
      0: { ...foldedAt(2, 11), head: { turn: 4 } },
      19: { ...foldedAt(2.6, 10.5), head: { turn: 6 } },
      39: { ...foldedAt(2, 11), head: { turn: 4 } },
    },
  }),
});

/**
 * With foldedAt(1, 12) her near hand is at [-5, 12] and her far hand at [7.5, 13]. It opens each
 * way of listening below, and sorry uses the same place for her hands.
 */
const listens: Stance = { ...foldedAt(1, 12), head: { turn: -5, y: 1.5 } };
/**
 * Shared by three poses, which spread it and override what differs. The first and last keys are
 * equal, so the loop has no jump; in between her hands rise by 0.6.
 */
const listeningSadly = {
  frames: 40,
  eyes: 'ashamed',
  mouth: 'sad',
  ...foldedHands,
  keys: { 0: listens, 19: { ...foldedAt(1, 11.4), head: { turn: -7, y: 2 } }, 39: listens },
} as const;
/**
 * The head goes down in 6 frames, stays for 3 and comes up in 7. nod(6) has its keys at 6, 12, 15
 * and 22, so that nod(24) can follow; starts less than 17 frames apart would mix their keys. It
 * moves the head only, and the folded hands come from listens.
 */
const nod = (from: number): Record<number, Stance> => ({
  [from]: { head: { turn: -4, y: -1.5 } },
  [from + 6]: { head: { turn: -9, y: 5 } },
  [from + 9]: { head: { turn: -9, y: 5 } },
  [from + 16]: { head: { turn: -4, y: -1.5 } },
});
/** She kneels, so that little Pemby can reach her head. */
const kneels: Stance = {
  body: { x: 0, y: 14 },
  head: { x: -1, y: 4, turn: -5 },
  near: { to: [-7, 16], turn: -88, elbow: 0.25 },
  far: { to: [5.5, 17], turn: 88, elbow: 0.25 },
};
/**
 * The girl bows for the hat by reaching kneels on frame 26, and keeps it from there. girlGetsHat
 * opens with the same stance, which hides the change from this label to withhat.
 */
const lookpemby = inMoods('Girl_1normalcopy', 20, {
  ashamed: poorGirl('girlListens', listeningSadly),
  agrees: poorGirl('girlNods', {
    ...listeningSadly,
    frames: 110,
    eyes: 'left',
    keys: { 0: listens, ...nod(6), ...nod(24), 50: listens },
  }),
  amazed: poorGirl('girlBowsForHat', {
    frames: 42,
    eyes: { 0: 'left', 10: 'leftUp' },
    stares: true,
    mouth: { 0: 'sad', 6: 'small', 12: 'amazed', 22: 'calm' },
    ...foldedHands,
    keys: { 0: listens, 8: { ...foldedAt(1, 11), head: { turn: -6, y: 0 } }, 15: { head: { turn: -4 } }, 26: kneels },
  }),
});

/**
 * She gets to this stance on frame 9 of girlGetsHat, and thanks keeps her arms in it, so her hands
 * stay where they are when she starts to speak.
 */
const delighted: Stance = {
  near: { to: [-4, -3], turn: -130, elbow: 0.25 },
  far: { to: [8.4, -2], turn: 130, elbow: 0.25 },
};
/**
 * The hand's position is fixed and only its turn changes, so the wave comes from the wrist.
 */
const waving = (turn: number): Stance => ({ near: { to: [-36, -16], turn, elbow: 1 } });
/**
 * Two full waves of 10 frames each. Frames 0 and 20 are equal, which lets it loop. The eyes are
 * left to the callers: girlWavesBack looks left and bye looks right.
 */
const wavingInHat = {
  frames: 21,
  mouth: 'open',
  hat: true,
  nearHand: 'waving',
  front: { near: '0-' },
  keys: {
    0: { ...waving(180), head: { turn: 0 } },
    5: waving(205),
    10: { ...waving(180), head: { turn: -3.1 } },
    15: waving(205),
    20: { ...waving(180), head: { turn: 0 } },
  },
} as const satisfies GirlPose;
/**
 * The mood crowned is played once and stops on frame 19, because it rises from the kneeling
 * stance: her body goes from y 14 to 0 by frame 9, and a loop would drop her to her knees again.
 */
const withhat = inMoods('Girl_1normalhat', 20, {
  glad: poorGirl('girlStandsInHat', { frames: 20, keys: sway(-2.5), eyes: 'left', hat: true }),
  crowned: poorGirl('girlGetsHat', {
    frames: 20,
    stops: [19],
    eyes: 'up',
    stares: true,
    mouth: 'open',
    hat: true,
    ...foldedHands,
    front: { near: '4-', far: '4-' },
    keys: { 0: kneels, 9: { ...delighted, body: { x: 0, y: 0 }, head: { x: 0, y: -1, turn: 2 } } },
  }),
  worried: poorGirl('girlWorriesInHat', { ...listeningSadly, hat: true }),
  waving: poorGirl('girlWavesBack', { ...wavingInHat, eyes: 'left' }),
});

/**
 * Used for two labels of the station. Her head leans twice as far as when she stands glad, -5
 * instead of -2.5.
 */
const looksRight = poorGirl('Girl_1normalcopy2', { frames: 20, keys: sway(-5), eyes: 'right' });

/**
 * Her folded hands drift by 1 to the side and 0.5 up, and return by the last frame, so that it can
 * loop until she is sent another label.
 */
const hungry = poorGirl('Girl_1angry', {
  frames: 18,
  eyes: 'sad',
  mouth: 'sad',
  ...foldedHands,
  keys: {
    0: { ...foldedAt(2, 11), head: { turn: 0 } },
    9: { ...foldedAt(3, 10.5), head: { turn: 4 } },
    17: { ...foldedAt(2, 11), head: { turn: 0 } },
  },
});
/**
 * Three passes of 20 frames, then the follows run. The sound 'gsob' that ends here was started as
 * a loop at the end of comein, so without this silence it would go on while she is hungry.
 */
const sobbing = poorGirl('Girl_1sob', {
  frames: 20,
  eyes: 'sobbing',
  mouth: 'sad',
  keys: {
    9: { head: { turn: 3, y: -1.5 }, body: { stretch: 0.01 }, near: { by: [0, -0.8] }, far: { by: [0, -0.8] } },
    19: 'rest',
  },
  passes: { count: 'sobbingCount', times: 3 },
  follows: [silence('gsob', 'eatSND'), send('pemby1', 'lookgirl'), send('girl', 'hungry')],
});

// She comes round the corner of the flower stall in a few small steps, her hands folded and her head low.

const footLifted = { by: [0, -4] } as const;
/**
 * Written out as zero, and not left away, because a key has to bring the foot back. In girlStepsIn
 * the far foot also gets it at frame 4, though it hasn't moved yet, so that its lift begins there
 * and not at frame 0.
 */
const footDown = { by: [0, 0] } as const;
poorGirl('girlStepsIn', {
  frames: 15,
  eyes: 'ashamed',
  mouth: 'sad',
  ...foldedHands,
  keys: {
    0: { ...foldedAt(2, 11), head: { turn: -4, y: 2 }, nearLeg: footDown, farLeg: footDown, body: { y: 0 } },
    2: { nearLeg: footLifted, body: { y: -1.4, turn: 1.4 } },
    4: { nearLeg: footDown, farLeg: footDown, body: { y: 0, turn: 0 } },
    6: { farLeg: footLifted, body: { y: -1.4, turn: -1.4 } },
    8: { nearLeg: footDown, farLeg: footDown, body: { y: 0, turn: 0 } },
    10: { nearLeg: footLifted, body: { y: -1.2, turn: 1.2 } },
    12: { nearLeg: footDown, body: { y: 0, turn: 0 }, head: { turn: -3, y: 2 } },
    14: { head: { turn: 0, y: 0 } },
  },
});
/** Keys from behind the stall to her station. `down` is her shadow's offset. */
const arrival = (down: number): Record<number, Key> => ({
  0: { at: [-33, -18 + 0.64 * down], scale: 0.64 },
  7: { at: [21, -14 + 0.66 * down], scale: 0.66 },
  14: { at: [-1, 1.4 + down], scale: 1 },
});
/**
 * Girl and shadow run through the same places, and the shadow's offset is multiplied by the scale
 * to keep it at her feet as she grows: 68 below her becomes 43.52 at scale 0.64. The mask hides
 * what is left of the stall's corner until frame 7. By then she is at x 21, clear of the edge at
 * -2, and the mask goes, since she ends at -1 and would be cut by it.
 */
const comein = animation('Mc_girlin', {
  frames: 16,
  masks: { corner: { path: 'M-2-99H99V99H-2Z', steps: { 7: { path: null } } } },
  children: {
    girl: { of: 'girlStepsIn', sync: 0, mask: 'corner', on: '0-14', keys: arrival(0) },
    shadow: { of: 'ssfgdd', mask: 'corner', on: '0-14', keys: arrival(68) },
  },
  follows: [loop('GirlSob', 'gsob'), send('girl', 'sobbing')],
});

// She gets the chips, eats them, and throws the packet away.

/** The packet in her hand, upright when it is in front of her. */
const packet = {
  of: 'chips',
  thing: 'girlsPacket',
  with: 'farHand',
  at: [-6.4, 13.9],
  turn: -95,
  scale: 1.52,
} as const;
/**
 * The hand's turn of 95 and the packet's own -95 cancel out, which makes the packet upright.
 * Eating and throwing both start from here, so the packet stays put between them.
 */
const holding = { to: [9.5, 12], turn: 95, elbow: 0.25 } as const;
/** Both feet leave the ground. */
const hop = (y: number): Stance => ({ body: { y }, nearLeg: { by: [0, y] }, farLeg: { by: [0, y] } });
// She hugs the packet, looks at Pemby, and hops for joy.
const withchips = poorGirl('Girl_1normalchips', {
  frames: 20,
  eyes: 'right',
  mouth: 'open',
  ...foldedHands,
  front: { near: '0-' },
  arms: { near: { to: [-6.5, 8], turn: -100, elbow: 0.25 }, far: { to: [10.5, 8], turn: 95, elbow: 0.25 } },
  keys: {
    0: { head: { turn: 3 } },
    4: hop(0),
    6: hop(-4),
    9: { ...hop(-6), head: { turn: -3 } },
    12: hop(-4),
    14: hop(0),
    19: { head: { turn: 3 } },
  },
  carries: { packet },
});

/**
 * The near hand takes a chip here on frames 4 to 6. The chip is drawn from 7 to 12, on the way to
 * her mouth.
 */
const inPacket = { to: [-4, 3], turn: -116, elbow: 0 } as const;
/**
 * Held from frame 11 to 13. The chip vanishes after 12, and on 13 the chewing mouth returns in
 * place of the wide open one.
 */
const atMouth = { to: [-1, -9.5], turn: -178, elbow: 0 } as const;
/**
 * First and last stance of the meal, so a jump from frame 48 back to 0 can't be seen.
 */
const lowered = { to: [-3, 10], turn: -100, elbow: 0 } as const;
/** She looks at the chips unless Pemby is unhappy. */
const eyesAtMeal = inMoods('girlsEyesAtMeal', 40, { glad: 'Girl1_eyesdown', worried: 'Girl1_eyestense' });
/**
 * takeAnotherChip compares the label of this mood with 'glad', so the names of the moods matter
 * beyond this line.
 */
const mouthAtMeal = inMoods('girlsMouthAtMeal', 18, { glad: 'girlChews', worried: 'girlStopsSmiling' });
poorGirl('girlTakesChip', {
  frames: 49,
  stops: [48],
  mouth: 'amazed',
  wears: { eyes: { of: eyesAtMeal }, mouth: { of: mouthAtMeal, on: '0-7 13-' } },
  nearHand: 'picking',
  farHand: 'gripping',
  front: { near: '0-', far: '0-' },
  keys: {
    0: { far: holding, near: lowered, head: { turn: 0, y: 0 } },
    4: { near: inPacket, head: { turn: 1.8 } },
    6: { near: inPacket },
    11: { near: atMouth, head: { turn: 4, y: 1 } },
    13: { near: atMouth },
    20: { near: lowered, head: { turn: 0, y: 0 } },
    48: { near: lowered },
  },
  carries: {
    packet: { ...packet, of: 'girlsPacket' },
    chip: { of: 'chipcopy', with: 'nearHand', on: '7-12', at: [1, 13], scale: 0.45, thing: false },
  },
  cues: { 7: [eatFrom('girl.at eat.girl.packet')] },
});
/** She takes another chip. If Pemby is unhappy or no chip is left, only her mouth moves. */
const takeAnotherChip: Direction = (game) => {
  // The path goes through the station's entry for the label 'eat' to the child 'girl' of that
  // animation. Renaming either breaks it, here and in the cue that eats from the packet.
  const girl = actor(game, 'girl.at eat.girl');
  const packet = girl.find('packet');
  // Frames count from 0, so the last of them is totalFrames - 1, and the packet shows it when no
  // chip is left.
  const empty = packet.currentFrame === packet.totalFrames - 1;
  // girlTakesChip has stopped on its frame 48. Without this restart she stays there with her hand
  // lowered, while her mouth, which runs by itself, goes on.
  if (!empty && girl.find('mouth.mood').currentLabel === 'glad') girl.gotoAndPlay(0);
};
/**
 * Lasts 49 frames like girlTakesChip, but doesn't stop, so the question whether she takes another
 * chip comes up again after each pass. That is how she goes on eating once Pemby is glad again.
 */
const eat = animation('Girl_1normalchipseat', {
  frames: 49,
  children: { girl: { of: 'girlTakesChip' } },
  cues: { 13: [sound('WaferEat', 'weatSND')], 48: [silence('weatSND'), takeAnotherChip] },
});

/**
 * Three drawings of the packet take turns without a gap: in her hand on frames 0 to 8, in flight
 * on 9 to 15, and as 'wraper' from 16. If one range changes, its neighbour has to change too, or
 * there are two packets or none for a moment.
 */
const throwchips = poorGirl('Girl_1normalchipsthrow', {
  frames: 20,
  eyes: { 0: 'rightDown', 15: 'ahead' },
  farHand: { 0: 'gripping', 4: 'throwing', 11: 'open' },
  keys: {
    0: { far: holding, head: { turn: 0 } },
    4: { far: { to: [18, 12], turn: 50, elbow: 0 } },
    8: { far: { to: [43, -14], turn: -110 }, head: { turn: 7 } },
    11: { far: { to: [44, 0], turn: -70 } },
    15: 'rest',
  },
  carries: { packet: { ...packet, of: 'emptyPacket', scale: 1.28, on: '0-8' } },
  inFront: {
    flying: {
      of: 'emptyPacket',
      thing: packet.thing,
      on: '9-15',
      keys: {
        9: { at: [68, -22], scale: 1.2, turn: -215 },
        12: { at: [104, 14], scale: 1.24, turn: -250 },
        15: { at: [140.6, 89.7], scale: 1.277, turn: -290.6 },
      },
    },
  },
  cues: { 16: [show('wraper'), send('wraper', 'thrown')] },
  follows: [show('granny2'), askNext, send('girl', 'normal')],
});

// She says sorry, says thank you, and waves goodbye.

captions(10, {
  text135copy2: ['I am sorry'],
  text135copy: ['Thank you!'],
});

interface Speech {
  /**
   * The name of a caption, as given to captions above, and not the words themselves.
   */
  says: string;
  at: readonly [x: number, y: number];
  heard: string;
  /** The last frame on which she speaks. */
  to: number;
  follows: Direction[];
}
/**
 * The times follow from the last spoken frame. With to at 37 there are 47 frames; her head is
 * turned from 9 to 38 and back at rest on 46, the last one. What the caller gives is spread last
 * and wins, so own keys would replace all of these.
 */
function speech(name: string, { says, at, heard, to, ...given }: Speech & Partial<Omit<GirlPose, 'says'>>): string {
  const turned: Stance = { head: { turn: -5.9 } };
  return poorGirl(name, {
    frames: to + 10,
    eyes: 'left',
    keys: { 9: turned, [to + 1]: turned, [to + 9]: 'rest' },
    says: { words: says, at, from: 0, full: 9, to, heard },
    ...given,
  });
}
const sorry = speech('Girl_1sorry', {
  says: 'text135copy2',
  at: [42, -86],
  heard: 'GirlSorry',
  to: 37,
  tone: 'sad',
  eyes: 'ashamed',
  mouth: 'sad',
  ...foldedHands,
  arms: foldedAt(1, 12),
  follows: [girlIsSorry, askNext, send('girl', 'normal')],
});
/**
 * She already wears the hat when this starts, so it is set here as well. Pemby's goodbye begins
 * only after these words, by the first of the follows.
 */
const thanks = speech('Girl_1thanks', {
  says: 'text135copy',
  at: [60, -92],
  heard: 'GirlThanks',
  to: 46,
  hat: true,
  ...foldedHands,
  front: { near: '0-', far: '0-' },
  arms: delighted,
  follows: [send('pemby2', 'bye'), send('girl', 'withhat'), girlWavesBack],
});

const bye = poorGirl('Girl_1bye', { ...wavingInHat, eyes: 'right' });

/**
 * The keys are the labels that send uses for 'girl', and 'eat' is also part of the path in
 * takeAnotherChip. Granny and her shadow belong to throwchips alone; when it ends, its follows
 * show 'granny2' in their place.
 */
export const standsInStreet = station('MC_Girl_1', {
  shows: {
    '(hungry)': { of: hungry, away: true },
    comein: { of: comein, at: [1, -5.1], away: true },
    hungry,
    sobbing,
    withchips,
    eat,
    throwchips,
    normal,
    withhat,
    thanks,
    lookpemby,
    sorry,
    'look granny': looksRight,
    'pmb look chair': looksRight,
    bye,
    blank: null,
  },
  at: { at: [0, -3.7] },
  shadow: { of: 'ssfgdd', at: [-1.2, 64.3] },
  // Granny is drawn here, behind the packet that flies past her.
  behind: {
    granny: {
      of: standingWithShopping,
      at: [86.6, -6],
      scale: 0.388,
      reg: [-26.9, 4.9],
      with: ['throwchips'],
    },
    grannysShadow: { of: 'Symbol70', at: [109.8, 83.7], scale: [0.345, 0.354], with: ['throwchips'] },
  },
});
