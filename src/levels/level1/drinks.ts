import { actor } from '../../controller/directions';
import type { Game } from '../../game';

/** Whoever has drunk up puts down an empty glass. After the second one they talk about the way home. */
export function afterDrink(game: Game): void {
  const { pembyDrink, grannyDrink } = game;
  if (pembyDrink) actor(game, 'ojuice').gotoAndStop(2);
  if (grannyDrink) actor(game, 'pjuice').gotoAndStop(2);
  if (pembyDrink && grannyDrink) {
    actor(game, 'granny').gotoAndStop('gohome');
    actor(game, 'pemby1').gotoAndStop('lookatgranny');
  } else actor(game, pembyDrink ? 'pemby1' : 'granny').gotoAndStop('normal');
}
