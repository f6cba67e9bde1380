import type { Game } from '../game';
import { isLink } from '../shell/link-row';
import { Clip } from '../stage/clip';
import { ease } from '../stage/motion';
import type { PointerEvent } from '../stage/pointer';

/** What happens on a press or click on each of a screen's buttons, and anywhere else. */
export function answer(
  screen: Clip,
  event: 'press' | 'click',
  buttons: Record<string, (button: Clip) => void>,
  elsewhere = () => {},
): void {
  const named = new Map(Object.entries(buttons).map(([name, act]) => [screen.find(name), act]));
  for (const button of named.keys()) Object.assign(button, { pressableInside: false, inviting: true });
  screen.on(event, ({ target }: PointerEvent) => {
    const act = target instanceof Clip && named.get(target);
    if (act) act(target);
    else if (!isLink(target)) elsewhere();
  });
}

/** The maker's link row, which every screen and level carries. */
export function followLinks(game: Game, screen: Clip): void {
  screen.on('click', ({ target }: PointerEvent) => {
    if (isLink(target)) game.allBtnLinks(target.instance);
  });
}

/**
 * A button clicks, bounces, and then acts. Until it has acted no other button is accepted.
 * Says whether this one was.
 */
export function bounce(game: Game, button: Clip, act: () => void): boolean {
  if (game.pressedButton) return false;
  game.pressedButton = button;
  game.playSound('ClickSound');
  const { motion } = game.stage;
  motion.move(button, { scaleX: 0.9, scaleY: 0.9 }, 100, ease.linear, () =>
    motion.move(button, { scaleX: 1, scaleY: 1 }, 100, ease.backOut, () => {
      game.pressedButton = null;
      act();
    }),
  );
  return true;
}
