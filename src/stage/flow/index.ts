import type { Stage } from '../stage';
import { Bodies } from './bodies';
import { Bubbles } from './bubbles';
import { Things } from './things';

// The story jumps: a hand is down, then up; a cup stands on the table, then it is in that hand. The picture flows:
// each node is compared with how the last picture showed it. The difference, called its way, fades within a few ticks.
// So bodies blend into their next posture, things glide to their next place, and bubbles shrink back to their owners.
// Only the picture is delayed, never the story on the stage.

export class Flow {
  readonly bodies: Bodies;
  readonly things: Things;
  readonly bubbles: Bubbles;

  constructor(stage: Stage) {
    this.bodies = new Bodies(stage);
    this.things = new Things(stage);
    this.bubbles = new Bubbles(stage);
  }

  /** Begins a new picture. */
  begin(): void {
    for (const kind of [this.bodies, this.things, this.bubbles]) kind.begin();
  }
}
