/*
 * Checks texts without playing a game: whether the lines of justified paragraphs fit their column,
 * and how a caption grows. The first test reads the definitions in `lib` and measures the words
 * with a canvas. The second registers a symbol of its own around a caption and compares two of its
 * frames on stages from `showAlone`.
 */
import { expect, test } from 'vitest';
import { lib, symbol } from '../src/library';
import { makeCaption } from '../src/library/caption';
import type { Clip } from '../src/stage/clip';
import { apply } from '../src/stage/matrix';
import { showAlone } from '../tools/alone';
import { surface } from '../tools/canvas';
import '../src/symbols';

test.each(['Tutorial', 'InstructionScreen'])(
  'the words of %s fill their column, with even gaps between them',
  (name) => {
    const screen = lib[name];
    // An entry of `lib` is either a definition or a function that makes one, and may have no
    // children.
    const { children = {} } = typeof screen === 'function' ? screen() : screen;
    const pen = surface(1, 1);
    const paragraphs = Object.values(children).flatMap(({ text }) => (text && text.lines.length > 1 ? text : []));
    expect(paragraphs.length).toBeGreaterThan(0);
    for (const { font, lines } of paragraphs) {
      pen.font = font;
      // The first line sets the column's width for the whole paragraph; lines without `justify`
      // still have to fit into it.
      const wide = lines[0].justify ?? 0;
      for (const { text, justify } of lines) {
        const slack = wide - pen.measureText(text).width;
        expect(slack, text).toBeGreaterThan(0);
        // The slack is shared by the gaps between words: 50 units left over in a line of six words
        // make 50 / 5 = 10 for each gap.
        if (justify) expect(slack / (text.split(' ').length - 1), text).toBeLessThan(14);
      }
    }
  },
);

test("a caption grows out of its tail's end into its place", () => {
  const line = makeCaption({ words: 'text131', at: [300, 200], turn: 20, tail: 'right', from: 0, full: 9, to: 9 });
  symbol('speaker', { children: { line } });
  const [small, large] = [4, 9].map((frame) => {
    const stage = showAlone('speaker', frame);
    const box = (stage.root.shown[0] as Clip).find('line').worldMatrix();
    const [middle, tip] = [{ x: 0, y: 0 }, line.closesTo!].map(({ x, y }) => apply(box, x, y));
    // The length of the matrix's first axis is the scale, whatever the turn, so the caption's 20
    // degrees don't disturb it.
    return { middle, tip, size: Math.hypot(box[0], box[1]) };
  });
  expect([large.middle.x, large.middle.y, large.size]).toEqual([300, 200, 1].map((is) => expect.closeTo(is)));
  expect(large.tip.x).toBeGreaterThan(330);
  // The tail's end must stay in place while the rest of the caption grows away from it.
  expect(small.tip).toEqual({ x: expect.closeTo(large.tip.x), y: expect.closeTo(large.tip.y) });
  expect(small.size).toBeLessThan(0.6);
});
