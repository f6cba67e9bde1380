import { symbol } from '../library';

// Pemby gives her hat away at the end of level 4, and gets a crown of flowers in level 5.

/** What she wears on her head after each level. */
export const headwear = { 1: 'hat', 2: 'hat', 3: 'hat', 4: 'bows', 5: 'crown' } as const;

/** For a front pose that shows right after a level: the hat, bows or crown that she wears at the level's end. */
export const headAfterLevel = { wears: { face: { of: 'headAfterTheLevel', free: true } } } as const;

symbol('headAfterTheLevel', {
  labels: { hat: 0, bows: 1, crown: 2 },
  children: {
    hat: { of: 'Babyface1', frame: 6, on: '0' },
    bows: { of: 'Babyface1copy3', frame: 6, on: '1' },
    crown: { of: 'Babyface1copy2', frame: 6, on: '2' },
  },
  scripts: { 0: (clip, { currentLevel }) => clip.gotoAndStop(headwear[currentLevel as keyof typeof headwear]) },
});
