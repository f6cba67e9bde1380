import { Easing, Group, Tween } from '@tweenjs/tween.js';

export const ease = {
  linear: Easing.Linear.None,
  inOut: Easing.Quadratic.InOut,
  /** Shoots a little past its end and comes back. */
  backOut: Easing.Back.Out,
  /** Draws back a little before it goes. */
  backIn: Easing.Back.In,
  sineOut: Easing.Sinusoidal.Out,
};

type Target<T> = { [Value in keyof T as T[Value] extends number ? Value : never]?: number };

/** What is timed in milliseconds, moves of buttons and panels and waits, carried on by the stage's ticks. */
export class Motion {
  private now = 0;
  private readonly moves = new Group();
  private timers: { at: number; act: () => void }[] = [];

  /** `guard` runs what follows a move or a wait, and keeps its errors from the others. */
  constructor(private readonly guard: (act: () => void) => void) {}

  /** Moves values of `target` to those given. Of two moves of one value the later begun wins. */
  move<T extends object>(target: T, to: Target<T>, ms: number, easing = ease.linear, then?: () => void): void {
    const move = new Tween(target, this.moves).to(to as never, ms).easing(easing);
    if (then) move.onComplete(() => this.guard(then));
    move.start(this.now);
  }

  after(ms: number, act: () => void): void {
    this.timers.push({ at: this.now + ms, act });
  }

  /** To a time in milliseconds since the stage began. */
  reach(now: number): void {
    const nearly = now + 1e-6;
    this.now = now;
    // Finished moves are let go, and with them the screens they moved.
    this.moves.update(nearly, false);
    const due = this.timers.filter(({ at }) => at <= nearly).sort((a, b) => a.at - b.at);
    this.timers = this.timers.filter(({ at }) => at > nearly);
    for (const { act } of due) this.guard(act);
  }
}
