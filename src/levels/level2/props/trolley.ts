/*
 * Builds the tea trolley out of sheet drawings and registers it in the states the level needs.
 * Small functions return named groups of children, and `trolley` merges them, with or without a
 * load, into one list from front to back. `Mc_Trolley` shows that list bare, then with slots that
 * start out empty, and then hands over to GRANNYWALK, which slides a full copy to the left
 * together with Granny. When the walk ends, its directions send `trolly` to the blank frame.
 */
import { askNext, resetPembysPatience, send, silence } from '../../../controller/directions';
import { symbol } from '../../../library';
import { shade } from '../../../library/prop';
import { onSheet } from '../../../library/sheet';
import type { Matrix } from '../../../stage/matrix';
import type { Child } from '../../../stage/symbol';
import { animation } from '../../cast';

// The tea trolley: everything from the table goes on it, and Granny pushes it out.

/** The place of the trolley on the sheet. */
const space: Matrix = [0.931, 0, 0, 0.931, 174, 365.5];
/**
 * The offsets are added to the place found in the trolley's own space, so one drawing can serve
 * several times: `part('_356', 152)` is the left post again, 152 units further right.
 */
const part = (id: string, x = 0, y = 0): Child => {
  const shown = onSheet(id, space);
  return { ...shown, at: [shown.at[0] + x, shown.at[1] + y] };
};
/** The same part at the other end, mirrored. */
const mirrored = (id: string): Child => {
  // Reflects about x = -12, the middle of the trolley: a part at 60 goes to -24 - 60 = -84, and
  // both are 72 away from the middle.
  const { at, scale, skew } = onSheet(id, space);
  const [across, down] = scale;
  // A mirror image slants the other way, so both skews change sign along with the horizontal
  // scale.
  const [x, y] = skew;
  return { of: id, at: [-24 - at[0], at[1]], scale: [-across, down], skew: [-x, -y] };
};

/**
 * The far caps sit 8 units further in at both ends and 35 higher, so they are 136 apart instead of
 * 152. That narrowing gives the trolley its depth.
 */
const front = (): Record<string, Child> => ({
  leftCap: part('_357'),
  rightCap: part('_357', 152),
  farLeftCap: part('_357', 8, -35),
  farRightCap: part('_357', 144, -35),
});
const tray = (): Record<string, Child> => ({
  tray: part('Bitmap12'),
  handle: part('_348'),
  leftHandle: mirrored('_348'),
  board: part('_359'),
  leftBracket: part('_354'),
  rightBracket: mirrored('_354'),
});
const chassis = (): Record<string, Child> => ({
  lowerBoard: part('_359', 0, 104),
  leftWheel: part('_358'),
  rightWheel: part('_358', 152),
  leftPost: part('_356'),
  rightPost: part('_356', 152),
});
/**
 * The far posts and wheels are 128 apart and raised, and come after the chassis in the list so
 * that the near ones cover them. The shade on the floor goes last, behind everything else.
 */
const back = (): Record<string, Child> => ({
  shelf: part('_360'),
  farLeftPost: part('_356', 12, -22),
  farRightPost: part('_356', 140, -22),
  farLeftWheel: part('_358', 12, -24),
  farRightWheel: part('_358', 140, -24),
  shade: shade(-12, 101, 104, 10),
});

/** The things on the trolley. `frame` 1 shows them all; without it the rules show each one. */
const load = (frame?: number): Record<'above' | 'below', Record<string, Child>> => ({
  above: {
    trglass: { of: 'allglass', at: [-66.7, -57], frame },
    trplates: { of: 'allplates', at: [4.8, -49], frame },
  },
  below: {
    trnapkin: { of: 'napkinscopy2', at: [-48, 55], scale: 0.85, frame },
    trbottle: { of: 'Mc_waterbottlecopy2', at: [8, 49], scale: 0.832, frame },
  },
});
/**
 * Spreading `undefined` adds nothing, so a call without a load gives the bare trolley. Names must
 * differ between the groups, because a repeated key would replace the earlier child.
 */
const trolley = ({ above, below }: Partial<ReturnType<typeof load>> = {}): Record<string, Child> => ({
  ...above,
  ...front(),
  ...tray(),
  ...chassis(),
  ...below,
  ...back(),
});

symbol('Symbol47', () => ({ children: trolley() }));

/** Makes a place on the trolley: empty, and then with things on it. */
const slot = (name: string, things: () => Record<string, Child>): string =>
  symbol(name, () => ({
    labels: { empty: 0, there: 1 },
    stops: [0],
    children: Object.fromEntries(
      Object.entries(things()).map(([thing, child]) => [thing, { thing: true, ...child, on: '1' }]),
    ),
  }));
// The upper plate is listed first, so it lies in front of the lower one, and 4.2 units higher.
slot('allplates', () => ({
  upper: { of: 'mc_plate1', frame: 2, at: [0, -4.2], scale: 0.95 },
  lower: { of: 'mc_plate1', frame: 2, scale: 0.95 },
}));
slot('allglass', () => ({
  water: { of: 'Mc_Waterglass123', frame: 2, at: [-12, 0], scale: 1.134 },
  juice: { of: 'usedJuiceGlass', at: [12, 0], scale: 0.891 },
}));
slot('Mc_waterbottlecopy2', () => ({ bottle: { of: 'bottleOnTable', frame: 1 } }));
// Both names get the same pair of napkins; the load above uses `napkinscopy2`.
for (const name of ['napkinscopy', 'napkinscopy2'])
  slot(name, () => ({ upper: { of: 'tissuepaper', at: [0, -3] }, lower: { of: 'tissuepaper' } }));

// The trolley: empty, with places for everything, on its way out, gone.
symbol('Mc_Trolley', () => {
  // `on` is written last, so it wins over frames that a part might bring along.
  const on = (shown: string, parts: Record<string, Child>) =>
    Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, { ...part, on: shown }]));
  // The walk is still present in frame 3, but its own child ends at frame 59 of 0 to 60. The last
  // frame of the walk is therefore empty, and nothing is left to see.
  return {
    labels: { 'blank trolley': 0, 'trolley with objects': 1, 'trolley with grand ma': 2, blank: 3 },
    stops: [0],
    children: {
      empty: { of: 'Symbol47', on: '0' },
      ...on('1', trolley(load())),
      walk: { of: 'GRANNYWALK', at: [25.9, -87.3], on: '2-3' },
    },
  };
});

symbol('trolleywithgranny', () => ({
  children: { granny: { of: 'Mc_Gmwalk', at: [138, -74], scale: 0.695 }, ...trolley(load(1)) },
}));
// Begins where the standing trolley was: the offset 25.9 in `Mc_Trolley` and the -25.8 here leave
// just 0.1. By frame 59 the group is 454.2 units further left and a tenth larger.
animation('GRANNYWALK', {
  frames: 61,
  children: {
    granny: {
      of: 'trolleywithgranny',
      at: [-25.8, 88.1],
      on: '0-59',
      keys: { 59: { at: [-480, 102.1], scale: 1.1 } },
    },
  },
  follows: [askNext, silence('walkSND'), resetPembysPatience(), send('trolly', 'blank')],
});
