/*
 * Fills the places of Pemby and Granny with simple figures that still pass the story from one to
 * the next. A table gives the labels of a place and the directions that follow them; standIn makes
 * a 30-frame act of each label and joins the acts into a station. When an act with directions
 * ends, it runs them, and these often send another figure to a label whose act carries on in the
 * same way. The labels and instance names are plain strings, so they have to match exactly across
 * the tables.
 */
import {
  actor,
  ask,
  type Direction,
  loop,
  note,
  othersAsk,
  play,
  run,
  send,
  silence,
  sound,
  think,
  wait,
} from '../../controller/directions';
import { type Definition, lib, symbol } from '../../library';
import { station } from '../../library/station';
import { pose as granny } from '../../rigs/granny/figure';
import { pose as pemby } from '../../rigs/pemby/figure';
import { outfits } from '../../rigs/pemby/idle';
import type { Place } from '../../stage/symbol';
import {
  overGrannyAtCounter,
  overGrannyAtVegetables,
  overPembyAtJewellery,
  overPembyAtVegetables,
  overPembyBesideGranny,
} from './bubbles';

// Until the cast is here, somebody takes each place and carries the story on. Gone with the last of them.

/** By label what follows after a second; nothing for those who wait. */
type Acts = Record<string, Direction[] | undefined>;

/**
 * The body is the same for all labels of a place; only the directions at the end differ. Just the
 * children of the body's definition are used, as the act sets its own 30 frames.
 */
function standIn(name: string, acts: Acts, body: () => Definition, at: Place, area: Record<string, Place>): void {
  // A symbol already registered under this name is kept, so it has to be registered before this
  // module runs.
  if (name in lib) return;
  const shows: Record<string, string | null> = {};
  for (const [label, follows] of Object.entries(acts)) {
    // The station's name is part of the act's, because labels such as normal occur in several
    // stations.
    const act = `${name} ${label}`;
    shows[label] = act;
    symbol(act, () => ({
      frames: 30,
      children: body().children,
      scripts: follows && {
        // Without the stop the act would start over and run its directions again every 30 frames.
        // Labels without directions get no script, and so no stop.
        29: (clip, game) => {
          clip.stop();
          run(game, follows);
        },
      },
    }));
  }
  // The blank label comes after the spread, so it stays null even if a table has a label of that
  // name.
  station(name, { shows: { ...shows, blank: null }, at, area });
}

/**
 * Splits at a comma and one space exactly, so other spaces stay in the label. 'Expnormalnobottle '
 * keeps the one at its end, and Granny's thanks asks for it with that space.
 */
const idle = (labels: string): Acts => Object.fromEntries(labels.split(', ').map((label) => [label, undefined]));
/**
 * Aims at whoever is currentBaby instead of a fixed instance, so both of Pemby's tables can use
 * it. It relies on currentBaby being set, which walkofpemby does below.
 */
const here = (pose: string): Direction => wait('currentBaby', pose);
const withBottle = () => pemby({ frames: 30, ...outfits.bottle });

