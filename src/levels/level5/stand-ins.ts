/*
 * Builds simple substitutes for Granny's two stations from a table of acts. Each label becomes a
 * symbol with one still figure, and the station shows the symbol of the current label. Labels with
 * directions run them on the last frame, and the others only show the figure.
 */
import { ask, type Direction, othersAsk, run, send, wait } from '../../controller/directions';
import { type Definition, lib, symbol } from '../../library';
import { station } from '../../library/station';
import type { Place } from '../../stage/symbol';

// Until the cast is here, somebody takes each place and carries the story on. Gone with the last of them.

/** By label what follows after a second; nothing for those who wait. */
type Acts = Record<string, Direction[] | undefined>;

function standIn(name: string, acts: Acts, body: () => Definition, at: Place, area: Record<string, Place>): void {
  // A symbol already registered under this name wins, so its module has to load before this one.
  if (name in lib) return;
  const shows: Record<string, string | null> = {};
  for (const [label, follows] of Object.entries(acts)) {
    const act = `${name} ${label}`;
    shows[label] = act;
    symbol(act, () => ({
      frames: 30,
      children: body().children,
      scripts: follows && {
        // Frames count from 0, so this is the last of the 30. The clip stops first, so that it
        // doesn't loop and give its directions again.
        29: (clip, game) => {
          clip.stop();
          run(game, follows);
        },
      },
    }));
  }
  // Every station also gets blank, which shows nothing; goinside sends it without listing it.
  station(name, { shows: { ...shows, blank: null }, at, area });
}

/**
 * The labels stay as keys with the value undefined, so standIn still makes a symbol for each. Only
 * a comma with a space separates them: 'tense watch' is one label.
 */
const idle = (labels: string): Acts => Object.fromEntries(labels.split(', ').map((label) => [label, undefined]));

const granny = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
standIn(
  'Mc_Grandmastandingins4',
  {
    ...idle('normal, happy, normalbasket'),
    gotograndpa: [wait('pemby1', 'normal'), othersAsk('h_askdoor'), send('granny1', 'normalbasket')],
    goinside: [ask('h_askgrandpa', { x: 625 }), send('granny1', 'blank')],
    comeout: [othersAsk('h_table', { at: [635, 120] }), send('granny2', 'normaltray')],
    ...idle('normaltray, tray1, tray2'),
  },
  () => ({ children: { granny: { of: 'Mc_Gmnormal' } } }),
  granny,
  { ghit: { at: [14.4, 11.5], scale: [1.24, 1.437] } },
);
// The acts with directions send granny3 to ringnormal, ringnormal1 or normal, which are all idle
// labels in this table.
standIn(
  'Mc_Grandmains4',
  {
    ...idle('normal, laugh, tense, tense watch'),
    putflower: [send('tablebasket', 0), othersAsk('h_ribbon'), send('granny3', 'ringnormal')],
    ...idle('ringnormal, ringnormal1'),
    putribbon: [ask('h_crown1'), send('granny3', 'ringnormal1')],
    ...idle('placering'),
    callpemby: [ask('h_htable', { at: [70, 200] }), send('granny3', 'normal')],
  },
  () => ({ children: { granny: { of: 'Mc_Gmsittingnormal' } } }),
  granny,
  { ghit: { at: [10.6, -98.7], scale: [1.103, 0.919] } },
);
