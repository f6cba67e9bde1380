import { FADE, type Sound, type SoundPlayer } from '.';

/** So many plays of one sound are heard together; a further one takes the place of the latest. */
const TOGETHER = 4;
/** Bytes. Decoded, a tune takes up to 30 MB, so what is this large is only decoded while it's heard or comes next. */
const LARGE = 150_000;
/** Milliseconds. Whoever hears a sound later than that doesn't know what it belongs to. */
const LATE = 500;

/**
 * The game's sounds in a browser, which stays silent until the first press, and again after a phone call.
 * What loops begins then; what was to be heard once is over.
 */
export class BrowserSounds implements SoundPlayer {
  private readonly context = new AudioContext();
  private readonly output = this.context.createGain();
  private readonly files = new Map<string, Blob>();
  private readonly decoded = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly plays = new Map<string, Play[]>();
  private readonly master = { volume: 1, muted: false };
  private next?: string;

  constructor() {
    this.output.connect(this.context.destination);
    // A mouse is heard as it goes down, a finger as it lifts. A phone call makes the browser wait for the next press.
    for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown'])
      addEventListener(type, () => void this.context.resume(), true);
  }

  async load(id: string, file: Blob): Promise<void> {
    this.files.set(id, file);
    if (file.size < LARGE) await this.decode(id);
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
    const play = new Play(this.context, this.output, loop);
    const same = (this.plays.get(id) ?? []).filter(({ over }) => !over);
    if (same.length >= TOGETHER) same.pop()!.stop();
    this.plays.set(id, [...same, play]);
    this.letGo();
    this.decode(id)?.then((sound) => sound && play.start(sound, from, loop ? undefined : lasts));
    if (!loop && this.context.state !== 'running')
      setTimeout(() => this.context.state !== 'running' && play.stop(), LATE);
    return play;
  }

  /** What never arrived, or can't be read, is silent. */
  private decode(id: string): Promise<AudioBuffer | undefined> | undefined {
    const file = this.files.get(id);
    if (!file || this.decoded.has(id)) return this.decoded.get(id);
    const sound = file
      .arrayBuffer()
      .then((bytes) => this.context.decodeAudioData(bytes))
      .catch((error) => void console.warn(`The sound ${id} can't be read:`, error));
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

  private adjust(): void {
    const { volume, muted } = this.master;
    this.output.gain.setTargetAtTime(muted ? 0 : volume, this.context.currentTime, FADE / 4);
  }
}

class Play implements Sound {
  over = false;
  private begun = 0;
  private readonly source: AudioBufferSourceNode;
  private readonly output: GainNode;

  constructor(
    private readonly context: AudioContext,
    master: AudioNode,
    loop: boolean,
  ) {
    this.source = new AudioBufferSourceNode(context, { loop });
    this.output = new GainNode(context);
    this.source.connect(this.output).connect(master);
    this.source.onended = () => {
      this.over = true;
      this.output.disconnect();
      this.source.buffer = null;
    };
  }

  start(sound: AudioBuffer, from: number, lasts?: number): void {
    if (this.over) return;
    this.begun = this.context.currentTime;
    this.source.buffer = sound;
    this.source.start(0, from, lasts);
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
    const { currentTime } = this.context;
    // What began while the browser slept has not been heard yet, and needs no end.
    const end = currentTime + (currentTime > this.begun ? FADE : 0);
    this.output.gain.setValueAtTime(this.volume, currentTime);
    this.output.gain.linearRampToValueAtTime(0, end);
    this.source.stop(end);
  }
}
