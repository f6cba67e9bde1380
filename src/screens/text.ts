import { font } from '../library/fonts';
import type { Child, TextLine } from '../stage/symbol';

interface Column {
  left: number;
  right: number;
  /** The y of the first line. */
  baseline: number;
  /** The distance between two lines. */
  pitch: number;
  size: number;
}

/** A justified paragraph. */
export function paragraph({ left, right, baseline, pitch, size }: Column, lines: readonly string[]): Child {
  const set = (text: string, line: number): TextLine => ({
    text,
    x: left,
    y: baseline + line * pitch,
    ...(line < lines.length - 1 && { justify: right - left }),
  });
  return { text: { font: font('Fredoka', size), colour: '#003333', lines: lines.map(set) } };
}

/** A centred heading. */
export const heading = (text: string, x: number, y: number, size: number): Child => ({
  text: { font: font('Playfair Display', size), colour: '#FF3300', align: 'center', lines: [{ text, x, y }] },
});
