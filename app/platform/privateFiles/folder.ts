import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

import { emptyCache, oldFilesIn, pickedFolder } from '../files/cache';

const inside = (place: Directory) => new Directory(place, 'private');
/**
 * An iPhone backs up all but its cache, which it never empties while the app runs. Android does that to its own, and the
 * app has no backup there.
 */
const folder = () => inside(Platform.OS === 'ios' ? Paths.cache : Paths.document);

export function put(uri: string, name: string): string {
  const place = new File(folder(), name);
  place.parentDirectory.create({ idempotent: true, intermediates: true });
  const file = new File(uri);
  file.moveSync(place, { overwrite: true });
  return file.uri;
}

/** The addresses of the user's files that haven't changed for a week, such as documents opened back then. */
export const oldFiles = (): string[] => oldFilesIn(folder());

export const drop = (uri: string) => new File(uri).delete();

/** Also deletes files that are waiting to be sent, and photos and documents that were sent, unless they are needed. */
export function empty(isNeeded: (name: string) => boolean) {
  emptyCache();
  const picked = pickedFolder();
  for (const file of picked.exists ? picked.list() : []) if (!isNeeded(file.name)) file.delete();
  for (const place of [Paths.document, Paths.cache].map(inside))
    for (const entry of place.exists ? place.list() : []) if (entry.name !== picked.name) entry.delete();
}
