// Reads the list of all sounds, sounds.tsv.
import { readFileSync } from 'node:fs';

const [, ...rows] = readFileSync(new URL('../sounds.tsv', import.meta.url), 'utf8')
  .trim()
  .split('\n');

export interface Sound {
  id: string;
  seconds: number;
  loop: boolean;
  /** The loudness of its loudest 0.4 s, in LUFS. */
  loud: number;
  tune: boolean;
}

export const sounds = rows.map((row): Sound => {
  const [id, seconds, loops, loud, who] = row.split('\t');
  return { id, seconds: Number(seconds), loop: loops === 'yes', loud: Number(loud), tune: who === 'music' };
});

export const folder = new URL('../../www/sounds/', import.meta.url);
