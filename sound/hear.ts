// npm run hear -- 4    plays level 4 as a child would that lets everybody wait, mixes what is heard to look/level4.mp3,
//                      and tells what disturbs
import { mkdirSync, writeFileSync } from 'node:fs';
import { decideMusic } from '../src/controller/music';
import { FADE, type Sound } from '../src/platform';
import { newGame } from '../tools/headless';
import { playLevel, seeded } from '../tools/player';
import { loudest } from './kit/finish';
import { folder, sounds } from './kit/list';
import { decode, mp3 } from './kit/mp3';
import { RATE, type Wave } from './kit/signal';
import words from './voices/words';

const LOOKS = 200; // ticks that the child looks at each wish: Pemby sobs by then
const CLICK = 1.5; // times as sharp as all that is heard around it
const AROUND = 15; // seconds of speech before and after a sound that it may not drown …
const LOUDER = 10; // … by so many decibels

/** One play of a sound, and when it's heard. */
interface Heard extends Sound {
  id: string;
  loop: boolean;
  /** Seconds inside its file. */
  from: number;
  start: number;
  end: number;
  stopped?: boolean;
}

const level = Number(process.argv[2]);
const play = await newGame({ level, random: seeded(level) });
const { stage } = play.game;
const now = () => stage.ticks / stage.ticksPerSecond;
const heard: Heard[] = [];
play.master.play = (id, loop, from = 0, lasts) => {
  const { seconds = 0 } = sounds.find((sound) => sound.id === id) ?? {};
  const end = loop ? Infinity : now() + (lasts ?? seconds - from);
  const stop = () => {
    if (now() < sound.end) Object.assign(sound, { end: now(), stopped: true });
  };
  const sound: Heard = { id, loop, from, start: now(), end, volume: 1, stop };
  heard.push(sound);
  return sound;
};
decideMusic(play.game);
playLevel(play, LOOKS);
play.tick(90);

const total = Math.ceil(now() * RATE);
const files: Record<string, Wave[]> = {};
for (const { id } of heard) files[id] ??= decode(new URL(`${id}.mp3`, folder));

/** Left and right of these sounds, each played as the game does it. */
function mix(plays: Heard[]) {
  const sides = [0, 1].map(() => new Float64Array(total));
  for (const { id, loop, from, start, end, volume } of plays) {
    const first = Math.round(start * RATE);
    const last = Math.min(total, Math.round((end + FADE) * RATE));
    for (const [side, x] of files[id].entries()) {
      for (let i = first, at = Math.round(from * RATE); i < last && (loop || at < x.length); i++, at++)
        sides[side][i] += x[at % x.length] * volume * Math.min(1, Math.max(0, 1 + (end - i / RATE) / FADE));
    }
  }
  return sides;
}
const speaks = ({ id }: Heard) => id === 'TalkSound' || id in words;
const speech = mix(heard.filter(speaks));
const others = mix(heard.filter((sound) => !speaks(sound)));
const all = speech.map((side, c) => side.map((v, i) => v + others[c][i]));
mkdirSync(new URL('../look/', import.meta.url), { recursive: true });
writeFileSync(new URL(`../look/level${level}.mp3`, import.meta.url), mp3(all, { quality: 4 }));

let faults = 0;
const tell = (seconds: number, what: string) => {
  console.log(`${seconds.toFixed(1).padStart(6)} s  ${what}`);
  faults++;
};
const between = (sides: Wave[], from: number, to: number) =>
  sides.map((x) => x.subarray(Math.max(0, Math.round(from * RATE)), Math.round(to * RATE)));

/** The sharpest bend of the wave: a click is one. */
function bend(sides: Wave[], from: number, to: number) {
  let most = 0;
  for (const x of between(sides, from, to))
    for (let i = 1; i + 1 < x.length; i++) most = Math.max(most, Math.abs(x[i - 1] - 2 * x[i] + x[i + 1]));
  return most;
}
for (const sound of heard.filter(({ stopped }) => stopped)) {
  const { id, end } = sound;
  const alone = mix([sound]);
  const over = end + FADE;
  const here = Math.max(bend(alone, end - 0.001, end + 0.001), bend(alone, over - 0.001, over + 0.001));
  const around = Math.max(bend(all, end - 0.03, end - 0.001), bend(all, over + 0.001, over + 0.03));
  if (here > CLICK * around) tell(end, `${id} clicks as it is stopped`);
}

const eachSecond = (sides: Wave[]) => Array.from({ length: total / RATE }, (_, t) => loudest(between(sides, t, t + 1)));
const spoken = eachSecond(speech);
eachSecond(others).forEach((loud, t) => {
  const voices = Math.max(...spoken.slice(Math.max(0, t - AROUND), t + AROUND + 1));
  const ids = heard.filter((sound) => !speaks(sound) && sound.start < t + 1 && sound.end > t).map(({ id }) => id);
  // Less than that is only the end of a word.
  if (voices > -25 && loud > voices + LOUDER) tell(t, `${ids.join(', ')} drown what is said`);
});
console.log(`look/level${level}.mp3 lasts ${Math.round(now())} s: ${faults || 'no'} faults`);
process.exitCode = faults ? 1 : 0;
