import { FADE, type Sound, type SoundPlayer } from '.';

/** So many plays of one sound are heard together; a further one takes the place of the latest. */
const TOGETHER = 4;
/** Bytes. Decoded, a tune takes up to 30 MB, so what is this large is only decoded while it's heard or comes next. */
const LARGE = 150_000;
/** Milliseconds. Whoever hears a sound later than that doesn't know what it belongs to. */
const LATE = 500;
/** Milliseconds. A clock that says the same after so long stands still. */
const STILL = 500;

/**
 * The game's sounds in a browser, which stays silent until the first press, and again after a phone call.
 * What loops begins then; what was to be heard once is over.
 */
export class BrowserSounds implements SoundPlayer {
  private context!: AudioContext;
  private output!: GainNode;
  /** What the context's clock said at the last look, and when that was. */
  private clock = { said: -1, at: 0 };
  private readonly files = new Map<string, Blob>();
  private readonly decoded = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly plays = new Map<string, Play[]>();
  private readonly master = { volume: 1, muted: false };
  private next?: string;

  constructor({ isMobile }: { isMobile: boolean }) {
    this.open();
    addEventListener('pointerup', () => this.lookAtClock(), true);
    // A mouse is heard as it goes down, a finger as it lifts. A phone call makes the browser wait for the next press.
    for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown'])
      addEventListener(type, () => void this.context.resume(), true);
    // The story stands still in a computer's hidden tab, and its sounds with it. On a phone the game pauses.
    if (!isMobile)
      document.addEventListener('visibilitychange', () =>
        document.hidden ? this.context.suspend() : this.context.resume(),
      );
  }

  private open(): void {
    this.context = new AudioContext();
    this.output = new GainNode(this.context, { gain: this.loudness });
    this.output.connect(this.context.destination);
  }

  /** After a call some phones say that sounds play, or are 'interrupted', for good. Then only a new clock goes on. */
  private lookAtClock(): void {
    const { context } = this;
    const now = performance.now();
    if (now - this.clock.at < STILL) return;
    if (context.state !== 'suspended' && context.currentTime === this.clock.said) {
      this.open();
      for (const play of [...this.plays.values()].flat()) play.beginAnew(this.output);
      void context.close();
    }
    this.clock = { said: this.context.currentTime, at: now };
  }

  /** Nobody waits until it is decoded. */
  load(id: string, file: Blob): void {
    this.files.set(id, file);
    if (file.size < LARGE) this.decode(id);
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
    this.letGo();
    if (next) this.decode(next);
  }

  play(id: string, loop: boolean, from = 0, lasts?: number): Sound {
    const play = new Play(this.output, loop, from, loop ? undefined : lasts);
    const same = (this.plays.get(id) ?? []).filter(({ over }) => !over);
    if (same.length >= TOGETHER) same.pop()!.stop();
    this.plays.set(id, [...same, play]);
    this.letGo();
    this.decode(id)?.then((sound) => sound && play.start(sound));
    if (!loop && this.context.state !== 'running')
      setTimeout(() => this.context.state !== 'running' && play.stop(), LATE);
    return play;
  }

  /** What never arrived is silent. What can't be read is, too, and is tried again at its next play. */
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

  /** Forgets the tunes that neither play nor come next. */
  private letGo(): void {
    for (const [id, { size }] of this.files) {
      const needed = size < LARGE || id === this.next || this.plays.get(id)?.some(({ over }) => !over);
      if (!needed) this.decoded.delete(id);
    }
  }

  private get loudness(): number {
    return this.master.muted ? 0 : this.master.volume;
  }

  private adjust(): void {
    this.output.gain.setTargetAtTime(this.loudness, this.context.currentTime, FADE / 4);
  }
}

class Play implements Sound {
  over = false;
  private readonly asked = performance.now();
  private begun = 0;
  private source!: AudioBufferSourceNode;
  private output!: GainNode;

  constructor(
    master: AudioNode,
    private readonly loop: boolean,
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
    this.begun = this.output.context.currentTime;
    this.source.buffer = sound;
    this.source.start(0, this.from, this.lasts);
  }

  /** In another context, since nothing was heard of it in its own. What was to be heard once, long ago, is over. */
  beginAnew(master: AudioNode): void {
    const { buffer } = this.source;
    Object.assign(this.source, { onended: null, buffer: null });
    this.over ||= !this.loop && performance.now() - this.asked > LATE;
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
    // What began while the browser slept has not been heard yet, and needs no end.
    const end = currentTime + (currentTime > this.begun ? FADE : 0);
    this.output.gain.setValueAtTime(this.volume, currentTime);
    this.output.gain.linearRampToValueAtTime(0, end);
    this.source.stop(end);
  }
}

/** Where a browser has no Web Audio, as on an iPhone in Lockdown Mode, the game plays without a sound. */
export const silence: SoundPlayer & Pick<BrowserSounds, 'load'> = {
  volume: 1,
  muted: false,
  load() {},
  getReady() {},
  play: () => ({ volume: 1, stop() {} }),
};
