import type { Game } from '../game';
import type { BubblePlace, Wish } from '../rules';
import type { Clip } from '../stage/clip';

const BUBBLES = {
  bubble: { wish: 'nextAction', waits: 'showBubbleH', count: 'bubbleCntH' },
  ohint: { wish: 'nextActionO', waits: 'showBubbleO', count: 'bubbleCntO' },
} as const;

type Bubble = keyof typeof BUBBLES;

/** Pemby has a bubble of her own, all others share one. */
export const bubbleOf = ({ of }: Pick<Wish, 'of'>): Bubble => (of === 'pemby' ? 'bubble' : 'ohint');

/** Requests a wish, in place of one that still waits. It shows a moment later, or after the bubble has closed. */
export function request(game: Game, bubble: Bubble, label: string): void {
  const { wish, waits } = BUBBLES[bubble];
  game[wish] = label;
  game[waits] = true;
}

/** Runs each tick: opens requested bubbles when their time has come, the first time in a level one tick later. */
export function openRequested(game: Game): void {
  for (const name of Object.keys(BUBBLES) as Bubble[]) {
    const { wish, waits, count } = BUBBLES[name];
    if (!game[waits] || game.currentStep!.find(name).currentFrame > 0) continue;
    if (game[count] === 10) {
      open(game, name, game[wish]);
      game[waits] = false;
      game[count] = 0;
    }
    game[count]++;
  }
}

export function open(game: Game, name: Bubble, label: string, place = placeOf(game, name, label)): void {
  const bubble = game.currentStep!.find(name);
  if (place) put(bubble, place);
  bubble.find('hint').gotoAndStop(label);
  bubble.gotoAndPlay(1);
}

/** Finds a wish's bubble place: its own, or that of the character's previous wish in the list. Thoughts have none. */
function placeOf(game: Game, name: Bubble, label: string): BubblePlace | undefined {
  const wishes = game.rules?.wishes ?? [];
  const asked = wishes.findIndex((wish) => wish.wish === label && bubbleOf(wish) === name);
  const theirs = wishes.slice(0, asked + 1).filter(({ of, bubble }) => bubble && of === wishes[asked].of);
  return theirs.pop()?.bubble;
}

/** Moves a bubble and mirrors it if necessary: in its drawing the tail points down to the left. */
function put(bubble: Clip, { at, tail }: BubblePlace): void {
  [bubble.x, bubble.y] = at;
  const mirrored = bubble.localMatrix()[0] < 0;
  if (mirrored !== (tail === 'right')) bubble.scaleX *= -1;
}
