import type { Game } from '../../game';
import { symbol } from '../../library';
import { drawing } from '../../library/leaf';
import type { Swap } from '../../rigs/figure/swap';
import { figures, pose } from '../../rigs/grandpa/figure';
import { chain } from '../../stage/matrix';

symbol('Mc_juicecopy', () => ({ children: { glass: drawing('_233') } }));

/** His mouth round the straw. */
const lips = (on: string, across: number, down: number): Swap => ({
  on,
  at: chain(figures.home.head.mouth.rest, [across, 0, 0, down, 0, 0]),
});

// He raises his glass, takes four sips and lowers it, again and again.
symbol('Mc_juicedrinking', () =>
  pose({
    as: 'home',
    frames: 85,
    eyes: 'down',
    wears: {
      nearForearm: { of: 'sasasacopy' },
      nearUpper: { of: 'armmtshcopy' },
      mouth: [lips('15-20 27-32 39-44 51-56', 0.6, 0.65), lips('7-64', 0.75, 0.76)],
    },
    front: { near: '0-' },
    carries: { glass: { of: 'Mc_juicecopy', with: 'nearHand', at: [22, 30], turn: 90, scale: 1.3 } },
    keys: {
      0: { near: { to: [-18, -28], turn: -92 }, head: { turn: 0 } },
      9: { near: { to: [-9.3, -46.3], turn: -98.5 }, head: { turn: 2 } },
      63: { near: { to: [-5, -45], turn: -104 }, head: { turn: -3 } },
      71: { near: { to: [-18, -28], turn: -92 }, head: { turn: 0 } },
    },
    scripts: {
      0: (_, game) => {
        if (game.currentLevel === 2) game.juiceCount++;
      },
      84: (_, game) => {
        if (game.currentLevel === 2 && game.juiceCount === 1) finishLunch(game);
      },
    },
  }),
);

/** At home his first glass ends the meal: the table is cleared, and Granny is thirsty. */
function finishLunch(game: Game): void {
  const home = game.currentStep!;
  for (const [thing, frame] of [
    ['dinningTable', 1],
    ['plate2', 2],
  ] as const) {
    home.find(thing).visible = true;
    home.find(thing).gotoAndStop(frame);
  }
  home.find('granny1').gotoAndStop('normal');
  game.showOHint('h_water');
}
