/** Files on their way at the same time. */
const TRANSFERS = 20;
/** Milliseconds without a byte of any file after which all that are on their way are given up. */
const PATIENCE = 10_000;
/** Milliseconds from one look for the server to the next. */
const AGAIN = 1000;
/** So often a file may break off or stay silent while no other comes either. On a busy server one waits long for the others. */
const CHANCES = { broken: 10, silent: 2 };

/** A file that the manifest names. */
export interface Entry {
  src: string;
  id: string;
}

export interface Manifest {
  image_manifest: Entry[];
  sound_manifest: Entry[];
}

/** Several lists as one, each spread evenly over it. With large tunes among small pictures, a count of files tells how much has come. */
export function mixed<T>(...lists: T[][]): T[] {
  const spread = lists.flatMap((list) => list.map((item, index) => ({ item, at: index / list.length })));
  return spread.sort((a, b) => a.at - b.at).map(({ item }) => item);
}

/** Loads everything and says how far it got, from 0 to 1. What fails is left out; nothing waits for it. */
export async function loadFiles(
  files: (() => Promise<unknown>)[],
  handleProgress: (part: number) => void,
): Promise<void> {
  const waiting = files.values();
  let done = 0;
  const transfer = async () => {
    for (const load of waiting) {
      await load().catch(console.warn);
      handleProgress(++done / files.length);
    }
  };
  await Promise.all(Array.from({ length: TRANSFERS }, transfer));
}

/** Files that have come. */
let arrived = 0;

/** A file's content. A phone loses its network for moments, and a busy server refuses: what doesn't come is asked for again. */
export async function transfer(address: string): Promise<Blob> {
  let chances = { ...CHANCES };
  let before = arrived;
  for (;;) {
    const answer = await ask(address);
    if (answer instanceof Blob) {
      arrived++;
      return answer;
    }
    if (arrived > before) chances = { ...CHANCES };
    before = arrived;
    if (answer === 'missing' || --chances[answer] === 0) throw new Error(`There is no ${address}`);
    server ??= findServer();
    await server;
  }
}

/** One looks for the server, and all that wait for it go on together. */
let server: Promise<void> | undefined;

async function findServer(): Promise<void> {
  let answer: Answer;
  do {
    await new Promise((over) => setTimeout(over, AGAIN));
    // A small file, and never the same twice, or a copy that the browser keeps would do for an answer.
    answer = await ask(`page.css?${Date.now()}`);
  } while (answer === 'broken' || answer === 'silent');
  server = undefined;
}

type Answer = Blob | 'missing' | 'broken' | 'silent';

const ask = (address: string): Promise<Answer> =>
  new Promise((answer) => {
    const request = new XMLHttpRequest();
    request.onprogress = listen;
    request.onload = () =>
      answer(request.status === 200 ? request.response : request.status === 404 ? 'missing' : 'broken');
    request.onerror = () => answer('broken');
    request.onabort = () => answer('silent');
    request.onloadend = () => requests.delete(request);
    request.open('GET', address);
    request.responseType = 'blob';
    request.send();
    requests.add(request);
    listen();
  });

/** What is on its way. */
const requests = new Set<XMLHttpRequest>();
let silence: ReturnType<typeof setTimeout>;

/** Something has come, or was just asked for. On a slow network one file waits long for the others, but never all of them. */
function listen(): void {
  clearTimeout(silence);
  silence = setTimeout(() => {
    for (const request of requests) request.abort();
  }, PATIENCE);
}
