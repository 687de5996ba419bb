import { Directory, File, Paths } from 'expo-file-system';

import { storageItem } from '@/utils/storageItem';

/** For whom, and for which record, a photo is taken. */
export interface PhotoTarget {
  user: string;
  record: string;
  /** The title of the screen. */
  screen: string;
}

/** The target for which the camera or the library is open, and since when. */
const askedFor = storageItem('photos_asked_for', { target: undefined as PhotoTarget | undefined, since: 0 });

/** A phone with little memory closes the app behind its camera: it has to know later for which target that was open. */
export async function pickFor<T>(target: PhotoTarget | undefined, pick: () => Promise<T>): Promise<T> {
  void askedFor.set({ target, since: Date.now() });
  try {
    return await pick();
  } finally {
    void askedFor.clear();
  }
}

export interface PickedBefore {
  target: PhotoTarget;
  uri: string;
}

/**
 * Finds what the camera has written since. The picker's own library returns it only if the phone has warned the
 * app before closing it, which a phone that runs out of memory doesn't do.
 */
function takenSince(since: number): File | undefined {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  if (!folder.exists) return undefined;
  const timeOf = (file: File) => file.lastModified ?? 0;
  return folder
    .list()
    .filter(entry => entry instanceof File)
    .filter(file => file.size > 0 && timeOf(file) >= since)
    .sort((one, other) => timeOf(other) - timeOf(one))[0];
}

async function readInterrupted(): Promise<PickedBefore | undefined> {
  const { target, since } = await askedFor.get();
  if (!target) return undefined;
  await askedFor.clear();
  const file = takenSince(since);
  return file && { target, uri: file.uri };
}

let interrupted: ReturnType<typeof readInterrupted> | undefined;

/**
 * Photo that was taken when the phone closed the app, and the field it is for; undefined once that field has
 * received it.
 */
export const pickedBefore = () => (interrupted ??= readInterrupted());

export const forgetPicked = () => void (interrupted = Promise.resolve(undefined));
