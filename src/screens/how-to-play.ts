/*
 * Builds the how-to-play page from one symbol whose children are listed front to back, with the
 * buttons and words first and the scenery last. Pemby's head is apart from her body, so that it
 * can rock while the body stays still. The head wraps a second symbol with the face, drawn in the
 * page's own coordinates.
 */
import { symbol } from '../library';
import { roamingButterfly } from '../library/effects';
import { linkRow } from '../shell/link-row';
import { heading, paragraph } from './text';

// The nine lines step down by 23.15 from 185.3, so the last stands at 370.5. The butterfly keeps
// between 378 and 406, so a tenth line, at 393.65, would lie in its path.
symbol('InstructionScreen', {
  children: {
    ...linkRow,
    BtnBack: { of: 'Symbol106', at: [661.7, 122.4] },
    title: heading('Instructions', 400.5, 156, 42),
    words: paragraph({ left: 169.4, right: 640.9, baseline: 185.3, pitch: 23.15, size: 17.2 }, [
      'The holidays are here! Pemby has waited so long to visit her',
      'grandparents, and now she is on the train with Granny, on',
      'the way to the village where they live. Come along and share',
      'their days in the country! First there is a home-cooked meal',
      'at the grandparents’ house, then a walk round the village',
      'market, and in the evening Grandpa needs a helping hand in',
      'his garden. Stay close to Pemby all day long and help her to',
      'be kind and polite to everyone. That will make her dear',
      'Granny very, very proud!',
    ]),
    granny: { of: 'Mc_Gmhappycopy', at: [704, 315], scale: 0.61, reg: [-27.4, 5.4] },
    pembyHead: { of: 'pembysHeadOnPage' },
    butterfly: { of: 'butterflyOnPage' },
    pembyBody: { of: 'Bitmap42', at: [41.5, 305.9], scale: 0.5 },
    pembyShadow: { of: '_201', at: [43.4, 416.3], scale: [0.274, 0.28], turn: 0.8 },
    panel: { of: 'levelinstbackpatch', at: [106.8, 68.4], scale: [0.84, 0.784] },
    dim: { shape: { path: 'M-5-6H805V486H-5Z', fill: 'rgba(0,0,0,0.439)' } },
    background: { of: 'inst' },
  },
});

// Pemby rocks her head about her neck …
const neck = { at: [82, 340], reg: [82, 340] } as const;
// `at` and `reg` are the same point, so the neck stays in place. The last key returns to the first
// turn, so a repeat doesn't jump.
symbol('pembysHeadOnPage', {
  children: {
    head: { of: 'pembysFaceOnPage', ...neck, turn: -3, keys: { 28: { turn: 3.5 }, 57: { turn: -3 } } },
  },
});
// The face comes last, or it would cover the eyes and mouth.
symbol('pembysFaceOnPage', {
  children: {
    mouth: { of: 'Bitmap44', at: [61.4, 295.3], scale: 0.5 },
    eyes: { of: 'Eyefrontblink', at: [84, 278.3], scale: 0.703 },
    face: { of: 'Babyface1', frame: 6, at: [81.8, 320], scale: 0.507 },
  },
});

// … and a butterfly flies below the words.
roamingButterfly('butterflyOnPage', 600, (angle) => ({
  at: [510 + 125 * Math.sin(angle), 392 + 9 * Math.sin(5 * angle) + 5 * Math.sin(17 * angle)],
  turn: 40 * Math.cos(angle) - 10,
}));
