import { expect, test } from 'vitest';
import { lib } from '../src/library';
import { surface } from '../tools/canvas';
import '../src/symbols';

test.each(['Tutorial', 'InstructionScreen'])(
  'the words of %s fill their column, with even gaps between them',
  (name) => {
    const screen = lib[name];
    const { children = {} } = typeof screen === 'function' ? screen() : screen;
    const pen = surface(1, 1);
    const paragraphs = Object.values(children).flatMap(({ text }) => (text && text.lines.length > 1 ? text : []));
    expect(paragraphs.length).toBeGreaterThan(0);
    for (const { font, lines } of paragraphs) {
      pen.font = font;
      const wide = lines[0].justify ?? 0;
      for (const { text, justify } of lines) {
        const slack = wide - pen.measureText(text).width;
        expect(slack, text).toBeGreaterThan(0);
        if (justify) expect(slack / (text.split(' ').length - 1), text).toBeLessThan(14);
      }
    }
  },
);
