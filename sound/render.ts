// npm run render                           makes every sound, in about three minutes
// npm run render -- ClickSound DigSound    makes just these
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { endOf, finish, loudest, truePeak } from './kit/finish';
import { folder, sounds } from './kit/list';
import { mp3 } from './kit/mp3';
import { picture } from './kit/picture';
import type { Wave } from './kit/signal';
import music from './music';
import things from './things';
import voices from './voices';

/** How a sound of so many seconds is made. */
type Recipe = (seconds: number) => Wave | Wave[] | Promise<Wave | Wave[]>;

const recipes: Record<string, Recipe> = { ...music, ...voices, ...things };
const wanted = process.argv.slice(2);
const unlisted = wanted.filter((name) => !sounds.some(({ id }) => id === name));
if (unlisted.length) throw new Error(`Not listed in sounds.tsv: ${unlisted.join(', ')}`);

const cutOff: string[] = [];
const made: [name: string, channels: Wave[]][] = [];
for (const sound of sounds) {
  const { id, seconds } = sound;
  if (wanted.length && !wanted.includes(id)) continue;
  const whole = await recipes[id](seconds);
  const end = endOf(whole);
  if (!sound.loop && end > seconds) cutOff.push(`${id} goes on until ${end.toFixed(2)} s and is cut off at ${seconds}`);
  const channels = finish(whole, sound);
  const file = mp3(channels, { loop: sound.loop, quality: id in music ? 6 : 4 });
  writeFileSync(new URL(`${id}.mp3`, folder), file);
  made.push([id, channels]);
  const figures = [
    `${loudest(channels).toFixed(1)} LUFS`,
    `peak ${truePeak(channels).toFixed(1)} dB`,
    `${Math.ceil(file.length / 1024)} KB`,
  ];
  console.log(id.padEnd(15), `${seconds} s`.padEnd(7), figures.join('  '));
}
const look = new URL('../look/', import.meta.url);
mkdirSync(look, { recursive: true });
await picture(fileURLToPath(new URL('sounds.png', look)), made);
console.log('look/sounds.png shows them.');
for (const what of cutOff) console.warn(`${what}: give it more time in sounds.tsv, or end it sooner.`);
