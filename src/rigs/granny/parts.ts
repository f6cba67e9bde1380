/*
 * Registers the drawings of Granny's mouths, hands, legs and face as symbols when the module
 * loads, and exports two fixed points of her head. `parts` takes one entry for each frame. Mouths
 * and face are placed relative to her neck, so a change to `neck` moves the face and its drops
 * together.
 */
import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import { parts, talkingMouth } from '../../library/parts';
import { onSheet } from '../../library/sheet';
import { translation } from '../../stage/matrix';
import type { Child } from '../../stage/symbol';

// The drawings of each piece of Granny, by frame.

for (const name of ['gmmouth', 'gmmouthcopy']) parts(name, ['_561', '_562', '_563']);

/** The middle of her lips, relative to her neck. Smaller mouths keep it. */
export const lipsAt = { x: -7.7, y: -24 } as const;

/** One of her mouths, scaled. */
function smaller(id: string, across: number, down: number): Child {
  // The drawing's own scale is multiplied, and the shift keeps the lips' middle in place: 0.7 by
  // 0.62 gives x = -7.7 * 0.3 = -2.31 and y = -24 * 0.38 = -9.12.
  const { scale, ...mouth } = drawing(id);
  const [x, y] = scale as [number, number];
  return { ...mouth, scale: [x * across, y * down], x: lipsAt.x * (1 - across), y: lipsAt.y * (1 - down) };
}
talkingMouth('gmmouthtalk', [
  [smaller('_561', 0.7, 0.62), 6],
  ['_562', 6],
]);
talkingMouth('grannyTalksTenderly', [
  [smaller('_561', 0.46, 0.42), 5],
  [smaller('_562', 0.8, 0.9), 5],
  [smaller('_561', 0.36, 0.5), 5],
  [smaller('_562', 0.8, 0.9), 7],
]);
talkingMouth('grannyTalksWorried', [
  ['_563', 6],
  [smaller('_563', 0.8, 0.5), 6],
]);

for (const name of ['Lhand', 'Lhandcopy']) parts(name, ['_260', '_261', '_264', '_22']);
for (const name of ['gmLlowhand', 'gmLlowhandcopy'])
  parts(name, ['_259', '_263', { ...drawing('_263'), scale: [0.403, 0.423] }]);
symbol('gmlegs', () => ({ children: { front: onSheet('_344'), behind: onSheet('_343') } }));

/** Her head turns about this point of her pose. */
export const neck = { x: 3.2, y: -126 };

/**
 * Takes a place in her pose's coordinates and subtracts the neck: (-16, -203) becomes (-19.2,
 * -77).
 */
const drop = (x: number, y: number, more?: Partial<Child>): Child => ({
  of: 'waterdrops01',
  at: [x - neck.x, y - neck.y],
  ...more,
});
const face = onSheet('_622', translation(neck.x, neck.y));
parts('face', [
  face,
  [
    drop(-16, -203),
    drop(6, -205, { scale: 1.2, turn: 30 }),
    drop(27, -198),
    drop(-33, -160, { scale: 0.64 }),
    drop(44, -163),
    drop(40, -140),
    face,
  ],
]);

// Has a second frame like `face`, but with nothing in it.
parts('facecopy', ['_622', null]);
