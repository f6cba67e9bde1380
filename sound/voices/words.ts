// The words that characters say.
import { type Curve, mix, type Placed } from '../kit/signal';
import { girl, granny, pemby } from './tools/people';
import { type Speech, say } from './tools/say';
import { glide } from './tools/throat';

const speak = (words: string, how: Speech) => say(words, { ...how, onlyVowels: true });

/** The breath of a word that begins with an h: if that began suddenly, it would be taken for a k. */
const softStart: Curve = (t) => Math.min(1, t / 0.09);

export default {
  // 'bye-bye', two long sing-song notes, with a smile
  ByeSound: () =>
    speak('Bye bye!', {
      person: pemby,
      seconds: 0.93,
      pitch: glide([0, 355], [0.1, 415], [0.3, 400], [0.45, 325], [0.6, 338], [0.8, 325], [0.95, 290]),
      seed: 2,
    }),

  // 'hurray!' three times, each jumping up
  HurraySound: () =>
    mix(
      1.5,
      ...[0, 0.5, 1].map<Placed>((at, k) => [
        at,
        say('/hˌʌɹˈA!', {
          person: pemby,
          seconds: 0.45,
          breath: softStart,
          pitch: glide([0, 335 + 8 * k], [0.16, 350], [0.22, 430], [0.28, 495 + 10 * k], [0.37, 475], [0.47, 380]),
          seed: 3 + k,
        }),
        [1, 0.95, 1.05][k],
      ]),
    ),

  // a short shy 'no'
  NoSound: () =>
    speak('No.', {
      person: pemby,
      seconds: 0.46,
      pitch: glide([0, 350], [0.1, 375], [0.25, 345], [0.48, 285]),
      seed: 6,
    }),

  // a cheerful 'OK'
  OkSound: () =>
    speak('OK!', {
      person: pemby,
      seconds: 0.53,
      pitch: glide([0, 320], [0.1, 335], [0.2, 385], [0.3, 420], [0.42, 405], [0.53, 360]),
      seed: 7,
    }),

  // 'thank you', the second word drawn out and polite
  ThanksSound: () =>
    speak('Thank you!', {
      person: pemby,
      seconds: 1.05,
      pitch: glide([0, 350], [0.18, 395], [0.36, 375], [0.48, 335], [0.65, 340], [0.85, 325], [1.05, 290]),
      seed: 8,
    }),

  // an amazed 'wow', up and down again
  WowSound: () =>
    speak('Wow!', {
      person: pemby,
      seconds: 0.48,
      pitch: glide([0, 330], [0.1, 420], [0.2, 490], [0.44, 300]),
      seed: 9,
    }),

  // a proud 'yes, Grandpa'
  YesSound: () =>
    speak('Yes, Grandpa!', {
      person: pemby,
      seconds: 1.44,
      pitch: glide([0, 345], [0.14, 400], [0.34, 380], [0.6, 350], [0.74, 365], [0.95, 330], [1.12, 335], [1.44, 280]),
      seed: 10,
    }),

  // 'horse!', delighted
  SayHorse: () =>
    say('Horse!', {
      person: pemby,
      seconds: 0.66,
      breath: softStart,
      pitch: glide([0, 350], [0.12, 385], [0.26, 395], [0.42, 330], [0.7, 300]),
      seed: 11,
    }),

  // 'it is lavender', proud to know it
  SayLavender: () =>
    speak('It is lavender!', {
      person: pemby,
      seconds: 1.45,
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
      seed: 12,
    }),

  // a shaky 'spider!'
  SaySpider: () =>
    speak('Spider!', {
      person: { ...pemby, tremor: 0.02 },
      seconds: 0.91,
      pitch: glide([0, 400], [0.24, 440], [0.4, 425], [0.55, 355], [0.72, 350], [0.9, 310]),
      seed: 13,
    }),

  // 'sunflower', sung slowly and happily
  SaySunflower: () =>
    speak('Sunflower!', {
      person: pemby,
      seconds: 1.33,
      pitch: glide([0, 390], [0.18, 415], [0.36, 405], [0.56, 365], [0.82, 375], [0.98, 330], [1.15, 328], [1.34, 290]),
      seed: 14,
    }),

  // a timid 'sorry'
  GirlSorry: () =>
    speak('Sorry!', {
      person: girl,
      seconds: 0.84,
      pitch: glide([0, 330], [0.18, 342], [0.36, 335], [0.5, 292], [0.68, 290], [0.85, 268]),
      seed: 15,
    }),

  // a glad 'thank you', the voice going up
  GirlThanks: () =>
    speak('Thank you!', {
      person: girl,
      seconds: 1.15,
      pitch: glide([0, 325], [0.16, 342], [0.38, 345], [0.54, 415], [0.7, 432], [0.95, 428], [1.15, 395]),
      seed: 16,
    }),

  // a hearty 'thank you', slow and fond
  GrannyThanks: () =>
    speak('Thank you!', {
      person: granny,
      seconds: 1.18,
      pitch: glide([0, 235], [0.16, 262], [0.4, 252], [0.55, 215], [0.7, 222], [0.95, 212], [1.15, 185]),
      seed: 17,
    }),
};
