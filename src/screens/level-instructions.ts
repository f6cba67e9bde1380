/*
 * Builds the page shown before a level as one symbol, in which the current frame decides the page.
 * Each entry of `pages` gives a heading, a text and the name of a picture, and the entry of
 * `shownOn` at the same index gives the frames for all three. The pictures are only named here:
 * importing the module that makes them registers their symbols. The buttons, the panel and the
 * dimming are on every frame, and behind them each page has its own background.
 */
import { symbol } from '../library';
import { linkRow } from '../shell/link-row';
import type { Child } from '../stage/symbol';
import { heading, paragraph } from './text';
import './page-pictures';

/** The heading, the text, and a picture of the level. */
const pages: readonly (readonly [title: Child, words: Child, picture: string])[] = [
  [
    heading('Level 1', 385.6, 139.6, 36),
    paragraph({ left: 114, right: 681.4, baseline: 180, pitch: 29.4, size: 22.5 }, [
      'Pemby and Granny are on the train to their village. Keep',
      'our little sweetheart company all the way: tap what she',
      'wishes for, then tap her. Be quick to help Granny, too, so',
      'that both stay happy!',
    ]),
    'pageOfTheTrain',
  ],
  [
    heading('Level 2', 388, 139.6, 36),
    paragraph({ left: 119, right: 690.7, baseline: 185.5, pitch: 25.65, size: 19.4 }, [
      'Here we are at last! Pemby and Granny have arrived at the',
      'grandparents’ big house in the country. Something yummy is',
      'waiting for Pemby. Make them both smile and bring them a',
      'home-cooked meal. Mmm! Granny has kept a few old treasures',
      'for her grandchild, too. Play on and find them!',
    ]),
    'pageOfTheHome',
  ],
  [
    heading('Level 3', 388, 137.4, 36),
    paragraph({ left: 120, right: 692.2, baseline: 175.7, pitch: 25.65, size: 19.4 }, [
      'After a lovely midday at the grandparents’ home, Pemby and',
      'Granny are off to the village market. Come along and see all the',
      'little shops! Whenever one of them wishes for something, look for',
      'it and hand it over right away. And help Pemby to be kind and',
      'polite to everyone she meets, so that her Granny can be proud of',
      'her little sunshine.',
    ]),
    'pageOfTheMarket',
  ],
  [
    heading('Level 4', 388, 143.5, 36),
    paragraph({ left: 114, right: 691.8, baseline: 185.8, pitch: 26.9, size: 20.4 }, [
      'Our little darling Pemby is having a lovely time with her',
      'grandparents. Evening has come, and Grandpa is busy in his',
      'garden. Help Pemby keep him company there, and lend him a',
      'hand until all the garden work is done. Come and have fun',
      'among the flowers with her!',
    ]),
    'pageOfTheGarden',
  ],
];

/** The frames of each page. Frame 3 is unused: the market's page is for levels 3 and 4. */
const shownOn = ['0', '1', '2', '3-4'];

// The order of the children is their depth, so headings, words and pictures must be spread in
// before the panel, and the backgrounds come last. Index 3, for example, gives `heading4`,
// `words4` and `picture4`, all on '3-4'. The backgrounds repeat these frames by hand, so a new
// page needs an entry in both lists, a background with the same frames, and enough `frames`.
// Longer texts have a smaller pitch to leave room for the picture: the first page's four lines end
// at 180 + 3 * 29.4 = 268.2, just above its picture's panel, which begins at 273.
symbol('Tutorial', {
  frames: 5,
  children: {
    BtnStart: { of: 'Symbol101_1', at: [739.3, 426.5] },
    ...linkRow,
    ...Object.fromEntries(pages.map(([title], page) => [`heading${page + 1}`, { ...title, on: shownOn[page] }])),
    ...Object.fromEntries(pages.map(([, words], page) => [`words${page + 1}`, { ...words, on: shownOn[page] }])),
    ...Object.fromEntries(pages.map(([, , of], page) => [`picture${page + 1}`, { of, on: shownOn[page] }])),
    // Unused, below the stage.
    btnStart: { of: 'Playbtn', at: [351, 523.1], scale: 0.86, on: '1', button: true },
    panel: { of: 'levelinstbackpatch', at: [42.8, 70.2], scale: [1, 0.75] },
    dim: { shape: { path: 'M-7.3-7.3H810.8V490.1H-7.3Z', fill: 'rgba(0,0,0,0.439)' } },
    train: { of: 'level01bg', at: [350, 275], on: '0' },
    home: { of: 'level02bg', at: [350, 275], on: '1' },
    market: { of: 'marketAtRest', on: '2' },
    garden: { of: 'bgstep3a', on: '3-4' },
  },
});
