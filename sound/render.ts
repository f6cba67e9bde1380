// npm run render                           renders every sound, in about three minutes
// npm run render -- ClickSound DigSound    renders only these
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { audibleSeconds, finish, maxLoudness, truePeak } from './kit/finish';
import { folder, sounds } from './kit/list';
import { encode } from './kit/mp3';
import { paintSounds } from './kit/picture';
import type { Wave } from './kit/signal';
import music from './music';
import things from './things';
import voices from './voices';

/** Makes a sound that should last `seconds`. */
type Recipe = (seconds: number) => Wave | Wave[] | Promise<Wave | Wave[]>;

const recipes: Record<string, Recipe> = { ...music, ...voices, ...things };
const ids = process.argv.slice(2);
const unlisted = ids.filter((name) => !sounds.some(({ id }) => id === name));
if (unlisted.length) throw new Error(`Not listed in sounds.tsv: ${unlisted.join(', ')}`);

const cutOff: string[] = [];
const rendered: [name: string, channels: Wave[]][] = [];
for (const sound of sounds) {
  const { id, seconds } = sound;
  if (ids.length && !ids.includes(id)) continue;
  const full = await recipes[id](seconds);
  const end = audibleSeconds(full);
  if (!sound.loop && end > seconds) cutOff.push(`${id} lasts ${end.toFixed(2)} s and is cut off at ${seconds}`);
  const channels = finish(full, sound);
  const file = encode(channels, { loop: sound.loop, quality: id in voices ? 4 : 6 });
  writeFileSync(new URL(`${id}.mp3`, folder), file);
  rendered.push([id, channels]);
  const measurements = [
    `${maxLoudness(channels).toFixed(1)} LUFS`,
    `peak ${truePeak(channels).toFixed(1)} dB`,
    `${Math.ceil(file.length / 1024)} KB`,
  ];
  console.log(id.padEnd(15), `${seconds} s`.padEnd(7), measurements.join('  '));
}
const look = new URL('../look/', import.meta.url);
mkdirSync(look, { recursive: true });
await paintSounds(fileURLToPath(new URL('sounds.png', look)), rendered);
console.log('look/sounds.png shows them.');
for (const warning of cutOff) console.warn(`${warning}: give it more time in sounds.tsv, or end it sooner.`);
