import type { Game, ShellOperations } from '../game';
import type { AdRequest, Ads, AdType, Platform } from '../platform';
import { settings } from '../settings';
import { ownAds } from './own-ads';

/** An ad that reports nothing for so many milliseconds never came, or went without a word. */
const PATIENCE = { shown: 10_000, presented: 180_000 };

/**
 * Shows an ad when the game asks for one, and keeps the game silent meanwhile.
 * A rewarded video opens the lock between two levels as soon as it is on the screen.
 */
export function adService(
  game: Game,
  { ads, connection, notices }: Platform,
): Pick<ShellOperations, 'initAd' | 'loadAd' | 'playAd'> {
  let facility: Ads | undefined;
  let actionOnClose = '';
  let isRewardLoading = false;
  let isRewardLoaded = false;
  let isInterstitialLoading = false;
  let isInterstitialReady = false;
  let shows = 0;

  /** Where the phone has no ads, or fails to bring them, the game's own stand in, or nobody would ever see a second level. */
  async function initAd() {
    const found = (await ads().catch(() => undefined)) ?? ownAds(game);
    found.on('loaded', (type) => {
      if (type === 'rewardvideo') {
        isRewardLoaded = true;
        isRewardLoading = false;
      } else if (type === 'interstitial') {
        isInterstitialReady = true;
        isInterstitialLoading = false;
        loadAd('rewardvideo', false);
      }
    });
    found.on('loadFailed', (type) => {
      if (type === 'rewardvideo') isRewardLoaded = isRewardLoading = false;
      else if (type === 'interstitial') isInterstitialReady = isInterstitialLoading = false;
    });
    found.on('willPresent', (type) => covers(type));
    found.on('presented', (type) => {
      covers(type);
      if (type.toLowerCase() === 'rewardvideo' && actionOnClose === 'levelup') game.levelupLockUnlock();
    });
    found.on('dismissed', (type) => isOver(type));
    facility = found;
    // The welcome screen may have asked for one before.
    if (game.gameStarted) loadAd('rewardvideo', false);
  }

  const request = (type: keyof typeof settings.adUnits): AdRequest => ({
    unit: settings.adUnits[type],
    forChildren: 'yes',
  });

  function loadAd(adType: string, autoShow: boolean) {
    const type = adType.toLowerCase();
    if (type === 'interstitial' && !isInterstitialLoading && !isInterstitialReady && facility) {
      isInterstitialLoading = true;
      facility.prepare(type, { ...request(type), autoShow });
    } else if (type === 'rewardvideo' && !isRewardLoading && !isRewardLoaded && facility) {
      isRewardLoading = true;
      facility.prepare(type, { ...request(type), autoShow });
    }
  }

  function playAd(adType: string, closeAction: string) {
    actionOnClose = closeAction;
    const type = adType.toLowerCase();
    if (type === 'interstitial') facility?.isInterstitialReady((ready) => ready && show(type));
    else if (type === 'rewardvideo' && isRewardLoaded) show(type);
    else if (type === 'rewardvideo' && closeAction === 'levelup') {
      if (connection.type === 'none') startInternet();
      else loadReward();
    } else if (type === 'banner') createSelectedBanner();
  }

  function show(type: AdType) {
    covers(type, PATIENCE.shown);
    try {
      facility?.show(type);
    } catch {
      isOver(type);
    }
  }

  function covers(type: string, patience = PATIENCE.presented) {
    if (type.toLowerCase() === 'banner') return;
    game.isAdPlaying = true;
    game.updateVolume();
    const now = ++shows;
    game.stage.motion.after(patience, () => now === shows && isOver(type));
  }

  /** The ad was dismissed, or failed: the game goes on, and the next ad gets ready. */
  function isOver(adType: string) {
    const type = adType.toLowerCase();
    if (type !== 'interstitial' && type !== 'rewardvideo') return;
    shows++;
    game.isAdPlaying = false;
    game.updateVolume();
    if (type === 'interstitial') isInterstitialReady = false;
    else isRewardLoaded = false;
    const wasLast = actionOnClose === 'levelup' && game.currentLevel >= game.maxLevel;
    loadAd(type === 'rewardvideo' && wasLast ? 'interstitial' : 'rewardvideo', false);
  }

  function loadReward() {
    notices.show({ text: 'Reward is loading...', action: 'Dismiss', brief: true });
    loadAd('rewardvideo', false);
  }

  /** Comes back until it is answered with a connection. */
  function startInternet() {
    notices.show({
      text: 'Internet is required to fetch you the reward',
      action: 'Ok',
      answered() {
        if (connection.type === 'none') startInternet();
        else if (actionOnClose === 'levelup' && !isRewardLoaded) loadReward();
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
    isRewardLoading = false;
    notices.show({ text: 'Turn on Data/Wi-Fi!', action: 'OK' });
  });

  return { initAd, loadAd, playAd };
}
