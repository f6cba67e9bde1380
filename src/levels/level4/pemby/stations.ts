/*
 * Gathers Pemby's clips into two stations, each of which shows one clip at a time by its label.
 * The keys of `shows` are the labels that rules.ts and the clips themselves send, such as
 * 'eattalk' or 'lookflower', so a key cannot be renamed alone. The scene places the standing
 * station twice, as `pemby2` and `pemby3`, and a change to it affects both places.
 */
import { shade } from '../../../library/prop';
import { bottleIdles } from '../../../rigs/pemby/idle';
import { pembyAt } from '../../cast';
import { onChair } from './chair';
import { lookup, sayok, wantcrown } from './crown';
import { badmanner, bye, careful, lookchipsdown, removehat, talkgirl } from './litter';
import { eat, eattalk, givechips, laugh, lookchips, lookflower, lookgirl, shock, think, wantflower } from './meal';
import {
  Expnormalbasket,
  Expnormalcrown,
  Expnormalnohat,
  Expsobbingbasket,
  Expsobbingcrown,
  Exptensebasket,
  Exptensecrown,
  hatless,
} from './moods';
import { walk } from './walks';

// Pemby's stations: on her chair at the food stall, and standing at the flowers and in the street.

export const sitsOnChair = pembyAt('Mc_pembysittingonchair', {
  shows: {
    normal: onChair.normal,
    watch: onChair.watch,
    tense: onChair.tense,
    sobbing: onChair.sobbing,
    clap: onChair.clapping,
    think,
    eat,
    lookgirl,
    lookchips,
    eattalk,
    lookflower,
    laugh,
    wantflower,
    givechips,
    shock,
    blank: null,
  },
  // She sits low enough to show the cushion on both sides of her.
  at: { at: [-2.4, -35] },
  hit: [-5.2, -47.5, 307, 492],
  behind: {
    chair: { of: 'table2', at: [-4, 132], scale: [1.92, 1.72], reg: [50.3, 62] },
    shadow: shade(-4, 238, 121, 22),
  },
});

/** Only the crown in her hand takes presses. */
const crownHit = [-127.3, 7.9, 246, 127] as const;
/**
 * The three crown poses bring their own smaller hit area, and the other labels use the one for her
 * whole body. The walk gets the name 'pembywalk' because the level ends when `pemby3.pembywalk`
 * reaches its label 'end'.
 */
export const standsInStreet = pembyAt('Mc_pembystandingnearflowershopposition2', {
  shows: {
    normal: bottleIdles.normal,
    laugh: bottleIdles.laugh,
    watch: bottleIdles.watch,
    tense: bottleIdles.tense,
    sobbing: bottleIdles.sobbing,
    lookchipsdown,
    talkgirl,
    careful,
    Expnormalbasket,
    Exptensebasket,
    Expsobbingbasket,
    badmanner,
    removehat: { of: removehat, steps: true },
    Expnormalnohat,
    Exptensenohat: hatless.tense,
    Expsobbingnohat: hatless.sobbing,
    bye,
    walk: { of: walk, as: 'pembywalk', at: [-11.4, -29.6], away: true },
    sayok,
    wantcrown,
    Expnormalcrown: { of: Expnormalcrown, hit: crownHit },
    Exptensecrown: { of: Exptensecrown, hit: crownHit },
    Expsobbingcrown: { of: Expsobbingcrown, hit: crownHit },
    lookup,
    blank: null,
  },
  hit: [-7.2, -47.4, 290, 504],
  shadow: shade(-8, 200, 83, 20),
});
