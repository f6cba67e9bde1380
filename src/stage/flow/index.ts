import type { Stage } from '../stage';
import { Bodies } from './bodies';
import { Bubbles } from './bubbles';
import { Things } from './things';

// The story jumps: a hand is down, then up; a cup stands on the table, then it is in that hand. The picture flows.
// Whatever is painted is compared with how it was painted just before. What differs is its way, and fades within
// a few ticks: bodies into their next posture, things to where they are next, bubbles back to whoever had them.
// Only the picture knows of it; the story on the stage has long gone on.

export class Flow {
  readonly bodies: Bodies;
  readonly things: Things;
  readonly bubbles: Bubbles;

  constructor(stage: Stage) {
    this.bodies = new Bodies(stage);
    this.things = new Things(stage);
    this.bubbles = new Bubbles(stage);
  }

  /** A new picture begins. */
  begin(): void {
    for (const kind of [this.bodies, this.things, this.bubbles]) kind.begin();
  }
}
