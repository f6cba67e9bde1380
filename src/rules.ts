import type { Game } from './game';

// The types in which a level's rules are written.

/** One step of the story. Rules and animations list them in order. */
export type Direction = (game: Game) => void;

/** A bubble's place, and the side of its tail, which points to the character. */
export interface BubblePlace {
  at: readonly [x: number, y: number];
  tail: 'left' | 'right';
}

/** A wish that a bubble shows, and how the player fulfils it. Clips are given by their instance names. */
export type Wish = TapWish | CarryWish | StrokeWish;

interface AnyWish {
  /** The label of its picture in the bubble. */
  wish: string;
  /** Pemby has a bubble of her own, all others share one. */
  of: 'pemby' | 'granny' | 'grandpa' | 'waiter' | 'seller' | 'girl';
  /** The bubble's place. By default the same as for the character's previous wish in the list. */
  bubble?: BubblePlace;
  /** The clip that shows it in place of a bubble. */
  sign?: string;
  /** The guide hand's name for the point that it taps; without one no hand shows, unless another wish needs it. */
  hand?: string;
  /** What happens when it is fulfilled. The bubble has closed by then. */
  follows: Direction[];
}

/** A wish that a press fulfils. */
interface TapWish extends AnyWish {
  tap: string | string[];
}

/** A wish for something to be taken and put elsewhere. It follows the pointer in between. */
export interface CarryWish extends AnyWish {
  take: string | string[];
  /** The copy that follows the pointer. */
  carry: string;
  /** The prop that shows it: it moves to its next frame, where the thing is gone. */
  from?: string;
  /** For characters: the station that they leave. Their bubble closes then. */
  leaves?: string;
  /** What else happens when it is taken. */
  taken?: Direction[];
  /** The clips on which it can be put down. */
  to: string | string[];
  /** The guide hand's name for the place to put it down; without one the hand goes away. */
  handTo?: string;
}

/** A wish for comfort: the pointer strokes or pats a face. */
interface StrokeWish extends AnyWish {
  stroke: string;
}

/** One level's rules. */
export interface Level {
  scene: string;
  /** What happens before the first tick. */
  setUp?: Direction[];
  /** Stations and props that begin on 'blank'. */
  without?: string[];
  /** What begins the story, and after how many ticks. */
  opening: { ticks: number; follows: Direction[] };
  /** In the order of the story. */
  wishes: Wish[];
  /** Wishes that come in random order, after the direction `ordersBegin`. */
  orders?: Orders;
  moods?: Moods;
  /** The level ends soon after this clip shows this label. A level without an `end` leads straight into the next. */
  end?: [clip: string, label: string];
  /** Two functions that animations call by name. */
  afterDrink?: (game: Game) => void;
  giveOrder?: (game: Game) => void;
}

interface Orders {
  /** The wishes, drawn one by one; the second list once the first is empty. */
  lists: [string[], string[]?];
  /** Their bubbles open without delay. */
  atOnce?: true;
  /** What happens after each order. */
  met?: Direction[];
  /** What happens after the last one. */
  follows: Direction[];
}

/** How Pemby's moods differ in a level. */
interface Moods {
  /** Labels that count as the mood 'watch'. */
  looks?: string[];
  /** The same, but without a wish she stays in them. */
  stares?: string[];
  /** Moods in which she stays while she has no wish. */
  stays?: string[];
  /** How the other characters react when she gets tense or cries, and when that is over. */
  concern?: Direction[];
  relief?: Direction[];
}
