/** Files on their way at the same time. */
const TRANSFERS = 20;

/** A file that the manifest names. */
interface Entry {
  src: string;
  id: string;
}

export interface Manifest {
  image_manifest: Entry[];
  sound_manifest: Entry[];
}

/** Loads everything and says how far it got, from 0 to 1. A file that fails is left out; nothing waits for it. */
export async function loadFiles(
  files: (() => Promise<unknown>)[],
  handleProgress: (part: number) => void,
): Promise<void> {
  const waiting = files.values();
  let done = 0;
  const transfer = async () => {
    for (const load of waiting) {
      await load().catch(() => {});
      handleProgress(++done / files.length);
    }
  };
  await Promise.all(Array.from({ length: TRANSFERS }, transfer));
}

export const loadPicture = ({ src, id }: Entry, pictures: Map<string, HTMLImageElement>): Promise<void> =>
  new Promise((loaded, failed) => {
    const picture = new Image();
    picture.onload = () => {
      pictures.set(id, picture);
      loaded();
    };
    picture.onerror = failed;
    picture.src = src;
  });
