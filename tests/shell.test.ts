/*
 * Tests what surrounds the game: the size of the stage, interruptions by the phone, ads, loading
 * of files, recognition of devices, and links. The tests play headless games and take the part of
 * the outside world themselves, as a phone that reports on ads, a server that answers requests, or
 * a service that answers fetch. Tests of ads send reports by hand and read back what the game
 * asked for. Tests of loading run on faked time, so that a quarter of an hour passes at once.
 */
import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import type { Ads } from '../src/platform';
import { settings } from '../src/settings';
import { getMobileOperatingSystem } from '../src/shell/device';
import { loadFiles, merge } from '../src/shell/loading';
import { stageSize } from '../src/shell/scaling';
import { checkLinkStatus, getQueryString, hostingDomain } from '../src/shell/services';
import { type HeadlessOptions, newGame, type Play } from '../tools/headless';
import { pressButton, seeded } from '../tools/player';

// The stage is 800 × 480. To fit 960 × 720, the smaller of 1.2 and 1.5 is used, which gives 960 ×
// 576. Pixels are rounded down, as in 411 × 2.625 = 1078.875, which becomes 1078, but the scale is
// taken before the rounding: 1078.875 / 800 is 1.34859375.
test.each([
  ['fit', 960, 720, 1, [960, 576], [960, 576], [1.2, 1.2]],
  ['fit', 1024, 768, 2, [1024, 614.4], [2048, 1228], [2.56, 2.56]],
  ['fit', 1366, 768, 1, [1280, 768], [1280, 768], [1.6, 1.6]],
  ['stretch', 1000, 480, 2, [1000, 480], [2000, 960], [2.5, 2]],
  ['stretch', 411, 320, 2.625, [411, 320], [1078, 840], [1.34859375, 1.75]],
] as const)(
  '%s the stage in a window of %i × %i with a pixel ratio of %d',
  (scaleType, width, height, pixelRatio, shown, pixels, scale) => {
    const size = stageSize({ width, height, pixelRatio }, scaleType);
    expect([size.width, size.height]).toEqual(shown.map((length) => expect.closeTo(length)));
    expect([size.pixels.width, size.pixels.height]).toEqual(pixels);
    expect([size.scale.x, size.scale.y]).toEqual(scale.map((ratio) => expect.closeTo(ratio)));
  },
);

/** A phone's ads, whose reports the test sends. */
function phoneAds() {
  // One listener is kept for each report, so a later one for the same report replaces it.
  const listeners: Record<string, (type: string) => void> = {};
  const asked: string[] = [];
  const ads: Ads = {
    on: (report, listener) => void (listeners[report] = listener),
    prepare: (type) => void asked.push(`prepare ${type}`),
    isInterstitialReady: (answer) => answer(true),
    show: (type) => void asked.push(`show ${type}`),
    createBanner() {},
  };
  // Reading the requests also empties the list, so each call gives only those made since the last
  // one.
  const asks = () => asked.splice(0);
  return { ads, asks, report: (what: string, type = 'rewardvideo') => listeners[what](type) };
}

