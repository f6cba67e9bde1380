/** Files on their way at the same time. */
const TRANSFERS = 20;
/** Milliseconds without a byte after which nothing more is expected of a file. */
const PATIENCE = 20_000;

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

/** A file's content. It may take its time, as long as some of it keeps coming. */
export const transfer = (address: string): Promise<Blob> =>
  new Promise((arrived, failed) => {
    const request = new XMLHttpRequest();
    let silence: ReturnType<typeof setTimeout>;
    const listen = () => {
      clearTimeout(silence);
      silence = setTimeout(() => request.abort(), PATIENCE);
    };
    request.onprogress = listen;
    request.onloadend = () => {
      clearTimeout(silence);
      if (request.status === 200) arrived(request.response);
      else failed(new Error(`There is no ${address}`));
    };
    request.open('GET', address);
    request.responseType = 'blob';
    request.send();
    listen();
  });

/** Nobody hears how a typeface comes along. Whatever is written with it waits no longer than that. */
export const loadFont = (face: FontFace): Promise<unknown> =>
  Promise.race([face.load(), new Promise((late) => setTimeout(late, PATIENCE))]);
