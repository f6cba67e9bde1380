const MAX_REQUESTS = 20;
/** With HTTP/1.1, a browser sends only this many requests at a time. The others wait. */
const MAX_CONNECTIONS = 6;
/** The longest time in which no request receives a byte. */
const TIMEOUT_MS = 10_000;
const RETRY_DELAY_MS = 1000;
const MAX_EMPTY_ROUNDS = 5;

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
  const answer = await request(address);
  const manifest = answer instanceof Blob && (await answer.text().then(JSON.parse).catch(console.warn));
  return manifest || wait().then(() => loadManifest(renew(address)));
}

/**
 * Loads files in rounds: those that fail are requested again in the next one. Missing files are left out at once. After a
 * round that brings nothing, files that were refused earlier are left out; after several such rounds, all others.
 */
export async function loadFiles(files: Download[], handleProgress = (_part: number) => {}): Promise<void> {
  const refused = new Set<Download>();
  let emptyRounds = 0;
  let done = 0;
  const finish = async ({ src, use }: Download, answer: Answer) => {
    if (answer instanceof Blob) await Promise.resolve(answer).then(use).catch(console.warn);
    else console.warn(`There is no ${src}`);
    handleProgress(++done / files.length);
  };

  for (let left = files; left.length > 0; ) {
    const doneBefore = done;
    const refusedBefore = new Set(refused);
    const waiting = left.values();
    const failed: Download[] = [];
    const transfer = async () => {
      let previous: Answer | undefined;
      for (const file of waiting) {
        const answer = await request(refusedBefore.has(file) ? renew(file.src) : file.src);
        if (answer instanceof Blob || answer === 'missing') await finish(file, answer);
        else failed.push(file);
        if (answer === 'refused' || answer === 'silent') refused.add(file);
        // After failures the round ends early, to spare a busy server.
        if (answer === 'silent' || (answer === 'failed' && previous === 'failed')) break;
        previous = answer;
      }
    };
    await Promise.all(Array.from({ length: MAX_REQUESTS }, transfer));
    left = [...waiting, ...failed];

    // An empty round only counts if the server could be reached.
    emptyRounds = done === doneBefore && (await findServer()) ? emptyRounds + 1 : 0;
    const isLost = (file: Download) => emptyRounds === MAX_EMPTY_ROUNDS || (emptyRounds > 0 && refusedBefore.has(file));
    for (const file of left.filter(isLost)) await finish(file, 'missing');
    left = left.filter((file) => !isLost(file));
    if (left.length > 0) await wait();
  }
}

/** Waits until the server delivers a small file, and returns whether it did so at once. */
async function findServer(): Promise<boolean> {
  if ((await request(renew('page.css'))) instanceof Blob) return true;
  await wait();
  await findServer();
  return false;
}

const wait = () => new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));

/** Changes an address, so that the browser doesn't answer with a copy. */
const renew = (address: string) => `${address.split('?')[0]}?${Date.now()}`;

type Answer = Blob | 'missing' | 'refused' | 'failed' | 'silent';

function judge({ status, response }: XMLHttpRequest): Answer {
  if (status === 404) return 'missing';
  if (status === 429 || status >= 500) return 'failed';
  // Some apps deliver files with status 0. Some networks answer with a web page of their own.
  return (status === 200 || status === 0) && !response.type.includes('html') ? response : 'refused';
}

const requests = new Set<XMLHttpRequest>();
let timeout: ReturnType<typeof setTimeout>;

const request = (address: string): Promise<Answer> =>
  new Promise((answer) => {
    const request = new XMLHttpRequest();
    request.onprogress = restartTimeout;
    request.onload = () => answer(judge(request));
    request.onerror = () => answer('failed');
    request.onabort = () => answer('silent');
    request.onloadend = () => requests.delete(request);
    request.open('GET', address);
    request.responseType = 'blob';
    request.send();
    requests.add(request);
    restartTimeout();
  });

function restartTimeout(): void {
  clearTimeout(timeout);
  timeout = setTimeout(() => {
    for (const request of [...requests].slice(0, MAX_CONNECTIONS)) request.abort();
    if (requests.size > 0) restartTimeout();
  }, TIMEOUT_MS);
}
