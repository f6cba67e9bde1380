// npm run hear -- 4    plays level 4 slowly, mixes its sounds to look/level4.mp3, and reports clicks and drowned speech
import { mkdirSync, writeFileSync } from 'node:fs';
import { decideMusic } from '../src/controller/music';
import { FADE_SECONDS, type Sound } from '../src/platform';
import { newGame } from '../tools/headless';
import { playLevel, seeded } from '../tools/player';
import { maxLoudness } from './kit/finish';
import { folder, sounds } from './kit/list';
import { decode, encode } from './kit/mp3';
import { SAMPLE_RATE, type Wave } from './kit/signal';
import words from './voices/words';

const WISH_TICKS = 200; // how long the player waits before fulfilling a wish: Pemby sobs by then
const MIN_CLICK_RATIO = 1.5; // compared with the sharpest bend around it
const SPEECH_SECONDS = 15; // sounds are compared with the speech up to this time before and after them …
const MAX_EXCESS_DB = 10; // … and may be this much louder

/** A sound that was played, and when. */
interface PlayedSound extends Sound {
  id: string;
  loop: boolean;
  /** Where in its file it starts, in seconds. */
  from: number;
  /** When it starts and ends in the game, in seconds. */
  start: number;
  end: number;
  stopped?: boolean;
}

const level = Number(process.argv[2]);
const play = await newGame({ level, random: seeded(level) });
const { stage } = play.game;
const now = () => stage.ticks / stage.ticksPerSecond;
const playedSounds: PlayedSound[] = [];
play.master.play = (id, loop, from = 0, lasts) => {
  const { seconds = 0 } = sounds.find((sound) => sound.id === id) ?? {};
  const end = loop ? Infinity : now() + (lasts ?? seconds - from);
  const stop = () => {
    if (now() < sound.end) Object.assign(sound, { end: now(), stopped: true });
  };
  const sound: PlayedSound = { id, loop, from, start: now(), end, volume: 1, stop };
  playedSounds.push(sound);
  return sound;
};
decideMusic(play.game);
playLevel(play, WISH_TICKS);
play.tick(90);

const totalSamples = Math.ceil(now() * SAMPLE_RATE);
const files: Record<string, Wave[]> = {};
for (const { id } of playedSounds) files[id] ??= decode(new URL(`${id}.mp3`, folder));

/** Mixes sounds in stereo, as the game plays them. */
function mix(plays: PlayedSound[]) {
  const sides = [0, 1].map(() => new Float64Array(totalSamples));
  for (const { id, loop, from, start, end, volume } of plays) {
    const first = Math.round(start * SAMPLE_RATE);
    const last = Math.min(totalSamples, Math.round((end + FADE_SECONDS) * SAMPLE_RATE));
    for (const [side, x] of files[id].entries()) {
      for (let i = first, at = Math.round(from * SAMPLE_RATE); i < last && (loop || at < x.length); i++, at++)
        sides[side][i] +=
          x[at % x.length] * volume * Math.min(1, Math.max(0, 1 + (end - i / SAMPLE_RATE) / FADE_SECONDS));
    }
  }
  return sides;
}
const isSpeech = ({ id }: PlayedSound) => id === 'TalkSound' || id in words;
const speech = mix(playedSounds.filter(isSpeech));
const others = mix(playedSounds.filter((sound) => !isSpeech(sound)));
const everything = speech.map((side, c) => side.map((v, i) => v + others[c][i]));
mkdirSync(new URL('../look/', import.meta.url), { recursive: true });
writeFileSync(new URL(`../look/level${level}.mp3`, import.meta.url), encode(everything, { quality: 4 }));

let faults = 0;
const report = (seconds: number, what: string) => {
  console.log(`${seconds.toFixed(1).padStart(6)} s  ${what}`);
  faults++;
};
const excerpt = (sides: Wave[], from: number, to: number) =>
  sides.map((x) => x.subarray(Math.max(0, Math.round(from * SAMPLE_RATE)), Math.round(to * SAMPLE_RATE)));

/** The sharpest bend of the wave, which is high at a click. */
function sharpness(sides: Wave[], from: number, to: number) {
  let max = 0;
  for (const x of excerpt(sides, from, to))
    for (let i = 1; i + 1 < x.length; i++) max = Math.max(max, Math.abs(x[i - 1] - 2 * x[i] + x[i + 1]));
  return max;
}
for (const sound of playedSounds.filter(({ stopped }) => stopped)) {
  const { id, end } = sound;
  const single = mix([sound]);
  const faded = end + FADE_SECONDS;
  const atStop = Math.max(sharpness(single, end - 0.001, end + 0.001), sharpness(single, faded - 0.001, faded + 0.001));
  const aroundStop = Math.max(
    sharpness(everything, end - 0.03, end - 0.001),
    sharpness(everything, faded + 0.001, faded + 0.03),
  );
  if (atStop > MIN_CLICK_RATIO * aroundStop) report(end, `${id} clicks as it is stopped`);
}

const loudnessBySecond = (sides: Wave[]) =>
  Array.from({ length: totalSamples / SAMPLE_RATE }, (_, t) => maxLoudness(excerpt(sides, t, t + 1)));
const speechLoudness = loudnessBySecond(speech);
loudnessBySecond(others).forEach((loud, t) => {
  const nearbySpeech = Math.max(...speechLoudness.slice(Math.max(0, t - SPEECH_SECONDS), t + SPEECH_SECONDS + 1));
  const ids = playedSounds
    .filter((sound) => !isSpeech(sound) && sound.start < t + 1 && sound.end > t)
    .map(({ id }) => id);
  // Below -25, the speech is only the end of a word.
  if (nearbySpeech > -25 && loud > nearbySpeech + MAX_EXCESS_DB) report(t, `${ids.join(', ')} drown speech`);
});
console.log(`look/level${level}.mp3 lasts ${Math.round(now())} s: ${faults || 'no'} faults`);
process.exitCode = faults ? 1 : 0;
