/*
 * Runs the browser's picture store in Node with a faked decoder and follows it from screen to
 * screen. A faked bitmap enters its id in `decoded` when it is made and takes it out when closed,
 * so the set tells at each moment which pictures are held.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { isPicture, pictureIds } from '../src/library/pictures';
import { reach } from '../src/library/reach';
import { BrowserPictures } from '../src/platform/pictures';
import { forgetStills } from '../src/stage/still';
import '../src/symbols';
import '../tools/canvas';

vi.mock('../src/stage/still', async (load) => ({ ...(await load<object>()), forgetStills: vi.fn() }));

test('a screen shows once all its pictures are decoded, others are removed, and one that comes late is decoded at once', async () => {
  const ids = new Map<Blob, string>();
  const decoded = new Set<string>();
  vi.stubGlobal('requestAnimationFrame', setImmediate);
  // It waits a turn before it finishes, so pictures really are pending for a while.
  vi.stubGlobal('createImageBitmap', async (file: Blob) => {
    await new Promise(setImmediate);
    const id = ids.get(file)!;
    decoded.add(id);
    return { width: 1, close: () => decoded.delete(id) };
  });
  onTestFinished(() => void vi.unstubAllGlobals());

  const pictures = new BrowserPictures();
  const add = (id: string) => {
    const file = new Blob();
    ids.set(file, id);
    pictures.add(id, file);
  };
  const late = [...reach('Welcome')].find(isPicture)!;
  const neededBy = (...screens: string[]) => [...reach(...screens)].filter((id) => isPicture(id) && id !== late).sort();
  for (const id of pictureIds) if (id !== late) add(id);

  for (const [shown, next] of [
    ['Welcome', 'Step1'],
    ['Step1', 'Levelup'],
    ['YouWin', 'Welcome'],
  ]) {
    // Not awaited yet: `complete` has to turn true as soon as the shown screen's pictures are
    // there, while those of the next screen may still be decoding.
    const ready = pictures.getReady(shown, next);
    while (!pictures.complete) await new Promise(setImmediate);
    expect(neededBy(shown).filter((id) => !decoded.has(id))).toEqual([]);
    await ready;
    expect([...decoded].sort()).toEqual(neededBy(shown, next));
  }
  add(late);
  await vi.waitFor(() => expect(decoded).toContain(late));
  // The scenery that lacks it is painted again.
  await vi.waitFor(() => expect(forgetStills).toHaveBeenCalled());
});