describe('a running level', () => {
  // The words of the stories below, each with what it does to the game or the phone.
  const moves: Record<string, (play: Play, phone: ReturnType<typeof phoneAds>) => void> = {
    pause: (play) => play.phone('pause'),
    resume: (play) => play.phone('resume'),
    tap: (play) => play.game.onTap(),
    portrait: (play) => play.resize(480, 800),
    landscape: (play) => play.resize(800, 480),
    ad: (play) => play.game.playAd('interstitial', 'welcome'),
    'ad over': (_, { report }) => report('dismissed', 'interstitial'),
    'sound off': (play) => {
      play.game.isSound = false;
      play.game.updateVolume();
    },
  };
  // Silence has several forms. Without focus the sound is also muted, during an ad it is muted at
  // another volume, and a game that is only silent stays unmuted at 0.0001.
  const loud = { volume: 1, muted: false };
  const silent = { volume: 0.0001, muted: false };
  const away = { volume: 0.0001, muted: true };
  const covered = { volume: 0.001, muted: true };

  test.each([
    ['', loud, ''],
    ['pause', away, 'blackpatch'],
    ['pause, resume', silent, 'blackpatch'],
    ['pause, pause, resume, tap', loud, ''],
    ['pause, portrait', away, 'portraitHint'],
    ['pause, portrait, resume, landscape', silent, 'blackpatch'],
    ['pause, portrait, resume, landscape, tap', loud, ''],
    ['portrait', silent, 'portraitHint'],
    ['portrait, pause, resume', silent, 'portraitHint'],
    ['portrait, pause, resume, landscape', loud, ''],
    ['ad', covered, ''],
    ['ad, pause, resume', covered, ''],
    ['ad, portrait, landscape', covered, ''],
    ['ad, ad over', loud, ''],
    ['sound off, pause, resume, tap', silent, ''],
    ['sound off, ad, ad over', silent, ''],
  ])('after: %s', async (story, master, over) => {
    const phone = phoneAds();
    const play = await newGame({ level: 1, ads: async () => phone.ads });
    // Splitting the empty story gives one empty word, which is filtered out, so that row describes
    // an untouched level.
    for (const move of story.split(', ').filter(Boolean)) {
      moves[move](play, phone);
      play.tick(4);
    }
    expect(play.master).toMatchObject(master);
    const { portraitHint, blackpatch } = play.page;
    // Both covers are compared each time, so that the upright hint and the dark patch can't show
    // together.
    expect({ portraitHint, blackpatch }).toEqual({
      portraitHint: over === 'portraitHint',
      blackpatch: over === 'blackpatch',
    });
    // In these stories only a pause that comes first stops the level, and only a final tap ends
    // it. A level that is already covered by the upright hint or an ad isn't paused a second time.
    expect(play.game.Paused).toBe(story.startsWith('pause') && !story.endsWith('tap'));
  });
});

test('the game begins on the welcome screen with its music, which is silent while the phone is upright', async () => {
  const play = await newGame();
  expect(play.game.currentScreen?.timeline.name).toBe('Welcome');
  expect(play.sounds.at(-1)).toMatchObject({ event: 'start', id: 'WelcomeSound', loop: true });
  expect(play.master.volume).toBe(1);
  play.resize(480, 800);
  play.tick(4);
  // A click often starts sound in a browser. Here it must not, because the phone is still upright.
  play.game.onClick();
  play.tick(10);
  expect(play.master.volume).toBe(0.0001);
});

