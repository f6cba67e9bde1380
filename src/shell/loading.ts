const MAX_REQUESTS = 20;
/** The longest time in which a request receives no byte. */
const TIMEOUT_MS = 10_000;
/** The time until failed files are requested again. After a round that brings nothing it grows. */
const RETRY_DELAY_MS = 250;
const MAX_RETRY_DELAY_MS = 300_000;
/** The shortest time between requests to a server that can't be reached. */
const MIN_POLL_MS = 1000;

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
  const manifest = await request(address).then((file) => file?.text().then(JSON.parse).catch(console.warn));
  return manifest ?? wait(MIN_POLL_MS).then(() => loadManifest(renew(address)));
}

/**
 * Loads files in rounds: those that fail are requested again in the next one. It resolves once all files have come, or
 * after a round that brings nothing although the server answers. Further rounds follow, less and less often, so that each
 * file is used whenever it comes.
 */
export async function loadFiles(files: Download[], handleProgress = (_part: number) => {}): Promise<void> {
  let done = 0;
  const finish = async ({ use }: Download, file: Blob) => {
    await Promise.resolve(file).then(use).catch(console.warn);
    handleProgress(++done / files.length);
  };

  /** `delay` is the time before this round, or 0 for the first one. */
  const loadRound = async (wanted: Download[], delay = 0): Promise<void> => {
    const waiting = wanted.values();
    const failed: Download[] = [];
    const transfer = async (_: unknown, index: number) => {
      // A busy server would refuse the same files if they were requested together again.
      await wait((delay * index) / MAX_REQUESTS);
      let failures = 0;
      for (const file of waiting) {
        const answer = await request(delay ? renew(file.src) : file.src);
        if (answer) await finish(file, answer);
        else failed.push(file);
        failures = answer ? 0 : failures + 1;
        // After two failures in a row this transfer ends, to spare a busy server.
        if (failures === 2) break;
      }
    };
    await Promise.all(Array.from({ length: MAX_REQUESTS }, transfer));
    const left = [...waiting, ...failed];
    if (left.length === 0) return;

    const nothingCame = delay > 0 && left.length === wanted.length;
    // The game doesn't begin if only the network was lost during the round. A longer delay means that it has begun.
    const inVain = nothingCame && (delay > RETRY_DELAY_MS || (await findServer()));
    const nextDelay = inVain ? Math.min(4 * Math.max(delay, MIN_POLL_MS), MAX_RETRY_DELAY_MS) : RETRY_DELAY_MS;
    const rest = awaitServer(nextDelay).then(() => loadRound(left, nextDelay));
    if (!inVain) await rest;
  };
  await loadRound(files);
}

/** Whether the server delivers a small file. */
const findServer = async () => (await request(renew('page.css'))) !== undefined;

/** Waits for some time, and then until the server answers. */
async function awaitServer(delay: number): Promise<void> {
  await wait(delay);
  if (!(await findServer())) await awaitServer(Math.max(delay, MIN_POLL_MS));
}

const wait = (ms: number) => new Promise((over) => setTimeout(over, ms));

/** Changes an address, so that the browser doesn't answer with a copy. */
const renew = (address: string) => `${address.split('?')[0]}?${Date.now()}`;

/** Requests a file, and returns undefined if it doesn't come. */
async function request(address: string): Promise<Blob | undefined> {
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
  return came ? response : undefined;
}

/** Some networks answer with a web page of their own. Some servers call all files web pages, so the text decides. */
const isWebPage = async (file: Blob) => file.type.includes('html') && /^\s*</.test(await file.slice(0, 1000).text());
