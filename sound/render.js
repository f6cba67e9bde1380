// node render.js                      makes every sound, in about three minutes
// node render.js ClickSound DigSound   makes just these
import { mkdirSync, writeFileSync } from 'node:fs';
import { finish, loudest, truePeak } from './kit/finish.js';
import { folder, sounds } from './kit/list.js';
import { mp3 } from './kit/mp3.js';
import { picture } from './kit/picture.js';
import music from './music/index.js';
import things from './things/index.js';
import voices from './voices/index.js';

const recipes = { ...music, ...voices, ...things };
const wanted = process.argv.slice(2);
const made = [];
for (const sound of sounds) {
  const { id, seconds } = sound;
  if (wanted.length && !wanted.includes(id)) continue;
  const channels = finish(await recipes[id](seconds), sound);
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
await picture(new URL('sounds.png', look).pathname, made);
console.log('look/sounds.png shows them.');
