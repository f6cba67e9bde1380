import { symbol } from '../library';
import { shade } from '../library/prop';
import { idles, outfits } from '../rigs/pemby/idle';
import type { Child } from '../stage/symbol';
import { headwear } from './hat';

// The picture below the text of each level page, for players who can't read yet.

/** The y of the ground. */
const GROUND = 408;

interface Standing extends Child {
  x: number;
  /** The distance from its origin to its lower edge, at scale 1. */
  foot: number;
  scale: number;
  /** Half the width of its shadow. */
  wide: number;
}

/** Makes a row of things on the ground, front to back. */
function row(name: string, things: Record<string, Standing>): void {
  const placed = Object.entries(things).flatMap(([thing, { foot, wide, ...child }]): [string, Child][] => [
    [thing, { ...child, y: GROUND - foot * child.scale }],
    [`${thing}Shade`, shade(child.x, GROUND, wide, wide / 5)],
  ]);
  symbol(name, { children: Object.fromEntries(placed) });
}

const pemby = (x: number, of = 'bodyBaby34laugh_L'): Standing => ({ of, x, foot: 255, scale: 0.18, wide: 20 });
const granny = (x: number): Standing => ({ of: 'Mc_Gmhappy', x, foot: 246, scale: 0.207, wide: 22 });
/** A picture with its middle at `x`. */
const thing = (of: string, x: number, [width, height]: [number, number], scale: number): Standing => ({
  of,
  x,
  reg: [width / 2, 0],
  foot: height,
  scale,
  wide: (width * scale) / 2,
});

/** The distance between two sleepers of the track, and the frames that the train needs for it. */
const [GAP, FRAMES] = [23, 10];
const sleepers = Array.from({ length: 32 }, (_, index) => `M${62 + index * GAP} ${GROUND + 4.5}h9`).join('');
const rattles = (y: number) => ({ y, keys: { [FRAMES / 2]: { y: y - 1.2 }, [FRAMES - 1]: { y } } });
symbol('pageOfTheTrain', {
  frames: FRAMES,
  masks: { panel: { path: 'M62 273H740V430H62Z' } },
  children: {
    train: { of: 'titleTrain', x: 345, scale: 0.4, mask: 'panel', ...rattles(GROUND - 187.3 * 0.4) },
    rails: { shape: { path: `M62 ${GROUND + 1}H740`, stroke: '#a9b4c4', width: 2.2 }, mask: 'panel' },
    sleepers: {
      shape: { path: sleepers, stroke: '#d9b98f', width: 4 },
      mask: 'panel',
      moves: (frame) => ({ at: [(-GAP * frame) / FRAMES, 0] }),
    },
    // Small enough to fade before it reaches the text.
    smoke: { of: 'smoke', at: [445, 329], scale: 0.24 },
  },
});
row('pageOfTheHome', {
  wheel: { of: 'Mc_Rollingcage', frame: 1, x: 272, foot: 44, scale: 0.56, wide: 27 },
  pemby: pemby(338, 'bodyBaby34claping_L'),
  granny: granny(396),
  plate: { of: 'mc_plate1', x: 457, foot: 30, scale: 0.5, wide: 28 },
  water: { of: 'Mc_waterbottle', x: 506, foot: 45, scale: 0.5, wide: 9 },
});
row('pageOfTheMarket', {
  tomatoes: { of: 'Mctomatoesall', x: 288, foot: 24, scale: 0.5, wide: 26 },
  pemby: pemby(345),
  basket: thing('Bitmap103', 443, [312, 246], 0.16),
  granny: granny(403),
  scales: { of: 'weightmachine', x: 502, foot: 48, scale: 0.42, wide: 20 },
});
idles(outfits[headwear[4]], { laugh: 'pembyOffToTheGarden' });
row('pageOfTheGarden', {
  rabbit: { of: 'Mc_rabbit_happy', x: 280, foot: 76, scale: 0.22, wide: 18 },
  pemby: pemby(335, 'pembyOffToTheGarden'),
  can: thing('_5613', 443, [166, 124], 0.22),
  grandpa: { of: 'GPstandnormalstep03', x: 398, foot: 252, scale: 0.182, wide: 24 },
  flowers: thing('basketdrag', 494, [220, 177], 0.22),
});
