import type { TextBlock } from '../stage/symbol';

/** The stage's fonts, one style of each family. They have to be loaded before it is painted. */
export const faces = [
  { family: 'Baloo 2', weight: 700, style: 'normal' },
  { family: 'Fredoka', weight: 500, style: 'normal' },
  { family: 'Lilita One', weight: 400, style: 'normal' },
  { family: 'Playfair Display', weight: 900, style: 'italic' },
] as const;

/** The value of a canvas's `font` for a family and size. */
export function font(family: (typeof faces)[number]['family'], size: number): string {
  const face = faces.find((face) => face.family === family);
  return `${face?.style} ${face?.weight} ${size}px '${family}'`;
}

/** Lines that a character says or thinks, centred on x. `y` is the first one's baseline. */
export const spoken = (
  lines: readonly string[],
  { x = 0, y = 0, size = 22, pitch = 24, colour = '#000033' },
): TextBlock => ({
  font: font('Baloo 2', size),
  colour,
  align: 'center',
  lines: lines.map((text, line) => ({ text, x, y: y + line * pitch })),
});
