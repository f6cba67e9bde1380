/** Services outside the game. What is empty is never asked, and the game keeps its defaults. Addresses end in '/'. */
export const settings = {
  /** The maker's web server: which links may show where, and the pictures that go with them. */
  maker: '',
  /** Other hosts whose pictures may show among the links, as in 'pictures.example'. */
  pictureHosts: [] as string[],
  /** Which site the game counts as part of when its page can't tell. */
  portal: '',
  /** A site that goes by another one's name, as in { 'games.example': 'www.games.example' }. */
  aliases: {} as Record<string, string>,
  /** Tells in which city and country the player is. */
  geolocation: '',
  /** Counts one view each time the game starts. */
  pageViews: { address: '', property: '', site: '' },
  /** The publisher's numbers for the phone's ads. */
  adUnits: { banner: '', interstitial: '', rewardvideo: '' },
};

export type Settings = typeof settings;
