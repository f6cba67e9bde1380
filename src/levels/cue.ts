import { type Direction, run } from '../controller/directions';
import type { Game } from '../game';
import type { FrameScript } from '../stage/symbol';

/** What follows when an animation reaches a frame, for its `scripts`. */
export const cue =
  (...directions: Direction[]): FrameScript<Game> =>
  (_, game) =>
    run(game, directions);
