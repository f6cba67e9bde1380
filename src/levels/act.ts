import { type Direction, run, silence, sound } from '../controller/directions';
import type { Counter, Game } from '../game';
import { type Definition, symbol } from '../library';
import type { Line } from '../library/caption';
import type { FrameScript } from '../stage/clip';
import { framesOf } from '../stage/timeline';

/** What an animation does for the story, apart from how it looks. */
export interface Act {
  /** What happens on which frame. */
  cues?: Record<number, Direction[]>;
  /** A stretch that is played several times before the animation goes on. */
  passes?: Passes;
  /**
   * What comes next. The animation stops on its last frame for it. Whoever is sent elsewhere before that never gets there:
   * what the story can't do without belongs to whatever sends them.
   */
  follows?: Direction[];
}

interface Passes {
  /** Where they are counted. */
  count: Counter;
  times: number;
  /** So many people count there at the same time, each as often as the others. */
  together?: number;
  /** Its first and last frame; the whole animation, if not given. */
  from?: number;
  to?: number;
  /** What happens as the last pass ends. */
  ends?: Direction[];
}

/**
 * How somebody's animations are told: as a pose with its part of the story.
 * `chatter` is heard for so many ticks while they say a line that has no sound of its own.
 */
export const acting =
  <Pose>(pose: (given: Pose) => Definition, chatter?: (ticks: number) => Direction) =>
  (name: string, { cues, passes, follows, ...given }: Act & Pose): string =>
    symbol(name, () => {
      const definition = pose(given as unknown as Pose);
      const last = framesOf(definition) - 1;
      const { says } = given as { says?: Line };
      const act = withVoice({ cues, passes, follows }, last, says, chatter);
      return { ...definition, scripts: scripts(act, last, definition) };
    });

const before = (cues: Act['cues'] = {}, frame: number, direction: Direction): Act['cues'] => ({
  ...cues,
  [frame]: [direction, ...(cues[frame] ?? [])],
});

/** The same act with the sound of what is said in it. */
function withVoice(act: Act, last: number, says?: Line, chatter?: (ticks: number) => Direction): Act {
  if (says?.heard) return { ...act, cues: before(act.cues, says.full, sound(says.heard)) };
  if (!says || !chatter) return act;
  const { passes } = act;
  const over = Math.min(says.to + 1, last);
  const to = passes?.to ?? last;
  const earlierPasses = passes ? (passes.times - 1) * (to - (passes.from ?? 0)) : 0;
  const speaks = (end: number) => before(act.cues, says.full, chatter(end - says.full + earlierPasses));
  if (!passes || over > to) return { ...act, cues: before(speaks(over), over, silence('talkSND')) };
  // What is said several times over ends with its last pass.
  return { ...act, cues: speaks(to), passes: { ...passes, ends: [silence('talkSND'), ...(passes.ends ?? [])] } };
}

function scripts(
  { cues = {}, passes, follows }: Act,
  last: number,
  { scripts }: Definition,
): Record<number, FrameScript<Game>> {
  const all = { ...scripts };
  if (follows) {
    all[last] = (clip, game) => {
      clip.stop();
      run(game, follows);
    };
  }
  if (passes) {
    const { count, times, together = 1, from = 0, to = last, ends } = passes;
    const after = all[to];
    all[from] = (_, game) => void game[count]++;
    all[to] = (clip, game) => {
      if (game[count] >= times * together) {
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
