import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

it('has a file for every sound of the manifest, and none left over', () => {
  const manifest = JSON.parse(readFileSync('www/manifest.json', 'utf8'));
  const named = manifest.sound_manifest.map((sound: { src: string }) => sound.src).sort();
  expect(named).toEqual(
    readdirSync('www/sounds')
      .map((file) => `sounds/${file}`)
      .sort(),
  );
});
