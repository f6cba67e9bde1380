import { font } from '../library/fonts';
import type { Child, TextLine } from '../stage/symbol';

interface Column {
  left: number;
  right: number;
  /** Where the first line stands. */
  baseline: number;
  /** From one line to the next. */
  pitch: number;
  size: number;
}

/** A paragraph in a column: every line but the last reaches from edge to edge. */
export function paragraph({ left, right, baseline, pitch, size }: Column, lines: readonly string[]): Child {
  const set = (text: string, line: number): TextLine => ({
    text,
    x: left,
    y: baseline + line * pitch,
    ...(line < lines.length - 1 && { justify: right - left }),
  });
  return { text: { font: font('Fredoka', size), colour: '#003333', lines: lines.map(set) } };
}

/** A line of its own, its middle at x. */
export const heading = (text: string, x: number, y: number, size: number): Child => ({
  text: { font: font('Playfair Display', size), colour: '#FF3300', align: 'center', lines: [{ text, x, y }] },
});
