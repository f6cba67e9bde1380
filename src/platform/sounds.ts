import { FADE_SECONDS, type Sound, type SoundPlayer } from '.';

/** How many times one sound can play at the same time. A further one replaces the latest. */
const MAX_PLAYS = 4;
/** Larger files are tunes. Decoded they take up to 30 MB, so they are decoded only while they play or come next. */
const TUNE_BYTES = 150_000;
/** If the browser stays silent for longer, a sound that plays once no longer fits the scene. */
const MAX_DELAY_MS = 500;
/** A clock that hasn't changed after this time has stopped. */
const CLOCK_CHECK_MS = 500;

/**
 * The game's sounds in a browser. Browsers are silent until the first press, and again after a phone call. Loops begin
 * at the next press; other sounds are dropped.
 */
export class BrowserSounds implements SoundPlayer {
  private context!: AudioContext;
  private output!: GainNode;
  /** The context's time at the last check, and when that was. */
  private clock = { time: -1, checked: 0 };
  private readonly files = new Map<string, Blob>();
  private readonly decoded = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly plays = new Map<string, Play[]>();
  private readonly master = { volume: 1, muted: false };
  private next?: string;
  private outOfView = false;

  constructor({ isMobile }: { isMobile: boolean }) {
    this.open();
    addEventListener('pointerup', () => this.replaceStoppedClock(), true);
    // Browsers allow sounds after these events: first when the game begins, and again after each phone call.
    for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown'])
      addEventListener(type, () => void (this.outOfView || this.context.resume()), true);
    this.suspendOutOfView(isMobile);
  }

  /** Suspends the sounds in a computer's hidden tab, and while the game's frame is scrolled out of view. */
  private suspendOutOfView(isMobile: boolean): void {
    let inView = true;
    const update = () => {
      // In the background of a phone the game mutes its sounds itself.
      const outOfView = !inView || (document.hidden && !isMobile);
      if (outOfView === this.outOfView) return;
      this.outOfView = outOfView;
      void (outOfView ? this.context.suspend() : this.context.resume());
    };
    document.addEventListener('visibilitychange', update);
    new IntersectionObserver((changes) => {
      inView = changes.pop()!.isIntersecting;
      update();
    }).observe(document.documentElement);
  }

  private open(): void {
    this.context = new AudioContext();
    this.output = new GainNode(this.context, { gain: this.loudness });
    this.output.connect(this.context.destination);
  }

  /** After a call, some phones' audio clock stops for good, in the state 'running' or 'interrupted'. Only a new context helps. */
  private replaceStoppedClock(): void {
    const { context } = this;
    const now = performance.now();
    if (now - this.clock.checked < CLOCK_CHECK_MS) return;
    if (context.state !== 'suspended' && context.currentTime === this.clock.time) {
      this.open();
      for (const play of [...this.plays.values()].flat()) play.restart(this.output);
      void context.close();
    }
    this.clock = { time: this.context.currentTime, checked: now };
  }

  /** Adds a file. Short sounds are decoded at once. */
  load(id: string, file: Blob): void {
    this.files.set(id, file);
    if (file.size < TUNE_BYTES) this.decode(id);
    // A loop may have begun before its file came.
    for (const play of this.plays.get(id) ?? []) if (play.loop) this.start(id, play);
  }

  set volume(volume: number) {
    this.master.volume = volume;
    this.adjust();
  }

  set muted(muted: boolean) {
    this.master.muted = muted;
    this.adjust();
  }

  getReady(next?: string): void {
    this.next = next;
    this.releaseTunes();
    if (next) this.decode(next);
  }

  play(id: string, loop: boolean, from = 0, lasts?: number): Sound {
    const play = new Play(this.output, loop, from, loop ? undefined : lasts);
    const same = (this.plays.get(id) ?? []).filter(({ over }) => !over);
    if (same.length >= MAX_PLAYS) same.pop()!.stop();
    this.plays.set(id, [...same, play]);
    this.releaseTunes();
    this.start(id, play);
    if (!loop && this.context.state !== 'running')
      setTimeout(() => this.context.state !== 'running' && play.stop(), MAX_DELAY_MS);
    return play;
  }

  private start(id: string, play: Play): void {
    this.decode(id)?.then((sound) => sound && play.start(sound));
  }

  /** Decodes a sound. If that fails, it is silent and is tried again at its next play. */
  private decode(id: string): Promise<AudioBuffer | undefined> | undefined {
    const file = this.files.get(id);
    if (!file || this.decoded.has(id)) return this.decoded.get(id);
    const sound = file
      .arrayBuffer()
      .then((bytes) => this.context.decodeAudioData(bytes))
      .catch((error) => {
        console.warn(`The sound ${id} can't be read:`, error);
        this.decoded.delete(id);
        return undefined;
      });
    this.decoded.set(id, sound);
    return sound;
  }

  /** Removes decoded tunes that neither play nor come next. */
  private releaseTunes(): void {
    for (const [id, { size }] of this.files) {
      const needed = size < TUNE_BYTES || id === this.next || this.plays.get(id)?.some(({ over }) => !over);
      if (!needed) this.decoded.delete(id);
    }
  }

  private get loudness(): number {
    return this.master.muted ? 0 : this.master.volume;
  }

  private adjust(): void {
    this.output.gain.setTargetAtTime(this.loudness, this.context.currentTime, FADE_SECONDS / 4);
  }
}

class Play implements Sound {
  over = false;
  private readonly requested = performance.now();
  private startTime = 0;
  private source!: AudioBufferSourceNode;
  private output!: GainNode;

  constructor(
    master: AudioNode,
    readonly loop: boolean,
    private readonly from: number,
    private readonly lasts?: number,
  ) {
    this.connect(master);
  }

  private connect(master: AudioNode, gain = 1): void {
    this.source = new AudioBufferSourceNode(master.context, { loop: this.loop });
    this.output = new GainNode(master.context, { gain });
    this.source.connect(this.output);
    this.output.connect(master);
    this.source.onended = () => {
      this.over = true;
      this.output.disconnect();
      this.source.buffer = null;
    };
  }

  start(sound: AudioBuffer): void {
    if (this.over) return;
    this.startTime = this.output.context.currentTime;
    this.source.buffer = sound;
    this.source.start(0, this.from, this.lasts);
  }

  /** Starts again in a new context. Sounds that play once are dropped after `MAX_DELAY_MS`. */
  restart(master: AudioNode): void {
    const { buffer } = this.source;
    this.source.onended = null;
    this.over ||= !this.loop && performance.now() - this.requested > MAX_DELAY_MS;
    if (this.over) return;
    this.connect(master, this.volume);
    if (buffer) this.start(buffer);
  }

  get volume(): number {
    return this.output.gain.value;
  }

  set volume(volume: number) {
    this.output.gain.value = volume;
  }

  stop(): void {
    if (this.over) return;
    this.over = true;
    if (!this.source.buffer) return;
    const { currentTime } = this.output.context;
    // A sound that began while the browser was silent needs no fade-out.
    const end = currentTime + (currentTime > this.startTime ? FADE_SECONDS : 0);
    this.output.gain.setValueAtTime(this.volume, currentTime);
    this.output.gain.linearRampToValueAtTime(0, end);
    this.source.stop(end);
  }
}

/** For browsers without Web Audio, such as an iPhone in Lockdown Mode. */
export const silence: SoundPlayer & Pick<BrowserSounds, 'load'> = {
  volume: 1,
  muted: false,
  load() {},
  getReady() {},
  play: () => ({ volume: 1, stop() {} }),
};
