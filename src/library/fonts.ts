import type { TextBlock } from '../stage/symbol';

/** What the stage writes in: one cut of each family. Whoever shows it loads them all before its first picture. */
export const faces = [
  { family: 'Baloo 2', weight: 700, style: 'normal' },
  { family: 'Fredoka', weight: 500, style: 'normal' },
  { family: 'Lilita One', weight: 400, style: 'normal' },
  { family: 'Playfair Display', weight: 900, style: 'italic' },
] as const;

/** A face at a size, as a canvas wants it said. */
export function font(family: (typeof faces)[number]['family'], size: number): string {
  const face = faces.find((face) => face.family === family);
  return `${face?.style} ${face?.weight} ${size}px '${family}'`;
}

/** What somebody says or thinks, one line under the other: the first stands at y, all have their middles at x. */
export const spoken = (
  lines: readonly string[],
  { x = 0, y = 0, size = 22, pitch = 24, colour = '#000033' },
): TextBlock => ({
  font: font('Baloo 2', size),
  colour,
  align: 'center',
  lines: lines.map((text, line) => ({ text, x, y: y + line * pitch })),
});
