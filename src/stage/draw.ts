import type { Gradient, ShapeDrawing, TextBlock } from './symbol';

// Draws shapes and texts with the canvas's current transform.

/** The canvas context that the stage draws with, in a browser or in Node.js. */
export type Surface = CanvasRenderingContext2D;
export type Drawable = CanvasImageSource;

const paths = new WeakMap<ShapeDrawing, Path2D>();

/** A shape's outline, parsed once. */
export function outline(drawing: ShapeDrawing): Path2D {
  let path = paths.get(drawing);
  if (!path) paths.set(drawing, (path = new Path2D(drawing.path)));
  return path;
}

/** Draws a shape. Hit areas are invisible unless there is a `touchColour`. */
export function drawShape(surface: Surface, drawing: ShapeDrawing, touchColour?: string): void {
  const fill = drawing.touch ? touchColour : drawing.fill;
  if (fill) {
    surface.fillStyle = typeof fill === 'string' ? fill : gradient(surface, fill);
    surface.fill(outline(drawing));
  }
  if (drawing.stroke) {
    surface.strokeStyle = drawing.stroke;
    surface.lineWidth = drawing.width ?? 1;
    surface.lineCap = surface.lineJoin = 'round';
    surface.stroke(outline(drawing));
  }
}

function gradient(surface: Surface, { line, round, stops }: Gradient): CanvasGradient {
  const gradient = round
    ? surface.createRadialGradient(...round)
    : surface.createLinearGradient(...(line ?? [0, 0, 0, 1]));
  for (const [at, colour] of stops) gradient.addColorStop(at, colour);
  return gradient;
}

export function drawText(surface: Surface, { font, colour, align = 'left', outline: border, lines }: TextBlock): void {
  surface.font = font;
  surface.textAlign = align;
  surface.textBaseline = 'alphabetic';
  surface.fillStyle = colour;
  if (border) {
    surface.strokeStyle = border.colour;
    surface.lineWidth = border.width;
    surface.lineJoin = 'round';
  }
  for (const { text, x, y, justify } of lines) {
    for (const [words, left] of justify ? spread(surface, text, x, justify) : [[text, x] as const]) {
      if (border) surface.strokeText(words, left, y);
      surface.fillText(words, left, y);
    }
  }
}

/** Justifies a line: places its words so that it is `width` wide. */
function spread(surface: Surface, text: string, x: number, width: number): [word: string, left: number][] {
  const words = text.split(' ');
  const widths = words.map((word) => surface.measureText(word).width);
  const gap = (width - widths.reduce((sum, width) => sum + width)) / (words.length - 1);
  let next = x;
  return words.map((word, index) => {
    const left = next;
    next += widths[index] + gap;
    return [word, left];
  });
}
