import { paint } from '../stage/paint';
import { Pointer } from '../stage/pointer';
import type { Stage } from '../stage/stage';
import type { BrowserPage } from './page';

/** Animation frames may come this much early or late. */
const JITTER_MS = 4;
/** The number of late ticks that run at once on a slow device, so that the story keeps up with its sounds. */
const MAX_LATE_TICKS = 2;

/** A finger that has been still for this long only holds the phone. */
const HOLD_MS = 500;
/** Smaller moves count as still. */
const TREMBLE_PX = 10;

/** Returns a filter for events. One finger plays until it lifts, or until it is still and another one touches the stage. */
export function oneFinger(): (event: PointerEvent) => boolean {
  /** The finger that plays, its place, and the time since when it has been there. */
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

/** Plays a stage on the page, and passes it the events of the finger or mouse that plays. */
export function playStage(stage: Stage, page: BrowserPage): void {
  const { canvas } = page;
  const surface = canvas.getContext('2d')!;
  const pointer = new Pointer(stage);
  const pause = 1000 / stage.ticksPerSecond;
  let next = 0;

  requestAnimationFrame(function frame(now) {
    requestAnimationFrame(frame);
    // Until a new screen's pictures are decoded, the last one stays visible.
    if (now < next - JITTER_MS || !page.pictures.complete) return;
    // The ticks that a hidden tab missed are dropped.
    next = Math.max(next, now - MAX_LATE_TICKS * pause);
    for (; next <= now + JITTER_MS; next += pause) stage.tick();
    if (page.pictures.complete) paint(stage, surface, page.scale.x, page.scale.y);
    page.overButton = pointer.overButton;
  });

  const point = (event: PointerEvent): [x: number, y: number] => {
    const { width, height } = canvas.getBoundingClientRect();
    return [(event.offsetX / width) * stage.width, (event.offsetY / height) * stage.height];
  };
  const counts = oneFinger();
  /** The mouse buttons that are down, as the bits of `buttons`. */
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
    // If one mouse button is held, browsers report a press of another one as a move.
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
