import { type Direction, run } from '../controller/directions';
import type { Counter, Game } from '../game';
import { type Definition, symbol } from '../library';
import type { FrameScript, SymbolDefinition } from '../stage/symbol';
import { framesOf } from '../stage/timeline';

/** What an animation does for the story, apart from how it looks. */
export interface Act {
  /** What happens on which frame. */
  cues?: Record<number, Direction[]>;
  /** A stretch that is played several times before the animation goes on. */
  passes?: Passes;
  /** What comes next. The animation stops on its last frame for it. */
  follows?: Direction[];
}

interface Passes {
  count: Counter;
  times: number;
  /** Its first frame or label, and its last frame; the whole animation, if not given. */
  from?: number | string;
  to?: number;
  /** What happens as the last pass ends. */
  ends?: Direction[];
}

/** How somebody's animations are told: as a pose with its part of the story. */
export const acting =
  <Pose>(pose: (given: Pose) => Definition) =>
  (name: string, { cues, passes, follows, ...given }: Act & Pose): void =>
    symbol(name, () => {
      const definition = pose(given as unknown as Pose);
      return { ...definition, scripts: scripts(definition, { cues, passes, follows }) };
    });

function scripts(definition: Definition, { cues = {}, passes, follows }: Act): Record<number, FrameScript<Game>> {
  const all: Record<number, FrameScript<Game>> = {};
  const last = framesOf(definition as SymbolDefinition) - 1;
  if (follows) {
    all[last] = (clip, game) => {
      clip.stop();
      run(game, follows);
    };
  }
  if (passes) {
    const { count, times, to = last, ends } = passes;
    const from = typeof passes.from === 'string' ? definition.labels![passes.from] : (passes.from ?? 0);
    const after = all[to];
    all[from] = (_, game) => void game[count]++;
    all[to] = (clip, game) => {
      if (game[count] >= times) {
        game[count] = 0;
        run(game, ends);
        after?.(clip, game);
      } else if (from > 0) clip.gotoAndPlay(from);
    };
  }
  // A cue comes first, and in every round.
  for (const [frame, directions] of Object.entries(cues)) {
    const then = all[Number(frame)];
    all[Number(frame)] = (clip, game) => {
      run(game, directions);
      then?.(clip, game);
    };
  }
  return all;
}
