import { Howl, Howler } from 'howler';
import type { Sound, SoundPlayer } from '.';

/** So many plays of one sound are heard together; a further one takes the place of the latest. */
const TOGETHER = 4;

/**
 * The game's sounds in a browser, which stays silent until the first press.
 * What loops begins then; what was to be heard once is over.
 */
export class BrowserSounds implements SoundPlayer {
  private readonly files = new Map<string, string>();
  private readonly howls = new Map<string, Howl>();
  private plays: Play[] = [];
  private pressed = false;

  constructor() {
    Howler.autoSuspend = false;
    for (const type of ['pointerdown', 'keydown']) addEventListener(type, () => this.press(), true);
  }

  /** Settles when the sound is ready to play, and when it never will be. */
  load({ id, src }: { id: string; src: string }): Promise<void> {
    return new Promise((done) => {
      const howl = new Howl({
        src,
        onload: () => {
          this.files.set(id, src);
          this.howls.set(`${id} once`, howl);
          done();
        },
        onloaderror: () => done(),
      });
    });
  }

  set volume(volume: number) {
    Howler.volume(volume);
  }

  set muted(muted: boolean) {
    Howler.mute(muted);
  }

  play(id: string, loop: boolean): Sound {
    const play = new Play(this.howl(id, loop));
    this.plays = this.plays.filter(({ over }) => !over);
    const same = this.plays.filter(({ howl }) => howl === play.howl);
    if (same.length >= TOGETHER) same.at(-1)?.stop();
    if (this.pressed || Howler.ctx?.state === 'running') play.start();
    else if (!loop) play.stop();
    this.plays.push(play);
    return play;
  }

  /** A sound that loops has a player of its own; both share what is loaded. */
  private howl(id: string, loop: boolean): Howl | undefined {
    const name = `${id} ${loop ? 'looping' : 'once'}`;
    const src = this.files.get(id);
    if (src && !this.howls.has(name)) this.howls.set(name, new Howl({ src, loop }));
    return this.howls.get(name);
  }

  private press(): void {
    if (this.pressed) return;
    this.pressed = true;
    for (const play of this.plays) play.start();
  }
}

class Play implements Sound {
  private playback: number | undefined;
  private stopped = false;
  private own = 1;

  constructor(readonly howl: Howl | undefined) {}

  get over(): boolean {
    if (this.stopped || !this.howl) return true;
    return this.playback !== undefined && !this.howl.playing(this.playback);
  }

  start(): void {
    if (this.stopped || this.playback !== undefined) return;
    this.playback = this.howl?.play();
    this.volume = this.own;
  }

  get volume(): number {
    return this.own;
  }

  set volume(volume: number) {
    this.own = volume;
    if (this.playback !== undefined) this.howl?.volume(volume, this.playback);
  }

  stop(): void {
    this.stopped = true;
    if (this.playback !== undefined) this.howl?.stop(this.playback);
  }
}
