import type { Stage } from '../stage';
import { Bodies } from './bodies';
import { Closing } from './closing';
import { Things } from './things';

// What is painted flows from what was painted just before: bodies into their next posture, things to where they are next,
// bubbles back to whoever had them. Only the picture knows of it; the story on the stage has long gone on.

export class Flow {
  readonly bodies: Bodies;
  readonly things: Things;
  readonly closing: Closing;

  constructor(stage: Stage) {
    this.bodies = new Bodies(stage);
    this.things = new Things(stage);
    this.closing = new Closing(stage);
  }

  /** A new picture begins. */
  begin(): void {
    for (const kind of [this.bodies, this.things, this.closing]) kind.begin();
  }
}