standIn(
  'Mc_pembystandinS3',
  {
    ...idle('normal, laugh, watch, tense, sobbing, happy, clap, thinking, lookgranny'),
    givewater: [othersAsk('h_water', overGrannyAtVegetables), here('holdwater')],
    ...idle('holdwater, looknobottle, Expnormalnobottle , Exptensenobottle, Expsobbingnobottle'),
    placebottle: [othersAsk('h_emptybasket'), here('normal')],
    ...idle('lookpepper'),
    scared: [here('throwbell')],
    throwbell: [loop('SobSound', 'sobSND'), othersAsk('h_movehand'), here('sobbing')],
    tiredtalk: [ask('h_askwater', overPembyAtVegetables), here('lookgranny')],
    shoplaugh: [silence('laughSND'), othersAsk('h_money'), here('normal')],
  },
  withBottle,
  { at: [-2.4, -55.2] },
  { pembyhit: { at: [-3.7, -30.6], scale: [0.88, 1.25] } },
);
// The longest chain starts at wearbangel and goes through bangellaugh, think and selectnecklase to
// callgranny, which ends on the waiting Expnormalbangel.
standIn(
  'Mc_pembystandingnearjewellery',
  {
    ...idle('normal, laugh, watch, tense, sobbing, clap, look at gm, looknecklase'),
    wearnecklase: [ask('h_mirror'), here('Expnormalnecklase')],
    ...idle('Expnormalnecklase, Exptensenecklase, Expsobbingnecklase'),
    lookmirror: [send('mirror1', 0), ask('h_bangel'), here('Expnormalnecklase')],
    wearbangel: [here('bangellaugh')],
    ...idle('Expnormalbangel, Exptensebangel, Expsobbingbangel'),
    bangellaugh: [think('h_think'), here('think')],
    think: [send('bubble', 0), here('selectnecklase')],
    selectnecklase: [send('lady', 'normal'), send('granny2', 'lookpemby'), here('callgranny')],
    tellgranny: [send('granny3', 'sayok'), here('Expnormalbangel')],
    hungry: [play('btnIcon', 1), here('normal')],
    wow: [ask('h_necklase', overPembyAtJewellery), here('looknecklase')],
    callgranny: [othersAsk('h_askpemby', overGrannyAtCounter), here('Expnormalbangel')],
  },
  withBottle,
  { at: [-2.4, -55.2] },
  { pembyhit: { at: [-5.6, -26.7], scale: [1.356, 1.623] } },
);

const whole = { ghit: { at: [8.6, -3.6], scale: [1.07, 1.44] } } as const;
const grannyAt = { at: [-31.3, 6.6], scale: 0.772, reg: [-27.5, 5.4] } as const;
const standing = () => granny({ frames: 30 });
// The laugh that dontcry starts under laughSND is silenced by Pemby's shoplaugh, so the two have
// to use the same sound name.
standIn(
  'Mc_GrandmastandInS3',
  {
    walk: [sound('RelaxedSound'), send('granny1', 'tired')],
    tired: [send('pemby1', 'tiredtalk')],
    takewater: [send('granny1', 'thanks')],
    thanks: [ask('h_water'), wait('pemby1', 'Expnormalnobottle '), send('granny1', 'normalbottle')],
    ...idle('normalbottle, normalbasket, placebasket, normal'),
    buyveg: [wait('pemby1', 'normal'), note({ busy: false }), send('granny1', 'normal')],
    dontcry: [loop('LaughSound', 'laughSND'), send('pemby1', 'shoplaugh'), send('granny1', 'normal')],
    ...idle('takebasket, happy'),
    removemoney: [othersAsk('h_money1'), send('granny1', 'moneynormal')],
    ...idle('moneynormal'),
  },
  standing,
  grannyAt,
  whole,
);
standIn(
  'Mc_GrandmastandInshop',
  {
    ...idle('normal, happy, happy watch, tense, tense watch'),
    ladytalk: [send('granny2', 'normal'), send('lady', 'talk')],
    ...idle('lookpemby, sayok, normalnecklase, removemoney'),
  },
  standing,
  grannyAt,
  whole,
);
// Here removemoney leads on to moneynormal, while in the table above it only waits.
standIn(
  'Mc_GrandmastandInshopcopy',
  {
    ...idle('normal, happy, lookpemby'),
    sayok: [ask('h_necklase1', overPembyBesideGranny), send('granny3', 'normal')],
    ...idle('normalnecklase'),
    removemoney: [othersAsk('h_money3'), send('granny3', 'moneynormal')],
    ...idle('moneynormal'),
  },
  standing,
  grannyAt,
  whole,
);

/**
 * Stands on frame 0 until something plays it, then runs to frame 29. That frame is also in stops,
 * so the script needs no stop of its own.
 */
const arrive = (name: string, follows: Direction[]): void => {
  if (name in lib) return;
  symbol(name, { frames: 30, stops: [0, 29], scripts: { 29: (_, game) => run(game, follows) } });
};
// The label normal has no directions, so nothing of Pemby's aims at currentBaby before the second
// step has set it.
arrive('walkofpemby', [
  send('pemby1', 'normal'),
  (game) => {
    game.currentBaby = actor(game, 'pemby1');
  },
]);
// This opens the first chain: walk leads to tired, tired sends pemby1 to tiredtalk, and that asks
// for the water.
arrive('Symbol1', [send('granny1', 'walk')]);
