import type { Game } from './game';

// The words that a level's rules are written in.

/** One thing that happens on the stage when a wish is fulfilled. A level's rules list them in order. */
export type Direction = (game: Game) => void;

/** Where a bubble opens, and where its tail points, to whoever has the wish. */
export interface BubblePlace {
  at: readonly [x: number, y: number];
  tail: 'left' | 'right';
}

/** A wish that a bubble shows, and how the child fulfils it. Clips are called by their instance names in the scene. */
export type Wish = TapWish | CarryWish | StrokeWish;

interface AnyWish {
  /** Its picture's label in the bubble. */
  wish: string;
  /** Pemby wishes in a bubble of her own, all others share one. */
  of: 'pemby' | 'granny' | 'grandpa' | 'waiter' | 'girl';
  /** Where its bubble opens, if not where the list last has one for the same person. */
  bubble?: BubblePlace;
  /** The clip that shows it in place of a bubble. */
  sign?: string;
  /** What the guide hand points at, by its name there; without one it doesn't move. */
  hand?: string;
  /** What follows once it is fulfilled. The bubble has closed by then. */
  follows: Direction[];
}

/** A press answers it. */
interface TapWish extends AnyWish {
  tap: string | string[];
}

/** Something is taken, follows the pointer, and is put where it's wanted. */
export interface CarryWish extends AnyWish {
  take: string | string[];
  /** The copy that follows the pointer. */
  carry: string;
  /** The prop that it's taken from: it goes one frame on, to the one without it. */
  from?: string;
  /** For people: the station that they leave. Their bubble closes as they go. */
  leaves?: string;
  /** What else changes when it's taken. */
  taken?: Direction[];
  /** Where it's wanted. */
  to: string | string[];
  /** The guide hand's name for that; without one the hand goes away. */
  handTo?: string;
}

/** The pointer strokes it. */
interface StrokeWish extends AnyWish {
  stroke: string;
}

/** One level's rules. */
export interface Level {
  scene: string;
  /** Before the first tick. */
  setUp?: Direction[];
  /** Stations and props that aren't there yet. */
  without?: string[];
  /** What begins the story, so many ticks after the level. */
  opening: { ticks: number; follows: Direction[] };
  /** In the order of the story. */
  wishes: Wish[];
  /** Wishes that come in random order, once the story says `ordersBegin`. */
  orders?: Orders;
  moods?: Moods;
  /** The clip and its label that end the level. */
  end?: [clip: string, label: string];
  /** Two steps of the story that frame scripts call by name. */
  afterDrink?: (game: Game) => void;
  giveOrder?: (game: Game) => void;
}

interface Orders {
  /** The wishes, drawn one by one; the second list once the first is empty. */
  lists: [string[], string[]?];
  /** Their bubbles open without delay. */
  atOnce?: true;
  /** After each one that is met. */
  met?: Direction[];
  /** After the last. */
  follows: Direction[];
}

/** How Pemby's moods differ in this level. */
interface Moods {
  /** Labels under which she looks at something, as good as watching. */
  looks?: string[];
  /** The same, but she doesn't stop by herself. */
  stares?: string[];
  /** Moods that she stays in while she has no wish. */
  stays?: string[];
  /** How those around her look as she grows tense or cries, and once she is happy again. */
  concern?: Direction[];
  relief?: Direction[];
}
