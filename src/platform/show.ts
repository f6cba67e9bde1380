import { paint } from '../stage/paint';
import { Pointer } from '../stage/pointer';
import type { Stage } from '../stage/stage';
import type { BrowserPage } from './page';

/** Browsers call for a frame a little early or late. */
const SLACK = 4;
/** Ticks that a slow device may make up for at once, so that the story keeps up with its sounds. */
const BEHIND = 2;

/** A finger that has lain still for this long only holds the phone. */
const HOLD_MS = 500;
/** A finger that lies still trembles by this much. */
const TREMBLE_PX = 10;

/** Tells which events count: one finger plays until it lifts. One that lies still only holds the phone, and the next one plays. */
export function oneFinger(): (event: PointerEvent) => boolean {
  /** Where the playing finger lies, and since when. */
  let finger = { id: 0, x: 0, y: 0, since: Number.NEGATIVE_INFINITY };
  return ({ pointerType, type, pointerId: id, x, y, timeStamp: since }) => {
    if (pointerType !== 'touch') return true;
    const begins = type === 'pointerdown' && since - finger.since > HOLD_MS;
    if (!begins && id !== finger.id) return false;
    if (begins || Math.hypot(x - finger.x, y - finger.y) > TREMBLE_PX) finger = { id, x, y, since };
    if (type === 'pointerup' || type === 'pointercancel') finger.since = Number.NEGATIVE_INFINITY;
    return true;
  };
}

/** Plays a stage on the page, and hands it the one finger or mouse that plays. */
export function show(stage: Stage, page: BrowserPage): void {
  const { canvas } = page;
  const surface = canvas.getContext('2d')!;
  const pointer = new Pointer(stage);
  const pause = 1000 / stage.ticksPerSecond;
  let next = 0;

  requestAnimationFrame(function frame(now) {
    requestAnimationFrame(frame);
    // A screen whose pictures aren't there yet waits for them behind the one before.
    if (now < next - SLACK || !page.pictures.complete) return;
    // What a hidden tab missed is not made up for.
    next = Math.max(next, now - BEHIND * pause);
    for (; next <= now + SLACK; next += pause) stage.tick();
    if (page.pictures.complete) paint(stage, surface, page.scale.x, page.scale.y);
    page.overButton = pointer.overButton;
  });

  const point = (event: PointerEvent): [x: number, y: number] => {
    const { width, height } = canvas.getBoundingClientRect();
    return [(event.offsetX / width) * stage.width, (event.offsetY / height) * stage.height];
  };
  const counts = oneFinger();
  /** The buttons of the mouse that are down, as browsers add them up. */
  let held = 0;
  const listen = (
    type: `pointer${'down' | 'move' | 'up' | 'cancel' | 'leave'}`,
    answer: (event: PointerEvent) => void,
  ) =>
    canvas.addEventListener(type, (event) => {
      if (!counts(event)) return;
      answer(event);
      held = event.buttons;
    });
  listen('pointerdown', (event) => pointer.press(...point(event)));
  listen('pointermove', (event) => {
    const { buttons } = event;
    // A small hand rests on one button of a mouse and presses another. Browsers tell of that as of a move.
    if (held && buttons > held) pointer.press(...point(event));
    else if (buttons && buttons < held) pointer.release(...point(event));
    else pointer.move(...point(event));
  });
  listen('pointerup', (event) => {
    pointer.release(...point(event));
    if (event.pointerType !== 'mouse') pointer.leave();
  });
  listen('pointercancel', () => pointer.leave());
  listen('pointerleave', () => pointer.leave());
}
