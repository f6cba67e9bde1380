import { timelineOf } from './index';

/**
 * Finds these symbols and all symbols and pictures inside them: `reach('Step2')` for level 2, or
 * `reach({ of: 'Tutorial', frame: 1 })` for one frame of a symbol. Frames that a parent never shows don't count.
 * A generator, so that the caller can pause in between.
 */
export function* reach(...symbols: (string | { of: string; frame: number })[]): Generator<string> {
  const met = new Map<string, Set<number | 'all'>>();
  const open: [name: string, frame: number | 'all'][] = [];
  const meet = (name: string, frame: number | 'all') => {
    const frames = met.get(name) ?? new Set();
    if (frames.has('all') || frames.has(frame)) return;
    met.set(name, frames.add(frame));
    open.push([name, frame]);
  };

  for (const symbol of symbols) typeof symbol === 'string' ? meet(symbol, 'all') : meet(symbol.of, symbol.frame);
  const told = new Set<string>();
  for (const [name, seen] of open) {
    if (!told.has(name)) yield name;
    told.add(name);
    const { shown = [], children = [] } = timelineOf(name) ?? {};
    for (const frame of seen === 'all' ? shown.keys() : [seen]) {
      for (const index of shown[frame]) {
        const { child, holds } = children[index];
        if (!child.of) continue;
        const hold = holds?.[frame];
        const total = timelineOf(child.of)?.total ?? 1;
        meet(child.of, hold ? (hold.once ? Math.min(hold.frame, total - 1) : hold.frame % total) : 'all');
      }
    }
  }
}