describe('ads', () => {
  async function lockedGame(level = 1) {
    const phone = phoneAds();
    const play = await newGame({ level, ads: async () => phone.ads });
    play.game.showLevelUp();
    // The spy still lets the real method run, so the lock opens and the calls can be counted.
    const unlock = vi.spyOn(play.game, 'levelupLockUnlock');
    return { ...phone, play, unlock, next: () => play.game.playAd('rewardvideo', 'levelup') };
  }

  test('a rewarded video opens the lock while it shows, and the next one gets ready when it closes', async () => {
    const { play, next, report, asks, unlock } = await lockedGame();
    play.game.loadAd('RewardVideo', false);
    play.game.loadAd('rewardvideo', false);
    // The two loads differ only in capitals and come before any answer, so a single request goes
    // out.
    expect(asks()).toEqual(['prepare rewardvideo']);
    report('loaded');
    next();
    expect([asks(), play.game.isAdPlaying]).toEqual([['show rewardvideo'], true]);
    report('willPresent');
    // The announcement alone earns nothing; the reward is given once the video is really on show.
    expect(unlock).not.toHaveBeenCalled();
    report('presented');
    expect(unlock).toHaveBeenCalledOnce();
    // A minute later it still plays.
    play.tick(1800);
    // The wait of about 300 ticks for an ad to show no longer applies once it has been presented.
    expect([play.game.isAdPlaying, play.master.muted]).toEqual([true, true]);
    report('dismissed');
    expect([asks(), play.game.isAdPlaying, play.master.muted]).toEqual([['prepare rewardvideo'], false, false]);
    play.game.playAd('interstitial', 'welcome');
    report('presented', 'interstitial');
    // An interstitial reports with the same words, but its type must keep it from opening the lock
    // a second time.
    expect(unlock).toHaveBeenCalledOnce();
  });

  test('after the last level an interstitial gets ready', async () => {
    const { play, next, report, asks } = await lockedGame();
    play.game.currentLevel = play.game.maxLevel;
    play.game.loadAd('rewardvideo', false);
    report('loaded');
    next();
    report('dismissed');
    // No further lock follows the last level, so the request after the video is for the other
    // type.
    expect(asks().at(-1)).toBe('prepare interstitial');
  });

  test('after an ad that never shows, the game continues', async () => {
    const { play, next, report, asks } = await lockedGame();
    play.game.loadAd('rewardvideo', false);
    report('loaded');
    next();
    // The wait for a sign of the ad lasts about 300 ticks: after 299 the game is still silent,
    // after 301 it plays again.
    play.tick(299);
    expect(play.game.isAdPlaying).toBe(true);
    play.tick(2);
    expect([play.game.isAdPlaying, play.master.muted]).toEqual([false, false]);
    // If it closes after all, the next one is loading already.
    report('dismissed');
    // Giving up has already requested the next video, so the late report must not add a fourth
    // entry.
    expect(asks()).toEqual(['prepare rewardvideo', 'show rewardvideo', 'prepare rewardvideo']);
  });

  test('without a video the player is told, and without a network asked again until there is one', async () => {
    const { play, next, asks } = await lockedGame();
    const told = () => play.notice?.text;
    play.game.loadAd('rewardvideo', false);
    next();
    // The video was requested before the press. Pressing while it loads tells the player so and
    // sends no second request.
    expect([told(), asks()]).toEqual(['Reward is loading...', ['prepare rewardvideo']]);
    play.phone('offline');
    expect(told()).toBe('Turn on Data/Wi-Fi!');
    next();
    // Answering the notice tries again. As the phone is still offline, that leads to another
    // notice, and to the loading one once it is online.
    play.answer();
    expect(told()).toBe('Internet is required to fetch you the reward');
    play.phone('online');
    play.answer();
    expect([told(), asks()]).toEqual(['Reward is loading...', ['prepare rewardvideo']]);

    play.phone('offline');
    next();
    // The notice is still open when the player leaves the board, so its answer must not bring up
    // another on the welcome screen.
    play.game.createWelcome();
    play.answer();
    expect(told()).toBeUndefined();
  });

  const never = new Promise<never>(() => {});
  // Makes ads that answer a request at once. Without a second word, showing them throws; with it,
  // they report that they closed, but never that they were presented, so no reward is earned.
  const failing = (loading: 'loadFailed' | 'loaded', showing?: 'dismissed'): HeadlessOptions['ads'] => {
    const phone = phoneAds();
    const prepare = (type: string) => phone.report(loading, type);
    const show = (type: string) => {
      if (!showing) throw new Error('No ad');
      phone.report(showing, type);
    };
    return async () => ({ ...phone.ads, prepare, show });
  };
  // The columns tell whether the board has a lock, how many ticks pass before the game gives up on
  // a video, and which notice the player sees. Without any ads there is nothing to unlock, so no
  // lock is shown.
  test.each<[string, HeadlessOptions['ads'], locked: boolean, ticks: number, told?: string]>([
    ['there are none', async () => undefined, false, 0],
    ["they can't be had", () => Promise.reject(new Error('No ads')), false, 0],
    ['none can be loaded', failing('loadFailed'), true, 0, 'Reward is loading...'],
    ['none can be shown', failing('loaded'), true, 0],
    ['one closes without having shown', failing('loaded', 'dismissed'), true, 0],
    ['none ever comes', async () => phoneAds().ads, true, 300, 'Reward is loading...'],
    ['the phone never gets ready', () => never, true, 300, 'Reward is loading...'],
  ])("where %s, Pemby's game of peekaboo opens the way to the next level", async (_, ads, locked, ticks, told) => {
    const play = await newGame({ ads });
    const { game } = play;
    game.startGame();
    game.showLevelUp();
    // Lets the board slide in, so that its buttons are where the player would press them.
    play.tick(40);
    const lock = game.levelUp!.find('mc.lockMC');
    expect(lock.visible).toBe(locked);

    const next = pressButton(play, 'BtnNext');
    expect(play.notice?.text).toBe(told);
    play.tick(ticks);
    // Peekaboo has begun but hasn't been won, so the lock must still be shut.
    expect(lock.currentLabel).toBe('lock');
    // Meanwhile the board below takes no presses, and the music plays.
    for (let tap = 0; game.stage.root.shown.length > 1; tap++) {
      play.press(tap % 2 ? next.x : 400, 420);
      play.release();
      expect([game.pressedButton?.instance, play.master.muted]).toEqual([undefined, false]);
      play.tick();
    }
    // If there is a lock, it opens, and the next button has to be pressed again.
    if (locked) {
      expect(lock.currentLabel).toBe('unlock');
      pressButton(play, 'BtnNext');
      play.tick(12);
    }
    pressButton(play, 'BtnStart');
    play.tick(12);
    // A new game starts with level 1, so the way has led on to the second.
    expect(game.currentStep?.timeline.name).toBe('Step2');
  });

  test('a phone that says late that it has none loses the lock, and the party follows the last level by itself', async () => {
    // Keeps the promise's resolver, so that the test can decide when the phone answers.
    let say = (_: undefined) => {};
    const play = await newGame({ level: 5, ads: () => new Promise((late) => (say = late)) });
    const { game } = play;
    game.showLevelUp();
    play.tick(40);
    const lock = game.levelUp!.find('mc.lockMC');
    expect(lock.visible).toBe(true);
    pressButton(play, 'BtnNext');
    say(undefined);
    // The answer is handled in promise callbacks, which run before setImmediate fires. Without
    // this wait the ticks would pass too early.
    await new Promise(setImmediate);
    play.tick(2);
    expect(lock.visible).toBe(false);
    // From here nothing is pressed, and the phone is even held upright; the party must still come,
    // with nothing else left on the stage.
    play.resize(480, 800);
    play.tick(160);
    expect([game.currentScreen?.timeline.name, game.stage.root.shown]).toEqual(['YouWin', [game.root]]);
  });

  test('the home button also works while a video is awaited', async () => {
    const { play } = await lockedGame();
    play.tick(40);
    pressButton(play, 'BtnNext');
    // The wait for the video ends after about 300 ticks, which falls into the 12 in which the home
    // button acts. Peekaboo must not open over the welcome screen then, so the stage keeps one
    // child.
    play.tick(297);
    pressButton(play, 'BtnHome');
    play.tick(12);
    expect([play.game.currentScreen?.timeline.name, play.game.stage.root.shown.length]).toEqual(['Welcome', 1]);
  });

  test('after the party an ad may show on the way home', async () => {
    const { ads, asks } = phoneAds();
    const play = await newGame({ level: 5, ads: async () => ads });
    play.game.createWinScreen();
    play.tick(40);
    // Drops the requests made so far, so that the check below sees only what the button causes.
    asks();
    pressButton(play, 'BtnPlayAgain');
    // No tick passes between press and check, so the ad has to be shown by the press itself.
    expect(asks()).toContain('show interstitial');
  });

  test('after the party the way home needs no ad', async () => {
    const play = await newGame({ level: 5 });
    play.game.createWinScreen();
    play.tick(40);
    pressButton(play, 'BtnPlayAgain');
    play.tick(5);
    // With no ad to wait for, five ticks are enough to leave nothing but the root on the stage.
    expect(play.game.stage.root.shown).toEqual([play.game.root]);
  });
});

