import type { BubblePlace, Game } from '../game';
import type { Clip } from '../stage/clip';

const BUBBLES = {
  bubble: { wish: 'nextAction', waits: 'showBubbleH', count: 'bubbleCntH' },
  ohint: { wish: 'nextActionO', waits: 'showBubbleO', count: 'bubbleCntO' },
} as const;

type Bubble = keyof typeof BUBBLES;

/** Queues a wish: its bubble opens once it has been closed for a moment. A later wish takes the place of one that waits. */
export function request(game: Game, bubble: Bubble, label: string, place?: BubblePlace): void {
  const { wish, waits } = BUBBLES[bubble];
  game[wish] = label;
  game[waits] = true;
  if (place) put(game.currentStep!.find(bubble), place);
}

/** Each tick: a wish that waits comes closer to its bubble. The first one of a level takes a tick longer. */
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

export function open(game: Game, name: Bubble, label: string, place?: BubblePlace): void {
  const bubble = game.currentStep!.find(name);
  if (place) put(bubble, place);
  bubble.find('hint').gotoAndStop(label);
  bubble.gotoAndPlay(1);
}

/** Moves a bubble and turns its tail: as it is drawn, it points down to the left. */
function put(bubble: Clip, { at: [x, y] = [bubble.x, bubble.y], tail, ...place }: BubblePlace): void {
  Object.assign(bubble, { x, y, ...place });
  if (!tail) return;
  const [across, , , down] = bubble.localMatrix();
  if (across < 0 !== tail.endsWith('right')) bubble.scaleX *= -1;
  if (down < 0 !== tail.startsWith('up')) bubble.scaleY *= -1;
}
