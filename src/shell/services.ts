import type { Game } from '../game';
import type { Settings } from '../settings';

/** The page that shows the game. */
interface Whereabouts {
  address: string;
  referrer: string;
  /** The game is embedded in another page, which is the referrer. */
  framed: boolean;
}

type Reply = Record<string, unknown>;

/** Requests JSON. After a failure it returns undefined, and the game keeps its defaults. */
async function ask(address: string, form?: Record<string, string>): Promise<Reply | undefined> {
  try {
    const reply = await fetch(address, form && { method: 'POST', body: new URLSearchParams(form) });
    return reply.status === 200 ? Object(await reply.json()) : undefined;
  } catch {
    return undefined;
  }
}

/** Asks the maker whether links may show on the site that hosts the game, and with which pictures. */
export async function checkLinkStatus(game: Game, settings: Settings, where: Whereabouts): Promise<void> {
  if (!settings.maker) return;
  const domain = new URLSearchParams({ domain_name: hostingDomain(where, settings) });
  const links = await ask(`${settings.maker}check_access/check_link.php?${domain}`);
  if (!links) return;

  /** Chooses the site's icon, or its store's, or the Play store's if that store is switched off. */
  const icon = (site: string, store: string, before: string): unknown => {
    if (links[site] === 'true') return links[site === 'fb_Link' ? 'facebook_icon_link' : 'youtube_icon_link'];
    if (links[`${store}_logo`] === 'true') return links[`${store}_icon_link`];
    if (links[`${store}_logo`] === 'false' && links.playstore_logo === 'true') return links.playstore_icon_link;
    return before;
  };
  game.btn1Img = allowed(icon('fb_Link', 'ios', game.btn1Img), settings);
  game.btn2Img = allowed(icon('youtube_Link', 'amazon', game.btn2Img), settings);

  const adText = await ask(`${settings.maker}check_access/check_adstext.php`, { url: String(links.web_url ?? '') });
  const adcode = String(adText?.adcode);
  if (adcode === '0' || adcode === '1') game.showLink = adcode === '0';
}

/** Accepts a picture's address only with HTTPS and from hosts in the settings. */
function allowed(address: unknown, { maker, pictureHosts }: Settings): string {
  const picture = String(address);
  try {
    const { protocol, host } = new URL(picture);
    return protocol === 'https:' && [new URL(maker).host, ...pictureHosts].includes(host) ? picture : '';
  } catch {
    return '';
  }
}

/** Finds the site that the game belongs to. */
export function hostingDomain({ address, referrer, framed }: Whereabouts, { portal, aliases }: Settings): string {
  const page = (framed ? referrer : address) || portal;
  // As in 'https://cdn.example/?ref=https:site.example'.
  if (page.includes('cdn')) return (getQueryString('ref', page) ?? '').slice(6);
  const domain = page.replace('http://', '').replace('https://', '').split(/[/?#]/)[0];
  return aliases[domain] ?? domain;
}

/** Reads a field of an address's query, without decoding it. */
export const getQueryString = (field: string, url: string): string | undefined =>
  new RegExp(`[?&]${field}=([^&#]*)`, 'i').exec(url)?.[1];

/** The player's location and device. It stays in memory: nothing sends it. */
export const userInfo = { ip: '', city: '', country: '', timeZone: '', agent: '', networkType: '', os: '' };

export async function setUserInfo(game: Game, { geolocation }: Settings): Promise<void> {
  const place = geolocation && (await ask(`${geolocation}json/`));
  if (!place) return;
  const { ip, city, country_name, time_zone } = place as Record<string, string>;
  const { effectiveType: networkType } = (navigator as { connection?: { effectiveType: string } }).connection ?? {};
  const { appVersion: agent } = navigator;
  Object.assign(userInfo, {
    ip,
    city,
    country: country_name,
    timeZone: time_zone,
    agent,
    networkType,
    os: game.detectDevice,
  });
}

/** Counts one view of the page. */
export function countPageView({ pageViews: { address, property, site } }: Settings, page: string): void {
  if (address) navigator.sendBeacon(`${address}?${new URLSearchParams({ property, site, page })}`);
}