test('lists are merged evenly', () => {
  // Two names among four leave two of the longer list after each one, and both lists keep their
  // own order.
  expect(merge(['Tune', 'Song'], ['a', 'b', 'c', 'd'])).toEqual(['Tune', 'a', 'b', 'Song', 'c', 'd']);
});

describe('files are loaded from a server', () => {
  const later = (seconds: number) => new Promise<void>((over) => setTimeout(over, 1000 * seconds));
  const never = new Promise<never>(() => {});
  // Every tenth file is a sound, which makes 78 sounds and 702 pictures.
  const files = Array.from({ length: 780 }, (_, index) => `${index}.${index % 10 ? 'png' : 'mp3'}`);

  /**
   * Answers a request for a file, some seconds after the first one, with a status and a file's type and text. In between
   * it can report progress.
   */
  type Server = (
    file: string,
    seconds: number,
    reportProgress: () => void,
  ) => Promise<[status: number, type?: string, text?: string]>;

  const unreadable = 'unreadable';
  // Imitates the parts of a Blob that are used here. A slice gives the whole text again, which is
  // enough because the texts are short.
  const fileOf = (type: string, text: string): object => ({
    size: text.length,
    type,
    slice: () => fileOf(type, text),
    async text() {
      // Reading all files would delay the game.
      if (!type.includes('html')) await never;
      if (text === unreadable) throw new Error(text);
      return text;
    },
  });

  /** Loads all files from a server, and reports on a quarter of an hour. */
  async function load(server: Server) {
    // Faked timers also move Date, so the seconds below follow the time that the test advances.
    // The seeded random numbers make any chance in the waiting times the same in each run.
    vi.useFakeTimers();
    vi.spyOn(Math, 'random').mockImplementation(seeded(1));
    vi.spyOn(console, 'warn').mockReturnValue();
    onTestFinished(() => {
      vi.restoreAllMocks();
      vi.unstubAllGlobals();
      vi.useRealTimers();
    });
    const start = Date.now();
    const seconds = () => (Date.now() - start) / 1000;
    const requests: { file: string; at: number }[] = [];
    // The number of requests that are open now, and the highest it has been.
    let [open, most] = [0, 0];
    // Has the parts of XMLHttpRequest that the loader is given here. Its request can end in two
    // ways, by the server's answer or by abort, and both go through end.
    class Request {
      status = 0;
      response: object | null = null;
      private file = '';
      private over = false;
      onprogress() {}
      onloadend() {}
      open(_: string, address: string) {
        // The query is cut off, so that repeated requests with different queries count as the same
        // file.
        this.file = address.split('?')[0];
      }
      async send() {
        requests.push({ file: this.file, at: seconds() });
        most = Math.max(most, ++open);
        // Even the fastest answer takes 10 ms, so requests overlap and the loading has a middle in
        // which the network can fail.
        await later(0.01);
        const [status, type = '', text = 'ID3'] = await server(this.file, seconds(), () => this.onprogress());
        // An aborted request has already ended. Ending it again would lower the count of open
        // requests twice and call onloadend a second time.
        if (!this.over) this.end(status, fileOf(type, text));
      }
      abort() {
        this.end(0, null);
      }
      private end(status: number, response: object | null) {
        this.over = true;
        open--;
        // Status and response are set before onloadend is called, because the handler reads them.
        Object.assign(this, { status, response });
        this.onloadend();
      }
    }
    vi.stubGlobal('XMLHttpRequest', Request);

    const came = new Map<string, number>();
    const parts: number[] = [];
    const use = (src: string) => {
      came.set(src, seconds());
      // The file has arrived but can't be used. It is noted first and so counts as come; the
      // loading has to go on in spite of the error.
      if (src === '5.png') throw new Error('It is broken');
    };
    const downloads = files.map((src) => ({ src, use: () => use(src) }));
    // The promise turns into the second at which the game may begin. It isn't awaited yet, since
    // faked time stands still until it is advanced below.
    const begins = loadFiles(downloads, (part) => parts.push(part)).then(seconds);
    await vi.advanceTimersByTimeAsync(900_000);
    const beginning = await begins;
    // A file that never came has no time, and a comparison with undefined is false. The negation
    // therefore counts it as missing, which a plain > would not.
    const missingAt = (time: number) => files.filter((file) => !(came.get(file)! <= time));
    return { beginning, missingAt, requests, parts, most };
  }

  /** When the network fails, which is in the middle of loading. */
  const failsAt = 0.2;
  // Requests that arrive during the freeze are held until it ends and then succeed. With 8
  // seconds, one that comes at 0.5 waits another 7.7, until 8.2.
  const frozen =
    (seconds: number): Server =>
    async (_, now) => {
      if (now > failsAt && now < failsAt + seconds) await later(failsAt + seconds - now);
      return [200];
    };
  let transfers = 0;
  // Counts the transfers under way and turns away a third at once. Finished ones are subtracted,
  // so the count is back at 0 when the loading ends.
  const refusesThird: Server = async () => {
    if (transfers === 2) return [429];
    transfers++;
    await later(0.01);
    transfers--;
    return [200];
  };
  // The first sound takes 30 seconds but reports progress every 5. The row that uses it allows 32,
  // so the loader has to wait for a slow file that still moves.
  const sendsSlowly: Server = async (file, _, reportProgress) => {
    for (let part = 0; file === '0.mp3' && part < 6; part++) await later(5).then(reportProgress);
    return [200];
  };
  // The same progress without an end: reports alone must not hold up the game for ever.
  const sendsEndlessly: Server = async (file, _, reportProgress) => {
    while (file === '0.mp3') await later(5).then(reportProgress);
    return [200];
  };
  /** Has no network from one time to another. */
  const lost =
    (...times: [from: number, to: number][]): Server =>
    async (_, now) =>
      times.some(([from, to]) => now >= from && now < to) ? [0, '', ''] : [200];
  const isSound = (file: string) => file.endsWith('mp3');
  /** Lacks 13 files, and blocks the player for 20 seconds after ten requests for them. */
  const blocks = (): Server => {
    // Sounds numbered below 130 are lacking, 0.mp3 to 120.mp3. Every tenth request for one starts
    // 20 seconds in which all files are refused, so asking again too eagerly delays the pictures
    // too.
    let [missed, blockedUntil] = [0, 0];
    return async (file, now) => {
      if (now < blockedUntil) return [429];
      if (!isSound(file) || Number.parseInt(file, 10) >= 130) return [200];
      if (++missed % 10 === 0) blockedUntil = now + 20;
      return [404];
    };
  };
  const limits = (perSecond: number): Server => {
    // Keeps a stock of at most 20 requests that refills with time: at five a second, two seconds
    // add 10.
    let [allowed, last] = [20, 0];
    return async (_, now) => {
      allowed = Math.min(20, allowed + (now - last) * perSecond);
      last = now;
      // The decrement gives the value before it, so the last whole request, when exactly 1 is
      // left, is still granted.
      return [allowed >= 1 && allowed-- ? 200 : 429];
    };
  };
  // The game waits for pictures but not for sounds: 25 seconds without pictures delay it, while a
  // minute without sounds lets it begin within 2 seconds with all 78 still to come. An app gives
  // no status even when a file arrives, so a 0 with content is a success, whereas a lost network
  // gives 0 and nothing.
  test.each<[string, within: number, missing: number, Server]>([
    ['that is frozen for 8 seconds', 10, 0, frozen(8)],
    ['that is frozen for 25 seconds', 28, 0, frozen(25)],
    ['that is frozen for 86 seconds', 90, 0, frozen(86)],
    ['that is lost twice', 8, 0, lost([failsAt, 2], [2.3, 6])],
    ['that sends one file slowly', 32, 0, sendsSlowly],
    ['that refuses more than two requests at a time', 10, 0, refusesThird],
    ['that accepts five requests a second', 160, 0, limits(5)],
    ['that sends one file a minute late', 12, 1, async (file, now) => (file === '31.png' && now < 60 ? never : [200])],
    ['that lacks sounds for a minute', 2, 78, async (file, now) => [isSound(file) && now < 60 ? 404 : 200]],
    ['that empties sounds for a minute', 2, 78, async (file, now) => [200, '', isSound(file) && now < 60 ? '' : 'ID3']],
    ['that lacks pictures for 25 seconds', 32, 0, async (file, now) => [!isSound(file) && now < 25 ? 503 : 200]],
    ['of an app, without a status', 1, 0, async () => [0]],
    [
      'that calls all files web pages, of which one cannot be read at first',
      1,
      0,
      async (file, now) => [200, 'text/html', file === '31.png' && now < 0.1 ? unreadable : 'ID3'],
    ],
  ])('%s: the game begins within %i seconds, and %i files come later', async (_, within, missing, server) => {
    const { beginning, missingAt, parts, most } = await load(server);
    expect(beginning).toBeLessThan(within);
    expect(missingAt(beginning)).toHaveLength(missing);
    // The troubles in these rows are over after a minute at most. Ninety seconds after that, or
    // after the beginning if it is later, each file must have come.
    expect(missingAt(Math.max(beginning, 60) + 90)).toEqual([]);
    // The reported share may never fall, even when files are requested again.
    expect(parts).toEqual([...parts].sort((a, b) => a - b));
    // Progress ends at exactly 1, and the loader uses its 20 parallel requests fully but never
    // exceeds them.
    expect([parts.at(-1), most]).toEqual([1, 20]);
  });

  // Here waiting would not help, so the game has to begin with gaps. Of the 28 files under the
  // first server, 13 never come; a network that is lost for good leaves out more than half of all
  // files, pictures included.
  test.each<[string, within: number, missing: number, Server]>([
    ['that blocks players who request missing files', 80, 28, blocks()],
    ['that never ends sending a file', 601, 1, sendsEndlessly],
    ['that is lost for good', 120, 400, lost([failsAt, 1000])],
  ])('%s: the game begins within %i seconds without %i files', async (_, within, missing, server) => {
    const { beginning, missingAt } = await load(server);
    expect(beginning).toBeLessThan(within);
    expect(missingAt(beginning)).toHaveLength(missing);
  });

  test('that refuses pictures for a moment sends them soon, even if no sound can be reached', async () => {
    const { missingAt } = await load(async (file, now) => (isSound(file) ? [0, '', ''] : [now < 0.5 ? 404 : 200]));
    // Whatever is lacking after a minute must be a sound, so the failing sounds may not keep the
    // pictures from being requested again.
    expect(missingAt(60).every(isSound)).toBe(true);
  });

  test.each<[string, [status: number, type?: string, text?: string] | Promise<never>]>([
    ['refuses', [403]],
    ['replaces by a web page', [200, 'text/html; charset=utf-8', '\n<!doctype html>']],
    ['never sends', never],
  ])('that %s all sounds is asked for them less and less often', async (_, answer) => {
    // The third answer is a promise that never settles. Returned from an async function, it leaves
    // the request open until the loader aborts it.
    const { beginning, missingAt, requests } = await load(async (file) => (isSound(file) ? answer : [200]));
    expect(missingAt(600).every(isSound)).toBe(true);
    // Counts the requests in a span that is measured from the beginning of the game, without its
    // first moment and with its last.
    const between = (from: number, to: number) =>
      requests.filter(({ at }) => at > beginning + from && at <= beginning + to).length;
    // With 78 sounds, fewer than 100 requests leave little more than one for each in the first
    // minute. The next limit is the same for 440 seconds, so the pauses have to grow.
    expect(between(0, 60)).toBeLessThan(100);
    expect(between(60, 500)).toBeLessThan(100);
  });
});

