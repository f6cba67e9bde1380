import type { Game, ShellOperations } from '../game';
import type { AdRequest, Ads, AdType, Platform } from '../platform';
import { settings } from '../settings';
import { playPeekaboo } from './peekaboo';

/** After this time without a report, an ad is given up: while it loads, before it shows, and while it shows. */
const TIMEOUT_MS = { loaded: 10_000, shown: 10_000, presented: 180_000 };

const isAdType = (type: string): type is AdType => type === 'interstitial' || type === 'rewardvideo';

/**
 * Shows ads, and mutes the game while they play. A rewarded video opens the lock in front of the next level as soon as it
 * shows. If none comes, Pemby plays peekaboo, which opens the lock, too.
 */
export function adService(
  game: Game,
  { ads, connection, notices }: Platform,
): Pick<ShellOperations, 'initAd' | 'loadAd' | 'playAd' | 'mayShowAds'> {
  /** The phone's ads; `null` if it has none, undefined until that is known. */
  let phoneAds: Ads | null | undefined;
  let actionOnClose = '';
  /** The player waits for the video that opens the lock. */
  let isRewardDue = false;
  /** The state of the next ad of each type. */
  const next: Record<AdType, 'none' | 'loading' | 'loaded'> = { interstitial: 'none', rewardvideo: 'none' };
  /** Counts the changes of the shown ad, so that a timeout for an earlier one does nothing. */
  let changes = 0;

  async function initAd() {
    phoneAds = (await ads().catch(() => undefined)) ?? null;
    if (!phoneAds) return standIn();
    phoneAds.on('loaded', (type) => {
      if (isAdType(type)) next[type] = 'loaded';
      if (type === 'interstitial') loadAd('rewardvideo', false);
    });
    phoneAds.on('loadFailed', (type) => {
      if (isAdType(type)) next[type] = 'none';
      if (type === 'rewardvideo') standIn();
    });
    phoneAds.on('willPresent', (type) => begin(type));
    phoneAds.on('presented', (type) => {
      begin(type);
      if (type.toLowerCase() === 'rewardvideo' && actionOnClose === 'levelup') unlock();
    });
    // After a video that was shown, the lock is open, so peekaboo doesn't start.
    phoneAds.on('dismissed', close);
    // The welcome screen may have asked for a video too early.
    if (game.gameStarted) loadAd('rewardvideo', false);
  }

  function unlock() {
    isRewardDue = false;
    game.levelupLockUnlock();
  }

  /** True until it is known that the phone has no ads. */
  const mayShowAds = () => phoneAds !== null;

  /** Plays peekaboo in place of a video. If ads can never come, the next level then follows by itself. */
  function standIn() {
    // Not if the player is leaving for another screen.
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
    if (!phoneAds || !isAdType(type) || next[type] !== 'none') return;
    next[type] = 'loading';
    phoneAds.prepare(type, { ...request(type), autoShow });
  }

  function playAd(adType: string, closeAction: string) {
    actionOnClose = closeAction;
    const type = adType.toLowerCase();
    if (type === 'interstitial') phoneAds?.isInterstitialReady((ready) => ready && show(type));
    else if (type === 'rewardvideo' && closeAction === 'levelup') playReward();
    else if (type === 'rewardvideo' && next[type] === 'loaded') show(type);
    else if (type === 'banner') createSelectedBanner();
  }

  function playReward() {
    if (next.rewardvideo !== 'loaded' && phoneAds !== null) {
      if (connection.type === 'none') startInternet();
      else loadReward();
      return;
    }
    isRewardDue = true;
    if (next.rewardvideo === 'loaded') show('rewardvideo');
    else standIn();
  }

  function show(type: AdType) {
    begin(type, TIMEOUT_MS.shown);
    try {
      phoneAds?.show(type);
    } catch {
      close(type);
    }
  }

  function close(type: string) {
    if (type.toLowerCase() === 'rewardvideo') standIn();
    finish(type);
  }

  function begin(type: string, timeout = TIMEOUT_MS.presented) {
    if (type.toLowerCase() === 'banner') return;
    game.isAdPlaying = true;
    game.updateVolume();
    const now = ++changes;
    game.stage.motion.after(timeout, () => now === changes && close(type));
  }

  /** Continues the game after an ad, and prepares the next one. */
  function finish(adType: string) {
    const type = adType.toLowerCase();
    if (!isAdType(type)) return;
    changes++;
    isRewardDue = false;
    game.isAdPlaying = false;
    game.updateVolume();
    // If an ad that was given up closes late, the next one is loading already, and stays so.
    if (next[type] === 'loaded') next[type] = 'none';
    const wasLast = actionOnClose === 'levelup' && game.currentLevel >= game.maxLevel;
    loadAd(type === 'rewardvideo' && wasLast ? 'interstitial' : 'rewardvideo', false);
  }

  function loadReward() {
    isRewardDue = true;
    notices.show({ text: 'Reward is loading...', action: 'Dismiss', brief: true });
    game.stage.motion.after(TIMEOUT_MS.loaded, () => {
      if (next.rewardvideo === 'loaded' || !isRewardDue) return;
      next.rewardvideo = 'none';
      standIn();
    });
    loadAd('rewardvideo', false);
  }

  /** Shows the notice again each time it is answered, until there is a network or the player has left. */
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
    phoneAds?.createBanner({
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
