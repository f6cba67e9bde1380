/**
 * For how many frames each word with a sound of its own is heard: the speaker's lips move that long. `npm run check` in
 * sound/ compares the sounds with this list.
 */
export const WORD_FRAMES: Record<string, number> = {
  OkSound: 13,
  ByeSound: 25,
  ThanksSound: 30,
  YesSound: 42,
  SayHorse: 20,
  SaySpider: 27,
  SayLavender: 42,
  SaySunflower: 39,
  GrannyThanks: 35,
  GirlThanks: 34,
  GirlSorry: 25,
};
