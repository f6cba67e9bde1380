import { Easing, Group, Tween } from '@tweenjs/tween.js';

export const ease = {
  linear: Easing.Linear.None,
  inOut: Easing.Quadratic.InOut,
  /** Goes a little too far and comes back. */
  backOut: Easing.Back.Out,
  /** Moves back a little first. */
  backIn: Easing.Back.In,
  sineOut: Easing.Sinusoidal.Out,
};

type Target<T> = { [Value in keyof T as T[Value] extends number ? Value : never]?: number };

/** Tweens and timers in milliseconds, advanced by the stage's ticks. */
export class Motion {
  private now = 0;
  private readonly moves = new Group();
  private timers: { at: number; act: () => void }[] = [];

  /** `guard` runs the callbacks, so that an error in one doesn't stop the others. */
  constructor(private readonly guard: (act: () => void) => void) {}

  /** Tweens values of `target`. If two tweens change the same value, the later one wins. */
  move<T extends object>(target: T, to: Target<T>, ms: number, easing = ease.linear, then?: () => void): void {
    const move = new Tween(target, this.moves).to(to as never, ms).easing(easing);
    if (then) move.onComplete(() => this.guard(then));
    move.start(this.now);
  }

  after(ms: number, act: () => void): void {
    this.timers.push({ at: this.now + ms, act });
  }

  /** Advances to a time in milliseconds since the stage began. */
  advanceTo(now: number): void {
    // Rounding errors mustn't delay what is due.
    const nearly = now + 1e-6;
    this.now = now;
    // Removes finished tweens: they would keep in memory the screens that they moved.
    this.moves.update(nearly, false);
    const due = this.timers.filter(({ at }) => at <= nearly).sort((a, b) => a.at - b.at);
    this.timers = this.timers.filter(({ at }) => at > nearly);
    for (const { act } of due) this.guard(act);
  }
}
