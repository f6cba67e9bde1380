import { readdirSync, readFileSync } from 'node:fs';
import { about, chain, identity, type Matrix, rotation, scaling, translation } from '../../src/stage/matrix.ts';

const artFolder = new URL('../../art/', import.meta.url);

/** A picture on its sheet: a `<g>` with an id and a `data-box`. */
export interface Drawing {
  id: string;
  /** File name of the cut picture. */
  file: string;
  /** False for the few pictures of the page around the stage. */
  onStage: boolean;
  /** Width and height at scale 1. */
  px: number[];
  box: number[];
  /** Its joint, or an empty list. */
  pivot: number[];
  flip: boolean;
  at: Matrix;
  /** The picture alone, with the gradients, clip paths and shapes that it uses. */
  svg: string;
}

interface Element {
  attributes: Record<string, string>;
  source: string;
  at: Matrix;
}

/** Every drawing of every sheet in `art/`, by id. */
export function readSheets(): Map<string, Drawing> {
  const drawings = new Map<string, Drawing>();
  for (const sheet of readdirSync(artFolder).sort()) {
    if (!sheet.endsWith('.svg')) continue;
    for (const drawing of readSheet(readFileSync(new URL(sheet, artFolder), 'utf8'), sheet)) {
      if (drawings.has(drawing.id)) throw new Error(`${drawing.id} is drawn twice; the second one is in art/${sheet}`);
      drawings.set(drawing.id, drawing);
    }
  }
  return drawings;
}

export function readSheet(svg: string, sheet: string): Drawing[] {
  const elements = elementsWithId(svg);
  return [...elements]
    .filter(([, { attributes }]) => attributes['data-box'])
    .map(([id, element]) => toDrawing(id, element, elements, sheet));
}

function toDrawing(id: string, element: Element, elements: Map<string, Element>, sheet: string): Drawing {
  const data = (name: string) => element.attributes[`data-${name}`];
  const box = numbers(data('box'));
  const px = numbers(data('px') ?? '');
  if (box.length !== 4 || px.length !== 2 || ![...px, box[2], box[3]].every((size) => size > 0)) {
    throw new Error(`${id} in art/${sheet} needs data-box="x y width height" and data-px="width height"`);
  }
  const pixels = px.map((size) => Math.round(size * Number(data('fine') ?? 1)));
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" preserveAspectRatio="none"` +
    ` viewBox="${box.join(' ')}" width="${pixels[0]}" height="${pixels[1]}">` +
    `<defs>${collectReferences(element.source, elements)}</defs>${element.source.replace(' display="none"', '')}</svg>`;
  return {
    id,
    file: `${id}.${data('page') ?? 'png'}`,
    onStage: !data('page'),
    px,
    box,
    pivot: numbers(data('pivot') ?? ''),
    flip: data('flip') === 'x',
    at: data('stage') ? placed(identity(), data('stage')) : element.at,
    svg,
  };
}

/** Collects the sources of all elements that a source refers to, directly or through others. */
function collectReferences(source: string, elements: Map<string, Element>): string {
  const used = new Set<string>();
  const follow = (text: string) => {
    for (const [, id] of text.matchAll(/(?:href="|url\()#([\w-]+)/g)) {
      if (used.has(id)) continue;
      const element = elements.get(id);
      if (!element) throw new Error(`#${id} is used but not drawn`);
      used.add(id);
      follow(element.source);
    }
  };
  follow(source);
  return [...used].map((id) => elements.get(id)!.source).join('');
}

/** Sheets are plain SVG, so their tags can be read one by one: no text, no CDATA, no ">" in attributes. */
function elementsWithId(sheet: string): Map<string, Element> {
  const elements = new Map<string, Element>();
  const open: { start: number; attributes: Record<string, string>; at: Matrix }[] = [];
  const svg = sheet.replace(/<!--[\s\S]*?-->/g, '');
  for (const tag of svg.matchAll(/<(\/?)[a-zA-Z]+([^>]*?)(\/?)>/g)) {
    const [text, closing, attributeText, empty] = tag;
    if (!closing) {
      const attributes = Object.fromEntries(
        [...attributeText.matchAll(/([\w:-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
      );
      // An element's own transform is part of its drawing; its parents' transforms are its place.
      const parent = open.at(-1);
      const at = parent ? placed(parent.at, parent.attributes.transform) : identity();
      open.push({ start: tag.index, attributes, at });
    }
    if (closing || empty) {
      const { start, attributes, at } = open.pop()!;
      if (attributes.id)
        elements.set(attributes.id, { attributes, at, source: svg.slice(start, tag.index + text.length) });
    }
  }
  return elements;
}

/** The functions of an SVG transform. */
const maps: Record<string, (...numbers: number[]) => Matrix> = {
  matrix: (...map) => map as Matrix,
  translate: (x, y = 0) => translation(x, y),
  scale: scaling,
  rotate: (degrees, x = 0, y = 0) => about({ x, y }, rotation(degrees)),
};

/** Multiplies a matrix by an SVG transform. */
function placed(outer: Matrix, transform = ''): Matrix {
  const steps = Array.from(transform.matchAll(/(\w+)\(([^)]*)\)/g), ([step, kind, list]) => {
    if (!(kind in maps)) throw new Error(`The SVG transform "${step}" isn't supported`);
    return maps[kind](...numbers(list));
  });
  return chain(outer, ...steps);
}

function numbers(list: string): number[] {
  return (list.match(/-?[\d.]+(?:e-?\d+)?/gi) ?? []).map(Number);
}
