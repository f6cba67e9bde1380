import type { Surface } from './draw';
import type { Stage } from './stage';

/**
 * Reads the pixels of a drawing, four values each. Returns undefined if the browser hides them: browsers refuse to read
 * pictures from other sites, and some return noise to protect privacy.
 */
export function readPixels(
  stage: Pick<Stage, 'surface'>,
  width: number,
  height: number,
  draw: (surface: Surface) => void,
): Uint8ClampedArray | undefined {
  const surface = stage.surface(width, height + 2);
  surface.save();
  draw(surface);
  surface.restore();
  // Below the drawing follow an empty row and a black one. If they come back unchanged, the pixels are true.
  surface.clearRect(0, height, width, 2);
  surface.fillRect(0, height + 1, width, 1);
  try {
    const { data } = surface.getImageData(0, 0, width, height + 2);
    const rows = data.subarray(width * height * 4);
    const honest = rows.every((value, index) => value === (index >= width * 4 && index % 4 === 3 ? 255 : 0));
    return honest ? data.subarray(0, width * height * 4) : undefined;
  } catch {
    return undefined;
  }
}
