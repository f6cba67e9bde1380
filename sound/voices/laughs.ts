// Laughs and giggles.
import { mix } from '../kit/signal';
import { inhale } from './tools/breaths';
import { giggle } from './tools/giggle';
import { grandpa, granny, pemby } from './tools/people';

export default {
  // A giggle of five notes, up and down again, and a quick breath in place of the sixth. Two notes last as long as one
  // of Pemby's nods in the side view (13 frames).
  LaughSound: () =>
    mix(
      1.5,
      ...giggle(
        pemby,
        [0, 2, 485, 0.65],
        [0.222, 3, 565, 1],
        [0.445, 4, 595, 0.85],
        [0.655, 3, 550, 0.7],
        [0.876, 1, 495, 0.5],
      ),
      [1.11, inhale({ person: pemby, seconds: 0.13, seed: 27 }), 0.08],
    ),

  // three quick, pleased notes, the last the highest, a small one and a breath
  ShortLaugh: () =>
    mix(0.9, ...giggle(pemby, [0, 4, 490, 0.75], [0.185, 2, 540, 0.9], [0.385, 3, 595, 1], [0.57, 1, 515, 0.3]), [
      0.755,
      inhale({ person: pemby, seconds: 0.13, seed: 228 }),
      0.07,
    ]),

  // four tiny notes, going down
  ShortLaugh1: () =>
    mix(0.9, ...giggle(pemby, [0, 3, 590, 1], [0.195, 2, 560, 0.9], [0.38, 3, 525, 0.75], [0.585, 1, 480, 0.55])),

  // She draws a breath, then laughs warmly, each note lower than the one before.
  GrannyLaugh: () =>
    mix(
      1.7,
      [0, inhale({ person: granny, seconds: 0.14, seed: 43 }), 0.09],
      ...giggle(
        granny,
        [0.2, 4, 340, 0.8],
        [0.415, 3, 360, 1],
        [0.625, 2, 340, 0.85],
        [0.84, 3, 315, 0.62],
        [1.06, 1, 295, 0.5],
        [1.29, 4, 270, 0.36],
      ),
    ),

  // An old man's kind chuckle, in a loop. After his long breath, he is loudest while Pemby breathes.
  GrandpaLaugh: () =>
    mix(
      2,
      [0, inhale({ person: grandpa, seconds: 0.31, seed: 44 }), 0.08],
      ...giggle(
        grandpa,
        [0.43, 1, 280, 0.7],
        [0.65, 2, 287, 0.9],
        [0.865, 3, 273, 1],
        [1.09, 2, 252, 0.8],
        [1.32, 4, 224, 0.6],
      ),
    ),
};
