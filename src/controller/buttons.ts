import type { Game } from '../game';
import { isLink } from '../shell/link-row';
import { Clip } from '../stage/clip';
import { ease } from '../stage/motion';
import type { PointerEvent } from '../stage/pointer';

/** Sets what happens on a press or click on each of a screen's buttons, and elsewhere on it. */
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

/** Makes the maker's link row answer clicks. All screens and levels have it. */
export function followLinks(game: Game, screen: Clip): void {
  screen.on('click', ({ target }: PointerEvent) => {
    if (isLink(target)) game.allBtnLinks(target.instance);
  });
}

/**
 * Makes a button click, bounce, and then act. Until then all other buttons are ignored.
 * Returns false if this one was ignored.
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
