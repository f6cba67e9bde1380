/*
 * Compares the names that levels use with the clips, labels, frames and sounds that exist. The
 * directions are replaced by ones that note their arguments before they do their work, and
 * beforeAll imports the levels one by one, so that each note can be filed under its level. The
 * tests then look up the notes in a headless game of that level, and print those that lead
 * nowhere. Wishes are plain data, so the last test first turns them into notes of the same form.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import manifest from '../www/manifest.json';

// Checks that all clips, labels and sounds that a level names exist, even if no test plays them.

/** The arguments of directions, recorded as they are created, such as those of `send('pemby1', 'eat')`. */
const { told } = vi.hoisted(() => ({ told: [] as { direction: string; words: string[] }[] }));
// The noted directions still call the real ones and return their results, so the levels are built
// as usual. Directions that aren't in the list pass through unnoted.
vi.mock('../src/controller/directions', async (original) => {
  const directions = await original<Record<string, (...words: string[]) => unknown>>();
  const noted = 'send play letWait enter feel show hide slideIn sound loop silence ask'.split(' ');
  const listening = noted.map((direction) => [
    direction,
    (...words: string[]) => {
      told.push({ direction, words });
      return directions[direction](...words);
    },
  ]);
  return { ...directions, ...Object.fromEntries(listening) };
});

const sounds = new Set(manifest.sound_manifest.map(({ id }) => id));
const numbers = [1, 2, 3, 4, 5];
/** The handles of sounds that can be stopped. */
const heard = new Set(['talkSND']);
/** The directions in each level's folder; under 0, those that several levels share. */
const toldIn: Record<number, typeof told> = {};

beforeAll(async () => {
  const { describe, lib } = await import('../src/library');
  await import('../src/rigs');
  for (const level of [0, ...numbers]) {
    // The names known so far are kept, so that only animations which this import adds are
    // described now, and their directions land under this level.
    const known = new Set(Object.keys(lib));
    // Level 0 is falsy and therefore loads the shared folder. It has to come first: a module runs
    // once, so shared directions would otherwise be filed under the first level that imports them.
    await import(level ? `../src/levels/level${level}/index.ts` : '../src/levels/shared');
    // Some animations are created only when they are first needed.
    for (const name in lib) if (!known.has(name)) describe(name);
    // The second argument of sound and loop is the handle that silence can name later. Handles add
    // up over the levels and are never removed.
    for (const { direction, words } of told) if (direction === 'sound' || direction === 'loop') heard.add(words[1]);
    // splice empties the array in place, which is needed because the mocked directions keep
    // pushing to this same array.
    toldIn[level] = told.splice(0);
  }
});

/** Finds the names that are missing in a level. */
async function missing(level: number, named: typeof told): Promise<string[]> {
  // Imported only now, after beforeAll has sorted the notes, so that nothing these modules load
  // can be filed under a wrong level.
  const { newGame } = await import('../tools/headless');
  const { actor } = await import('../src/controller/directions');
  const { game } = await newGame({ level });
  const { wishes } = game.rules!;
  const pembys = Object.keys(game.currentStep!.parts).filter((name) => /^pemby\d*$/.test(name));
  const places = game.MC ? ['pemby', 'pemby1'] : pembys;
  const shows = (clip: string, to?: string | number): boolean => {
    // currentBaby is a placeholder: one of the level's Pembys that has the clip and label is
    // enough.
    if (clip.startsWith('currentBaby')) return places.some((pemby) => shows(clip.replace('currentBaby', pemby), to));
    try {
      // A text must be a label of the clip, and a number a frame below its total, so 12 frames
      // allow 0 to 11. Without a target the clip needs at least one frame.
      const { timeline } = actor(game, clip);
      return typeof to === 'string' ? to in timeline.labels : (to ?? 0) < timeline.total;
    } catch {
      return false;
    }
  };
  const isThere = ({ direction, words: [first, ...more] }: (typeof told)[number]): boolean => {
    if (direction === 'ask') return wishes.some(({ wish }) => wish === first);
    if (direction === 'sound' || direction === 'loop') return sounds.has(first);
    if (direction === 'silence') return [first, ...more].every((handle) => heard.has(handle));
    // Here the label comes first and the figures follow, so each figure's mood clip is searched
    // for the first word.
    if (direction === 'feel') return more.every((who) => shows(`${who}.mood`, first));
    if (direction === 'show' || direction === 'hide') return [first, ...more].every((clip) => shows(clip));
    // The second argument of slideIn is not treated as a label or frame, so only its clip is
    // looked up.
    return shows(first, direction === 'slideIn' ? undefined : more[0]);
  };
  return named.filter((one) => !isThere(one)).map(({ direction, words }) => `${direction}(${words.join(', ')})`);
}

test.each(numbers)('level %i names nothing that is missing', async (level) => {
  expect(await missing(level, toldIn[level])).toEqual([]);
});

test('shared animations name nothing that all levels lack', async () => {
  const nowhere = await Promise.all(numbers.map((level) => missing(level, toldIn[0])));
  // Only names that are missing in each of the five levels remain, since a shared animation may
  // use clips that just some levels have.
  expect(nowhere.reduce((some, others) => some.filter((one) => others.includes(one)))).toEqual([]);
});

test.each(numbers)('the wishes of level %i name nothing that is missing', async (level) => {
  const { levels } = await import('../src/controller/level');
  const { orders, end, without = [], wishes } = levels[level];
  // Returns a list of one note or none, so that an optional clip can be spread or flattened
  // without a special case.
  const send = (clip: string | undefined, to?: string) =>
    clip ? [{ direction: 'send', words: to ? [clip, to] : [clip] }] : [];
  const named = wishes.flatMap((wish) => [
    ...send(wish.sign ?? (wish.of === 'pemby' ? 'bubble.hint' : 'ohint.hint'), wish.wish),
    ...(wish.hand ? send('hand', wish.hand) : []),
    ...('tap' in wish ? [wish.tap].flat().flatMap((clip) => send(clip)) : []),
    ...('stroke' in wish ? send(wish.stroke) : []),
    ...('take' in wish ? [wish.take, wish.carry, wish.from ?? [], wish.to].flat().flatMap((clip) => send(clip)) : []),
    ...('take' in wish && wish.handTo ? send('hand', wish.handTo) : []),
  ]);
  const asked = (orders?.lists.flat() ?? []).map((wish) => ({ direction: 'ask', words: [wish ?? ''] }));
  expect(
    await missing(level, [
      ...named,
      ...asked,
      ...send(end?.[0], end?.[1]),
      ...without.flatMap((clip) => send(clip, 'blank')),
    ]),
  ).toEqual([]);
});
