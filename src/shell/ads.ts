import type { Game, ShellOperations } from '../game';
import type { AdRequest, Ads, AdType, Platform } from '../platform';
import { settings } from '../settings';
import { playPeekaboo } from './peekaboo';

/** What reports nothing for so many milliseconds never came, or went without a word. */
const PATIENCE = { loaded: 10_000, shown: 10_000, presented: 180_000 };

const isAdType = (type: string): type is AdType => type === 'interstitial' || type === 'rewardvideo';

/**
 * Shows an ad when the game asks for one, and keeps the game silent meanwhile.
 * A rewarded video opens the lock between two levels as soon as it is on the screen. Where none comes Pemby plays
 * peekaboo, which opens it too, or nobody would ever see a second level.
 */
export function adService(
  game: Game,
  { ads, connection, notices }: Platform,
): Pick<ShellOperations, 'initAd' | 'loadAd' | 'playAd' | 'mayShowAds'> {
  /** `null` where there are none; nothing yet while the phone hasn't said. */
  let facility: Ads | null | undefined;
  let actionOnClose = '';
  /** A child waits for the video that opens the lock. */
  let isRewardDue = false;
  /** How far the next one of each type is. */
  const next: Record<AdType, 'none' | 'loading' | 'loaded'> = { interstitial: 'none', rewardvideo: 'none' };
  let shows = 0;

  async function initAd() {
    facility = (await ads().catch(() => undefined)) ?? null;
    if (!facility) return standIn();
    facility.on('loaded', (type) => {
      if (isAdType(type)) next[type] = 'loaded';
      if (type === 'interstitial') loadAd('rewardvideo', false);
    });
    facility.on('loadFailed', (type) => {
      if (isAdType(type)) next[type] = 'none';
      if (type === 'rewardvideo') standIn();
    });
    facility.on('willPresent', (type) => covers(type));
    facility.on('presented', (type) => {
      covers(type);
      if (type.toLowerCase() === 'rewardvideo' && actionOnClose === 'levelup') unlock();
    });
    // One that closes without having shown left the lock shut.
    facility.on('dismissed', fails);
    // The welcome screen may have asked for one before.
    if (game.gameStarted) loadAd('rewardvideo', false);
  }

  function unlock() {
    isRewardDue = false;
    game.levelupLockUnlock();
  }

  /** Until the phone has said that it has none. */
  const mayShowAds = () => facility !== null;

  /** No video comes. Where none ever can, what comes next is there as Pemby goes, and nobody has to ask again. */
  function standIn() {
    // Whoever is on the way to another screen waits for nothing.
    if (isRewardDue && game.levelUp && !game.pressedButton)
      playPeekaboo(game, unlock, () => mayShowAds() || game.gameOver());
    isRewardDue = false;
  }

  const request = (type: keyof typeof settings.adUnits): AdRequest => ({
    unit: settings.adUnits[type],
    forChildren: 'yes',
  });

  function loadAd(adType: string, autoShow: boolean) {
    const type = adType.toLowerCase();
    if (!facility || !isAdType(type) || next[type] !== 'none') return;
    next[type] = 'loading';
    facility.prepare(type, { ...request(type), autoShow });
  }

  function playAd(adType: string, closeAction: string) {
    actionOnClose = closeAction;
    const type = adType.toLowerCase();
    if (type === 'interstitial') facility?.isInterstitialReady((ready) => ready && show(type));
    else if (type === 'rewardvideo' && closeAction === 'levelup') playReward();
    else if (type === 'rewardvideo' && next[type] === 'loaded') show(type);
    else if (type === 'banner') createSelectedBanner();
  }

  function playReward() {
    if (next.rewardvideo !== 'loaded' && facility !== null) {
      if (connection.type === 'none') startInternet();
      else loadReward();
      return;
    }
    isRewardDue = true;
    if (next.rewardvideo === 'loaded') show('rewardvideo');
    else standIn();
  }

  function show(type: AdType) {
    covers(type, PATIENCE.shown);
    try {
      facility?.show(type);
    } catch {
      fails(type);
    }
  }

  function fails(type: string) {
    if (type.toLowerCase() === 'rewardvideo') standIn();
    isOver(type);
  }

  function covers(type: string, patience = PATIENCE.presented) {
    if (type.toLowerCase() === 'banner') return;
    game.isAdPlaying = true;
    game.updateVolume();
    const now = ++shows;
    game.stage.motion.after(patience, () => now === shows && fails(type));
  }

  /** The game goes on, and the next ad gets ready. */
  function isOver(adType: string) {
    const type = adType.toLowerCase();
    if (!isAdType(type)) return;
    shows++;
    isRewardDue = false;
    game.isAdPlaying = false;
    game.updateVolume();
    // One that was given up may still end, with the next one on its way.
    if (next[type] === 'loaded') next[type] = 'none';
    const wasLast = actionOnClose === 'levelup' && game.currentLevel >= game.maxLevel;
    loadAd(type === 'rewardvideo' && wasLast ? 'interstitial' : 'rewardvideo', false);
  }

  function loadReward() {
    isRewardDue = true;
    notices.show({ text: 'Reward is loading...', action: 'Dismiss', brief: true });
    game.stage.motion.after(PATIENCE.loaded, () => {
      if (next.rewardvideo === 'loaded' || !isRewardDue) return;
      next.rewardvideo = 'none';
      standIn();
    });
    loadAd('rewardvideo', false);
  }

  /** Comes back until it is answered with a connection, or somewhere else. */
  function startInternet() {
    notices.show({
      text: 'Internet is required to fetch you the reward',
      action: 'Ok',
      answered() {
        if (!game.levelUp) return;
        if (connection.type === 'none') startInternet();
        else if (next.rewardvideo !== 'loaded') loadReward();
      },
    });
  }

  function createSelectedBanner() {
    facility?.createBanner({
      ...request('banner'),
      position: 'bottom centre',
      overlap: false,
      offsetTopBar: false,
      background: 'black',
    });
  }

  connection.on('offline', () => {
    if (next.rewardvideo === 'loading') next.rewardvideo = 'none';
    notices.show({ text: 'Turn on Data/Wi-Fi!', action: 'OK' });
  });

  return { initAd, loadAd, playAd, mayShowAds };
}
