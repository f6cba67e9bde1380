import { type Direction, run, silence, sound } from '../controller/directions';
import type { Counter, Game } from '../game';
import { type Definition, symbol } from '../library';
import type { Line } from '../library/caption';
import type { FrameScript } from '../stage/clip';
import { framesOf } from '../stage/timeline';
import { WORD_FRAMES } from './words';

/** An animation's part in the story. */
export interface Act {
  /** Directions by frame. */
  cues?: Record<number, Direction[]>;
  /** Frames that play several times before the animation continues. */
  passes?: Passes;
  /**
   * What happens on the last frame, where the animation stops. It doesn't happen if the character is sent to another
   * label before that. The directions that send the character away must then include what the story needs.
   */
  follows?: Direction[];
}

interface Passes {
  /** The counter of the passes. */
  count: Counter;
  times: number;
  /** How many characters use the counter at the same time. */
  together?: number;
  /** The first and last frame of a pass; the whole animation, if not given. */
  from?: number;
  to?: number;
  /** What happens at the end of the last pass. */
  ends?: Direction[];
}

/**
 * Returns a function that makes a character's animations: each is a pose with its part in the story.
 * `chatter` is the sound of lines that have none of their own. It gets their length in ticks.
 */
export const acting =
  <Pose>(pose: (given: Pose) => Definition, chatter?: (ticks: number) => Direction) =>
  (name: string, { cues, passes, follows, ...given }: Act & Pose): string =>
    symbol(name, () => {
      const { says: line } = given as { says?: Line };
      const says = line?.heard ? { ...line, heardFrames: WORD_FRAMES[line.heard] } : line;
      const definition = pose({ ...given, says } as unknown as Pose);
      const last = framesOf(definition) - 1;
      const act = withVoice({ cues, passes, follows }, last, says, chatter);
      return { ...definition, scripts: scripts(act, last, definition) };
    });

const prependCue = (cues: Act['cues'] = {}, frame: number, direction: Direction): Act['cues'] => ({
  ...cues,
  [frame]: [direction, ...(cues[frame] ?? [])],
});

/** Adds the sound of the spoken line to an act. */
function withVoice(act: Act, last: number, says?: Line, chatter?: (ticks: number) => Direction): Act {
  if (says?.heard) return { ...act, cues: prependCue(act.cues, says.full, sound(says.heard)) };
  if (!says || !chatter) return act;
  const { passes } = act;
  const over = Math.min(says.to + 1, last);
  const to = passes?.to ?? last;
  const earlierPasses = passes ? (passes.times - 1) * (to - (passes.from ?? 0)) : 0;
  const speaks = (end: number) => prependCue(act.cues, says.full, chatter(end - says.full + earlierPasses));
  if (!passes || over > to) return { ...act, cues: prependCue(speaks(over), over, silence('talkSND')) };
  // A line that is repeated ends with the last pass.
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
      } else if (from > 0 || to < last) clip.gotoAndPlay(from);
    };
  }
  // Cues run before everything else on their frame, and in each pass.
  for (const [frame, directions] of Object.entries(cues)) {
    const then = all[Number(frame)];
    all[Number(frame)] = (clip, game) => {
      run(game, directions);
      then?.(clip, game);
    };
  }
  return all;
}