// Touch points decide only for a Macintosh, as iPads can call themselves one: 0 means a desktop,
// while 5 or an unknown number means IOS. Windows with 10 touch points stays a desktop, and
// desktops of both kinds are reported as windows.
test.each([
  ['Mozilla/5.0 (Windows NT 10.0) AppleWebKit/537.36 Chrome/130.0 Safari/537.36', 10, false, 'windows'],
  ['Mozilla/5.0 (Macintosh) AppleWebKit/605.1 Version/18.0 Safari/605.1', 0, false, 'windows'],
  ['Mozilla/5.0 (Macintosh) AppleWebKit/605.1 Version/18.0 Safari/605.1', 5, true, 'IOS'],
  ['Mozilla/5.0 (Macintosh) AppleWebKit/605.1 Version/18.0 Safari/605.1', undefined, true, 'IOS'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1 (KHTML, like Gecko)', 5, true, 'IOS'],
  ['Mozilla/5.0 (Linux; Android 14; wv) AppleWebKit/537.36 Chrome/130.0 Mobile Safari/537.36', 5, true, 'Android'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_0) AppleWebKit/605.1 Mobile/15E148', 5, true, 'IOS'],
])('%s with %s touch points: isMobile is %s, detectDevice %s', (userAgent, touchPoints, isMobile, detectDevice) => {
  expect(getMobileOperatingSystem(userAgent, touchPoints)).toEqual({ isMobile, detectDevice });
});

describe('links', () => {
  const maker = 'https://maker.example/';
  // Example addresses replace those of the settings, and an alias makes one host count as another.
  const known = { ...settings, maker, portal: 'https://portal.example/', aliases: { 'a.example': 'b.example' } };
  const here = { address: 'https://site.example:8080/game?x#y', referrer: '', framed: false };
  afterEach(() => void vi.unstubAllGlobals());

  // A page on its own counts under its host, with the port if there is one, unless a REF in the
  // query names another. In a frame the referrer's host counts, or the portal if there is no
  // referrer.
  test.each([
    [here, 'site.example:8080'],
    [{ ...here, address: 'https://a.example/' }, 'b.example'],
    [{ ...here, address: 'file:///app/index.html' }, 'file:'],
    [{ ...here, framed: true }, 'portal.example'],
    [{ ...here, framed: true, referrer: 'http://host.example/?q' }, 'host.example'],
    [{ ...here, address: 'https://cdn.example/?REF=https:site.example&x' }, 'site.example'],
    [{ ...here, address: 'https://cdn.example/' }, ''],
  ])('%j counts as part of %s', (where, domain) => expect(hostingDomain(where, known)).toBe(domain));

  test('a query value stands as it is written', () => {
    // The name has to match as a whole, so aref is passed over, and %20 isn't decoded.
    expect(getQueryString('ref', 'https://x.example/?aref=0&ref=a%20b#c')).toBe('a%20b');
    expect(getQueryString('ref', 'https://x.example/')).toBeUndefined();
  });

  // YouTube's picture goes before Amazon's, and the Play Store's shows only in the row that turns
  // Amazon off expressly. An address that isn't https or lies on another host than the maker's
  // gives no picture.
  test.each([
    [
      { youtube_Link: 'true', youtube_icon_link: 'https://maker.example/y.png', amazon_logo: 'true' },
      'https://maker.example/y.png',
    ],
    [{ amazon_logo: 'true', amazon_icon_link: '' }, ''],
    [
      { amazon_logo: 'false', playstore_logo: 'true', playstore_icon_link: 'https://maker.example/p.png' },
      'https://maker.example/p.png',
    ],
    [{ youtube_Link: 'true', youtube_icon_link: 'http://maker.example/y.png' }, ''],
    [{ youtube_Link: 'true', youtube_icon_link: 'https://elsewhere.example/y.png' }, ''],
    [{ playstore_logo: 'true', playstore_icon_link: 'https://maker.example/p.png' }, ''],
  ])('%j shows the picture %j', async (links, picture) => {
    const asked: [string, string | undefined][] = [];
    vi.stubGlobal('fetch', async (address: string, request?: { body: URLSearchParams }) => {
      asked.push([address, request?.body.toString()]);
      // Only the second service is called with a request, so its presence tells the two apart. The
      // first answer carries the web_url that the second call has to send on.
      return Response.json(request ? { adcode: 1 } : { ...links, web_url: 'a&b' });
    });
    const { game } = await newGame({ level: 1 });
    // The & in the host would split the query if it weren't escaped, so %26 is expected below; the
    // same holds for the web_url.
    await checkLinkStatus(game, known, { ...here, address: 'https://x&y.example/' });
    // The adcode of 1 in the second answer switches the links off.
    expect([game.btn2Img, game.showLink]).toEqual([picture, false]);
    expect(asked).toEqual([
      ['https://maker.example/check_access/check_link.php?domain_name=x%26y.example', undefined],
      ['https://maker.example/check_access/check_adstext.php', 'url=a%26b'],
    ]);
  });

  test('services without an address are not called, and a failure changes nothing', async () => {
    // The answer isn't JSON, so reading it fails after the call itself has succeeded.
    const fetch = vi.fn(async () => new Response('<html>'));
    vi.stubGlobal('fetch', fetch);
    const { game } = await newGame({ level: 1 });
    await checkLinkStatus(game, settings, here);
    expect(fetch).not.toHaveBeenCalled();
    await checkLinkStatus(game, known, here);
    // The first service fails, so the second isn't asked, and the links and the picture keep the
    // values they had.
    expect([fetch.mock.calls.length, game.showLink, game.btn2Img]).toEqual([1, true, '']);
  });

  test('the row shows what the switch says, and none of it can be pressed with links off', async () => {
    const { game, find } = await newGame({ level: 1 });
    // Gives two values for each button, whether it is seen and whether it can be pressed, as a
    // visible button may still be dead.
    const row = () =>
      ['moreBtn', 'BtnFacebook', 'BtnYouTube', 'BtnKWT'].map((name) => [find(name).visible, find(name).pressable]);
    expect(row()).toEqual([
      [false, true],
      [false, true],
      [false, true],
      [true, true],
    ]);
    game.showLink = false;
    // The level is started again because the row is set up from the switch at that time.
    game.startGame();
    expect(row()).toEqual([
      [true, false],
      [false, false],
      [true, false],
      [true, false],
    ]);
  });
});
