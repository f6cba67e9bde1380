import { inOwnSpace } from '../../library/sheet';
import type { Child } from '../../stage/symbol';
import { eye, pupil, type Spot } from '../eye';

// Each clip is one blinking eye. Figures mirror the far one, so its x values have the other sign.

const opening = 'M-9.6 3.4C-9.4-8.6 10.2-9 10.6 2.4 10.4 9.6 6.6 12.6.6 12.8-5.4 13-9.4 9.8-9.6 3.4Z';
const halfOpening = 'M-9.6 2.6Q.5 6 10.6 2C10.4 9.6 6.6 12.6.6 12.8-5.4 13-9.4 9.8-9.6 2.6Z';

const brow = (y: number, turn: number): Child => ({ of: 'Symbol105', at: [3.5, y], turn });
const wrinkles = (y: number): Child => ({ ...inOwnSpace('_610'), y });

/** The upper lid follows a look down. */
const openLid = ([, down]: Spot): Child => {
  const lid = down > 8 ? { y: -1.6, scale: [0.25, 0.17] as const } : { y: -5, scale: [0.25, 0.205] as const };
  return { ...inOwnSpace('_605'), ...(down > 5 && lid) };
};

interface Look {
  /** How far the pupil sinks with the lid. */
  sinks?: number;
  /** How far to the viewer's right he looks on his page, by frame. */
  reads?: Record<number, number>;
  /** Lifts his brow and its inner end. */
  worried?: true;
}

/** `at` is the middle of the pupil. */
function blinking(name: string, side: 'near' | 'far', at: Spot, { sinks = 0, reads, worried }: Look = {}): void {
  const drawn = inOwnSpace(reads ? 'Bitmap99' : '_604');
  const rest: Spot = [0.7, reads ? 5.9 : 1.9];
  const right = side === 'near' ? 1 : -1;
  const lines = Object.entries(reads ?? {}).map(([frame, by]) => [frame, [at[0] + right * by, at[1]]]);
  eye(name, () => ({
    frames: reads ? 70 : 50,
    blink: reads ? [4, 6, 9] : [9, 11, 14],
    opening,
    halfOpening,
    layers: {
      brow: worried
        ? [brow(-13.4, -17), brow(-12.8, -18), brow(-12.3, -19)]
        : [brow(-10.9, 0), brow(-10.3, -2.6), brow(-9.8, -4)],
      pupil: [pupil(drawn, rest, at, Object.fromEntries(lines)), pupil(drawn, rest, [at[0], at[1] + sinks]), null],
      lids: [openLid(at), inOwnSpace('_606'), inOwnSpace('_607')],
      ...(side === 'near' && { wrinkles: [wrinkles(0.3), wrinkles(1.9), wrinkles(3.3)] }),
      fold: inOwnSpace(side === 'near' ? '_609' : '_608'),
    },
  }));
}

blinking('Symbol32sasasa', 'near', [0.7, 1.9], { sinks: 2.6 });
blinking('Symbol32copy', 'far', [0.6, 2.1], { sinks: 2.4 });
blinking('Symbol32sasasaatchinchi', 'near', [1.8, 6.5]);
blinking('Symbol32copychinchi', 'far', [-0.8, 6.7]);
blinking('Symbol32copychinchi2', 'far', [0.4, 6.7]);

// The first two look to his near side, the other four down to his far side.
blinking('Symbol32sasasalookath', 'near', [-4.4, 2.6]);
blinking('Symbol32lookath', 'far', [5.2, 2.8]);
for (const name of ['Symbol32sasasaatside', 'Symbol32sasasaatsideT']) blinking(name, 'near', [5.4, 6]);
for (const name of ['Symbol32side', 'Symbol32sideT']) blinking(name, 'far', [-4.2, 6.2]);

blinking('worriedAsideNearGrandpa', 'near', [5.2, 5.4], { worried: true });
blinking('worriedAsideFarGrandpa', 'far', [-4, 5.6], { worried: true });
blinking('worriedAtPembyNearGrandpa', 'near', [-4.4, 2.6], { worried: true });
blinking('worriedAtPembyFarGrandpa', 'far', [5.2, 2.8], { worried: true });
// He reads along a line of his book, and back.
const reads = { 15: 1.7, 31: 3.1, 46: 1.7, 60: 0 };
blinking('gpeyeepaper', 'near', [-0.8, 8.6], { reads });
blinking('Symbol32paper', 'far', [2.2, 8.8], { reads });
