import { type Game, LevelState } from '../game';
import type { PointerEvent } from '../stage/pointer';
import { actor, run } from './directions';
import { levels } from './level';
import { stopAllSounds } from './music';
import { openScreen } from './screens/screen';
import { update } from './update';
import { onMouseDown } from './wishes';

/** Sets the state with which each level begins. */
export const resetGame = (game: Game): void => void Object.assign(game, new LevelState());

/** Starts the current level. Its tune plays already. */
export function startGame(game: Game): void {
  const rules = levels[game.currentLevel];
  if (!rules) throw new Error(`There is no level ${game.currentLevel}`);
  stopAllSounds(game);
  // A level without an `end` leads straight into the next one.
  const next = rules.end ? ['Levelup', 'Peekaboo'] : [levels[game.currentLevel + 1].scene];
  const scene = openScreen(game, rules.scene, ...next);
  game.getTuneReady();
  const [orders = [], laterOrders = []] = rules.orders?.lists ?? [];
  resetGame(game);
  Object.assign(game, {
    currentStep: scene,
    rules,
    levelupDone: false,
    Paused: false,
    canShow: true,
    orderArray: [...orders],
    orderArray1: [...laterOrders],
  } satisfies Partial<Game>);

  run(game, rules.setUp);
  for (const absent of rules.without ?? []) actor(game, absent).gotoAndStop('blank');
  scene.on('press', ({ point }: PointerEvent) => onMouseDown(game, point));
  scene.on('tick', () => update(game));
}
