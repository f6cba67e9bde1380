// The words that characters say. `durations` has the length of each speech sound in seconds.
import { curve, mix, type Placed } from '../kit/signal';
import { girl, granny, pemby } from './tools/people';
import { say } from './tools/say';
import { glide } from './tools/throat';

export default {
  // 'bye-bye', two long sing-song notes, with a smile
  ByeSound: () =>
    say('bye bye', {
      person: pemby,
      durations: [0.04, 0.34, 0.09, 0.46],
      pitch: glide([0, 355], [0.1, 415], [0.3, 400], [0.45, 325], [0.6, 338], [0.8, 325], [0.95, 290]),
      loudness: curve([0, 0.9], [0.25, 1], [0.7, 0.95], [0.95, 0.5]),
      brightness: 0.15,
      seed: 2,
    }),

  // 'hurray!' three times, each jumping up
  HurraySound: () =>
    mix(
      1.5,
      ...[0, 0.5, 1].map<Placed>((at, k) => [
        at,
        say('/hh uh . r ey', {
          person: pemby,
          durations: [0.09, 0.06, 0.08, 0.22],
          pitch: glide([0, 335 + 8 * k], [0.12, 350], [0.2, 450], [0.28, 495 + 10 * k], [0.37, 475], [0.47, 380]),
          loudness: curve([0, 0.8], [0.2, 1], [0.34, 1], [0.46, 0.35]),
          breath: 0.43,
          brightness: -0.2,
          seed: 3 + k,
        }),
        [1, 0.95, 1.05][k],
      ]),
    ),

  // a short shy 'no'
  NoSound: () =>
    say('no', {
      person: pemby,
      durations: [0.12, 0.34],
      pitch: glide([0, 350], [0.1, 375], [0.25, 345], [0.48, 285]),
      loudness: curve([0, 0.8], [0.15, 1], [0.3, 0.8], [0.5, 0.35]),
      seed: 6,
    }),

  // a cheerful 'OK'
  OkSound: () =>
    say('okay', {
      person: pemby,
      durations: [0.12, 0.11, 0.3],
      pitch: glide([0, 320], [0.1, 335], [0.2, 385], [0.3, 420], [0.42, 405], [0.53, 360]),
      loudness: curve([0, 0.9], [0.25, 1.1], [0.4, 0.9], [0.52, 0.4]),
      brightness: 0.15,
      seed: 7,
    }),

  // 'thank you', the second word drawn out and polite
  ThanksSound: () =>
    say('thank you', {
      person: pemby,
      durations: [0.11, 0.18, 0.08, 0.09, 0.11, 0.48],
      pitch: glide([0, 350], [0.18, 395], [0.36, 375], [0.48, 335], [0.65, 340], [0.85, 325], [1.05, 290]),
      loudness: curve([0, 1.2], [0.35, 1.2], [0.5, 1], [0.85, 0.85], [1.05, 0.35]),
      brightness: 0.1,
      seed: 8,
    }),

  // an amazed 'wow', up and down again
  WowSound: () =>
    say('wow', {
      person: pemby,
      durations: [0.1, 0.35],
      pitch: glide([0, 320], [0.08, 340], [0.2, 495], [0.27, 485], [0.44, 350]),
      loudness: curve([0, 0.7], [0.15, 1], [0.3, 0.9], [0.45, 0.3]),
      breath: 0.41,
      seed: 9,
    }),

  // a proud 'yes, Grandpa'
  YesSound: () =>
    say('/y eh s | g r ae m | p aa', {
      person: pemby,
      durations: [0.08, 0.24, 0.17, 0.08, 0.07, 0.16, 0.08, 0.12, 0.44],
      pitch: glide([0, 345], [0.14, 400], [0.34, 380], [0.6, 350], [0.74, 365], [0.95, 330], [1.12, 335], [1.44, 280]),
      loudness: curve([0, 1], [0.8, 0.95], [1.15, 0.9], [1.4, 0.4]),
      brightness: 0.1,
      seed: 10,
    }),

  // 'horse!', delighted
  SayHorse: () =>
    say('horse', {
      person: pemby,
      durations: [0.1, 0.18, 0.12, 0.26],
      pitch: glide([0, 350], [0.12, 385], [0.26, 395], [0.42, 330], [0.7, 300]),
      loudness: curve([0, 0.9], [0.2, 1], [0.6, 0.8], [0.75, 0.5]),
      brightness: 0.1,
      seed: 11,
    }),

  // 'it is lavender', proud to know it
  SayLavender: () =>
    say('it is lavender', {
      person: pemby,
      durations: [0.08, 0.07, 0.1, 0.09, 0.09, 0.21, 0.09, 0.08, 0.09, 0.07, 0.48],
      pitch: glide(
        [0, 325],
        [0.08, 340],
        [0.25, 335],
        [0.4, 370],
        [0.52, 415],
        [0.64, 405],
        [0.78, 350],
        [0.95, 345],
        [1.1, 325],
        [1.3, 322],
        [1.48, 285],
      ),
      loudness: curve([0, 0.85], [0.5, 1], [1.15, 0.9], [1.45, 0.4]),
      brightness: 0.1,
      seed: 12,
    }),

  // a shaky 'spider!'
  SaySpider: () =>
    say('spider', {
      person: { ...pemby, tremor: 0.02 },
      durations: [0.14, 0.08, 0.26, 0.07, 0.36],
      pitch: glide([0, 400], [0.24, 440], [0.4, 425], [0.55, 355], [0.72, 350], [0.9, 310]),
      loudness: curve([0, 0.9], [0.6, 0.9], [0.9, 0.3]),
      breath: 0.45,
      seed: 13,
    }),

  // 'sunflower', sung slowly and happily
  SaySunflower: () =>
    say('sunflower', {
      person: pemby,
      durations: [0.13, 0.16, 0.1, 0.12, 0.1, 0.32, 0.4],
      pitch: glide([0, 390], [0.18, 415], [0.36, 405], [0.56, 365], [0.82, 375], [0.98, 330], [1.15, 328], [1.34, 290]),
      loudness: curve([0, 0.9], [0.2, 1], [1, 0.95], [1.32, 0.4]),
      brightness: 0.1,
      seed: 14,
    }),

  // a timid 'sorry'
  GirlSorry: () =>
    say('sorry', {
      person: girl,
      durations: [0.14, 0.22, 0.08, 0.4],
      pitch: glide([0, 330], [0.18, 342], [0.36, 335], [0.5, 292], [0.68, 290], [0.85, 268]),
      loudness: curve([0, 1.3], [0.12, 1.3], [0.22, 1], [0.65, 0.75], [0.9, 0.25]),
      breath: 0.49,
      seed: 15,
    }),

  // a glad 'thank you', the voice going up
  GirlThanks: () =>
    say('thank you', {
      person: girl,
      durations: [0.11, 0.19, 0.09, 0.09, 0.11, 0.56],
      pitch: glide([0, 325], [0.16, 342], [0.38, 345], [0.54, 415], [0.7, 432], [0.95, 428], [1.15, 395]),
      loudness: curve([0, 1.2], [0.35, 1.2], [0.55, 1], [1, 0.85], [1.25, 0.3]),
      breath: 0.41,
      seed: 16,
    }),

  // a hearty 'thank you', slow and fond
  GrannyThanks: () =>
    say('thank you', {
      person: granny,
      durations: [0.11, 0.22, 0.1, 0.09, 0.12, 0.54],
      pitch: glide([0, 235], [0.16, 262], [0.4, 252], [0.55, 215], [0.7, 222], [0.95, 212], [1.15, 185]),
      loudness: curve([0, 1.3], [0.4, 1.3], [0.55, 1], [1.05, 0.8], [1.25, 0.3]),
      breath: 0.32,
      seed: 17,
    }),
};
