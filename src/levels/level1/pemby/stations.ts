/*
 * Ties the labels that directions send to the animations that play for them, once for the seat and
 * once for the window. A label has to be listed at the station it is sent to: `lookoutside` and
 * `touchglass` exist just at the window, and the meal and phone poses just at the seat. The labels
 * set to `null` have no animation.
 */
import { shade } from '../../../library/prop';
import { atWindow, inHat } from '../../../rigs/pemby/idle';
import { pembyAt } from '../../cast';
import { laughbook, lookdown, readbook, thinks, wow } from './book';
import { drink, eat, hurray } from './meal';
import { askgranny, lookwaterfall, tellorder, thankyou } from './order';
import { hearbella, lookatgranny, putphone, sayok, talkphone } from './phone';
import { photolaugh, placephoto, showtogranny, takephoto } from './photo';
import { calmAtWindow, lookgranny, lookout, lookoutside, sayokAtWindow, touchglass } from './window';

// Pemby's stations: her seat, and the window.

export const sitsInTrain = pembyAt('Mc_pembystand_L', {
  shows: {
    normal: inHat.normal,
    cry: null,
    laugh: inHat.laugh,
    watch: inHat.watch,
    tense: inHat.tense,
    sobbing: inHat.sobbing,
    happy: inHat.happy,
    clap: inHat.clapping,
    think: thinks,
    talkphone,
    hearbella,
    sayok,
    putphone,
    lookatgranny,
    readbook,
    laughbook,
    wow,
    takephoto,
    photolaugh,
    showtogranny,
    placephoto,
    tellorder,
    lookwaterfall,
    askgranny,
    thankyou,
    eat,
    drink,
    lookout,
    lookdown,
    hurray,
    blank: null,
  },
  hit: [-9.3, -26.8, 283, 510],
  shadow: shade(2, 176, 63, 14),
});

/**
 * 'lookgranny' and 'look granny' are two labels: the first is the worried twisting, the second the
 * calm look. 'sayok' means her answer at the window here, and her answer on the phone at the seat.
 */
export const standsAtWindow = pembyAt('Mc_pembystandingnearwindowcopy', {
  shows: {
    normal: atWindow.normal,
    cry: null,
    laugh: atWindow.laugh,
    watch: atWindow.watch,
    lookoutside,
    tense: atWindow.tense,
    sobbing: atWindow.sobbing,
    clap: atWindow.clapping,
    lookgranny,
    sayok: sayokAtWindow,
    touchglass,
    'look granny': calmAtWindow,
    blank: null,
  },
  shadow: { of: 'Symbol37', at: [-8, 203], scale: [0.62, 0.42] },
});
