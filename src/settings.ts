/** Services outside the game. Those without an address are never called. Addresses end in '/'. */
export const settings = {
  /** The maker's web server, which says which links may show on a site, and has their pictures. */
  maker: '',
  /** Other hosts whose pictures may show among the links, as in 'pictures.example'. */
  pictureHosts: [] as string[],
  /** The address of the game's site, for when the page around the game hides its own. */
  portal: '',
  /** Sites that count as another one, as in { 'games.example': 'www.games.example' }. */
  aliases: {} as Record<string, string>,
  /** A service that tells the player's city and country. */
  geolocation: '',
  /** A service that counts one view each time the game starts. */
  pageViews: { address: '', property: '', site: '' },
  /** The publisher's ad unit IDs for phones. */
  adUnits: { banner: '', interstitial: '', rewardvideo: '' },
};

export type Settings = typeof settings;
