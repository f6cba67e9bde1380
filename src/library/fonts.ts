/** What the stage writes in: one weight of each family. Whoever shows it loads them all before its first picture. */
export const faces = [
  { family: 'Baloo 2', weight: 700 },
  { family: 'Fredoka', weight: 500 },
  { family: 'Lilita One', weight: 400 },
] as const;

/** A face at a size, as a canvas wants it said. */
export function font(family: (typeof faces)[number]['family'], size: number): string {
  const face = faces.find((face) => face.family === family);
  return `${face?.weight} ${size}px '${family}'`;
}
