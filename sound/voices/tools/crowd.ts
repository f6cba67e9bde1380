// The people on the market: they talk all at once, so that no words are understood.
import { bell, highpass } from '../../kit/filter';
import { maxLoudness } from '../../kit/finish';
import { applyToLoop, evenOut, wrapEnd } from '../../kit/loop';
import { dbToGain, mix, type Placed, seeded } from '../../kit/signal';
import { pemby } from './people';
import { read } from './reader';
import { say } from './say';

const READER_PITCH = 205;
const REPEATS = 5; // how often each sentence is heard
const HISS = 0.3; // each s would stand out

/** The size of the mouth as in `Person`, and the pitch in Hz: four women, two men and a girl. */
const SPEAKERS = [
  [1, 205],
  [0.84, 115],
  [1.03, 225],
  [1.15, 290],
  [0.98, 190],
  [0.88, 130],
  [1.01, 215],
];

const SENTENCES = [
  'Good morning! A bag of tomatoes, please, and these two peppers.',
  'Have you seen the new baker? His bread is still warm, he says.',
  'No, no, the yellow ones. Yes, those. How much are they today?',
  'Mum, can we look at the ribbons? Only for a moment, please!',
  'My sister comes on Sunday, so I need a big cake, and some cream.',
  'Fresh corn! Sweet fresh corn! Three for the price of two!',
  'And then the rain stopped, and we walked all the way home.',
  'That is a lovely basket. Did you make it yourself?',
  'I told him, take the bus, but he never listens to me.',
  'Are these apples from your garden? They smell wonderful.',
  'Look, a balloon! It is flying over the roof, can you see it?',
  'We could have soup tonight. Do we still have any onions?',
  'Here you are, and your change. Thank you, see you next week!',
  'Wait for me, I only want to ask what the flowers cost.',
  'He is four now, and he already knows all the names of the birds.',
  'The train was late again, so we had breakfast at the station.',
  'Try one, they are very sweet. The season has only just begun.',
  'I want the red one. No, the blue one. Can I carry it?',
  'Oh, hello! How is your mother? Is she well again?',
  'Carrots, beans, a little parsley. Is there anything else?',
  'You should have seen it, the whole street was full of lanterns.',
];

/** Makes a loop of a busy market's voices. It has no reverb: with it, the voices become music. */
export function crowd(seconds: number) {
  const random = seeded(34);
  const voices = SENTENCES.flatMap((words, k) => {
    const [formantScale, pitch] = SPEAKERS[k % SPEAKERS.length];
    const pace = random.between(0.9, 1.15);
    const reading = read(words);
    const speech = evenOut(
      say(words, {
        person: { ...pemby, formantScale, spreadPeaks: pitch < 150 },
        seconds: reading.seconds / pace,
        pitch: (t) => (reading.pitch(t * pace) * pitch) / READER_PITCH,
        breath: (t) => HISS * (1 - reading.at(t * pace).voiced),
        seed: 200 + k,
      }),
      0.4,
      0.6,
    );
    const gain = dbToGain(-20 - maxLoudness(speech));
    return Array.from({ length: REPEATS }, (_, i): Placed => [((i + random()) * seconds) / REPEATS, speech, gain]);
  });
  const people = wrapEnd(mix(2 * seconds, ...voices), seconds);
  return applyToLoop(people, (x) => bell(highpass(x, 400), 2200, 8)); // they speak up
}
