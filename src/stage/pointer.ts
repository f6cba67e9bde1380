import { Clip } from './clip';
import type { Point } from './matrix';
import type { Node } from './node';
import type { Stage } from './stage';
import { findPressed } from './touch';

/** The event for listeners of 'press' and 'click' and, with the stage's root as target, of 'move' and 'leave'. */
export interface PointerEvent {
  target: Node;
  /** On the stage. */
  point: Point;
}

/** The finger or mouse that plays. Points are in stage units. */
export class Pointer {
  private point: Point | undefined;
  private down: Node | undefined;
  private over: Node | undefined;
  private lastButton: Clip | undefined;

  constructor(private readonly stage: Stage) {}

  /** Whether it is over a button. */
  get overButton(): boolean {
    return this.over instanceof Clip && this.over.inviting && this.over.present;
  }

  press(x: number, y: number): void {
    this.point = { x, y };
    this.down = findPressed(this.stage, this.point);
    this.hover(this.down);
    this.tell('press', this.down);
  }

  move(x: number, y: number): void {
    this.point = { x, y };
    this.tell('move', this.stage.root);
    this.hover(findPressed(this.stage, this.point));
  }

  /** A press that ends on the node on which it began is a click. */
  release(x = this.point?.x ?? 0, y = this.point?.y ?? 0): void {
    this.point = { x, y };
    const target = findPressed(this.stage, this.point);
    const { down } = this;
    this.down = undefined;
    this.hover(target);
    if (target === down) this.tell('click', target);
  }

  /** The pointer left the stage, or the finger was lifted. */
  leave(): void {
    this.down = undefined;
    this.hover(undefined);
    this.tell('leave', this.stage.root);
  }

  /** Shows a button's frame 1 under the pointer, and 2 while it is pressed. If the pointer is dragged off it, it stays on 1. */
  private hover(target: Node | undefined): void {
    this.over = target;
    const over = target instanceof Clip && target.buttonArea ? target : undefined;
    const held = this.down instanceof Clip && this.down.buttonArea ? this.down : undefined;
    for (const button of new Set([this.lastButton, held, over])) {
      button?.gotoAndStop(Number(button === over) + Number(button === held));
    }
    this.lastButton = over ?? held;
  }

  private tell(type: 'press' | 'click' | 'move' | 'leave', target: Node | undefined): void {
    if (!target || !this.point) return;
    const event: PointerEvent = { target, point: this.point };
    for (let node: Node | undefined = target; node; node = node.parent) {
      if (node instanceof Clip) node.emit(type, event);
    }
  }
}
