import { FADE, type Sound, type SoundPlayer } from '.';

/** So many plays of one sound are heard together; a further one takes the place of the latest. */
const TOGETHER = 4;
/** Bytes. A tune takes up to 30 MB while it can be heard; what is this large is only decoded as it begins. */
const LARGE = 150_000;

/**
 * The game's sounds in a browser, which stays silent until the first press.
 * What loops begins then; what was to be heard once is over.
 */
export class BrowserSounds implements SoundPlayer {
  private readonly context = new AudioContext();
  private readonly output = this.context.createGain();
  /** What makes each sound ready to play. */
  private readonly sounds = new Map<string, () => Promise<AudioBuffer>>();
  private readonly plays = new Map<string, Play[]>();
  private readonly master = { volume: 1, muted: false };
  private pressed = false;

  constructor() {
    this.output.connect(this.context.destination);
    // A mouse is heard as it goes down, a finger as it lifts. A phone call makes the browser wait for the next press.
    for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown'])
      addEventListener(type, () => this.press(), true);
  }

  async load(id: string, file: Blob): Promise<void> {
    const decode = async () => this.context.decodeAudioData(await file.arrayBuffer());
    if (file.size >= LARGE) this.sounds.set(id, decode);
    else {
      const sound = await decode();
      this.sounds.set(id, async () => sound);
    }
  }

  set volume(volume: number) {
    this.master.volume = volume;
    this.adjust();
  }

  set muted(muted: boolean) {
    this.master.muted = muted;
    this.adjust();
  }

  play(id: string, loop: boolean, from = 0): Sound {
    const play = new Play(this.context, this.output, loop);
    const same = (this.plays.get(id) ?? []).filter(({ over }) => !over);
    if (same.length >= TOGETHER) same.pop()!.stop();
    this.plays.set(id, [...same, play]);
    if (!loop && !this.pressed && this.context.state !== 'running') play.stop();
    // A sound that never arrived is silent.
    this.sounds
      .get(id)?.()
      .then(
        (sound) => play.start(sound, from),
        () => {},
      );
    return play;
  }

  private adjust(): void {
    const { volume, muted } = this.master;
    this.output.gain.setTargetAtTime(muted ? 0 : volume, this.context.currentTime, FADE / 4);
  }

  private press(): void {
    this.pressed = true;
    if (this.context.state !== 'running') void this.context.resume();
  }
}

class Play implements Sound {
  over = false;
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

  start(sound: AudioBuffer, from: number): void {
    if (this.over) return;
    this.source.buffer = sound;
    this.source.start(0, from);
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
    this.output.gain.setValueAtTime(this.volume, currentTime);
    this.output.gain.linearRampToValueAtTime(0, currentTime + FADE);
    this.source.stop(currentTime + FADE);
  }
}
