const MAX_REQUESTS = 20;
/** The longest time in which a request receives no byte. */
const TIMEOUT_MS = 10_000;
const MANIFEST_RETRY_DELAY_MS = 1000;
/** The longest pause after a first failure. Each further one triples it, except a file's first refusal. */
const RETRY_DELAY_MS = 250;
const MAX_RETRY_DELAY_MS = 600_000;
/** How long the game waits for each missing file that hasn't been refused, while none comes. */
const PATIENCE_MS = 250;
const MIN_PATIENCE_MS = 750;
/** After this time the game begins with the files that have come. */
const MAX_LOADING_MS = 600_000;

/** A file to load, and what to do with it. */
interface Download {
  src: string;
  use(file: Blob): unknown;
}

type Manifest = Record<'image_manifest' | 'sound_manifest', { src: string; id: string }[]>;

/** Merges lists, each spread evenly. With large sounds among small pictures, the count of files shows the progress. */
export function merge<T>(...lists: T[][]): T[] {
  const spread = lists.flatMap((list) => list.map((item, index) => ({ item, at: index / list.length })));
  return spread.sort((a, b) => a.at - b.at).map(({ item }) => item);
}

/** Requests the manifest until it comes, since there is no game without it. */
export async function loadManifest(address = 'manifest.json?v=0.0.0.'): Promise<Manifest> {
  const { file } = await request(address);
  const manifest = await file?.text().then(JSON.parse).catch(console.warn);
  // A server that is being updated may send it without its lists.
  if (manifest?.image_manifest && manifest.sound_manifest) return manifest;
  return wait(MANIFEST_RETRY_DELAY_MS).then(() => loadManifest(renew(address)));
}

/**
 * Loads files, in their order. Those that fail are requested again, less and less often, and used whenever they come.
 * It resolves when the game can begin: all files have come, or none has come for a long time.
 */
export function loadFiles(files: Download[], handleProgress = (_part: number) => {}): Promise<void> {
  const queue = files.map((file) => ({ ...file }));
  /** The files that have neither come nor been refused. */
  const awaited = new Set<Download>(queue);
  const pauses = new Pauses();
  let done = 0;

  return new Promise((begin) => {
    /** Runs from the first failure since a file came. */
    let patience: ReturnType<typeof setTimeout> | undefined;

    const transfer = async () => {
      let delay = RETRY_DELAY_MS;
      for (let next = queue.shift(); next; next = queue.shift()) {
        const { file, isRefused } = await request(next.src);
        if (file) {
          awaited.delete(next);
          clearTimeout(patience);
          patience = undefined;
          pauses.endOne();
          // Shorter, but not at once the shortest: some servers deliver only a few files a second.
          delay = Math.max(delay / 1.5, RETRY_DELAY_MS);
          await Promise.resolve(file).then(next.use).catch(console.warn);
          handleProgress(++done / files.length);
          if (done === files.length) begin();
          continue;
        }
        next.src = renew(next.src);
        queue.push(next);
        const isFirstRefusal = isRefused && awaited.delete(next);
        if (!patience) {
          patience = setTimeout(begin, Math.max(PATIENCE_MS * awaited.size, MIN_PATIENCE_MS));
          delay = RETRY_DELAY_MS;
        }
        // At random, so that a busy server isn't asked by all transfers at once.
        await pauses.add(delay * Math.random());
        // A first refusal may only mean that the file doesn't exist, not that the server is busy.
        if (!isFirstRefusal) delay = Math.min(3 * delay, MAX_RETRY_DELAY_MS);
      }
    };
    if (files.length === 0) begin();
    setTimeout(begin, MAX_LOADING_MS);
    for (let transfers = 0; transfers < MAX_REQUESTS; transfers++) void transfer();
  });
}

/** Pauses that can be ended early, one at a time. */
class Pauses {
  private readonly ends = new Set<() => void>();

  add(ms: number): Promise<void> {
    return new Promise((over) => {
      const end = () => {
        this.ends.delete(end);
        over();
      };
      this.ends.add(end);
      setTimeout(end, ms);
    });
  }

  endOne(): void {
    const [end] = this.ends;
    end?.();
  }
}

const wait = (ms: number) => new Promise((over) => setTimeout(over, ms));

/** Changes an address, so that the browser doesn't answer with a copy. */
const renew = (address: string) => `${address.split('?')[0]}?${Date.now()}`;

/** Requests a file. `isRefused`: the server answers, but not with this file. */
async function request(address: string): Promise<{ file?: Blob; isRefused: boolean }> {
  const request = new XMLHttpRequest();
  let timeout: ReturnType<typeof setTimeout>;
  const restartTimeout = () => {
    clearTimeout(timeout);
    timeout = setTimeout(() => request.abort(), TIMEOUT_MS);
  };
  await new Promise((over) => {
    request.onprogress = restartTimeout;
    request.onloadend = over;
    request.open('GET', address);
    request.responseType = 'blob';
    request.send();
    restartTimeout();
  });
  clearTimeout(timeout!);
  const { status, response } = request;
  // Some apps deliver files with status 0. Some networks answer with nothing.
  const came = response?.size > 0 && (status === 200 || status === 0) && !(await isWebPage(response));
  // From 429 on, a status means that the server is too busy.
  return { file: came ? response : undefined, isRefused: !came && status > 0 && status < 429 };
}

/**
 * Some networks answer with a web page of their own. Some servers call all files web pages, so the text decides.
 * The type is checked first, since reading the text of all files would delay the game.
 */
async function isWebPage(file: Blob): Promise<boolean> {
  if (!file.type.includes('html')) return false;
  const text = await file.slice(0, 1000).text().catch(console.warn);
  return text === undefined || /^\s*</.test(text);
}
