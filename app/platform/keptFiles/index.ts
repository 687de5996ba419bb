import { Directory, File, Paths } from 'expo-file-system';

import { randomID } from '@/utils/ids';

import { pickedFolder } from '../files/cache';

/** Among the user's private files, which signing out removes. */
const folder = () => new Directory(Paths.document, 'private', 'kept');

/**
 * Copies a file out of the phone's cache, which may be emptied at any time, and gives what to remember of it: an
 * address would no longer be true after an update of the app.
 */
export async function keepFile(uri: string): Promise<string> {
  folder().create({ idempotent: true, intermediates: true });
  const name = randomID();
  await new File(uri).copy(new File(folder(), name));
  return name;
}

/**
 * Moves a picked photo or file out of the phone's cache, which may be emptied before the form is sent, and gives its
 * new address.
 */
export function takeFromCache(uri: string): string {
  if (!uri.startsWith(Paths.cache.uri)) return uri;
  const place = pickedFolder();
  place.create({ idempotent: true, intermediates: true });
  const file = new File(uri);
  file.moveSync(place);
  return file.uri;
}

export const keptFileUri = (name: string): string => new File(folder(), name).uri;

export function dropFile(uri: string) {
  const file = new File(uri);
  if (file.exists) file.delete();
}

export const dropKeptFile = (name: string) => dropFile(keptFileUri(name));

/** Placeholders for the app's folders, as an update of the app moves them on iPhones. */
const folders: [name: string, uri: () => string][] = [
  ['app-cache:', () => Paths.cache.uri],
  ['app-documents:', () => Paths.document.uri],
];

/** Turns a file's address into one that can be persisted; any other text stays as it is. */
export function lastingUri(uri: string): string {
  if (!uri.startsWith('file:')) return uri;
  const [name, start] = folders.find(([, now]) => uri.startsWith(now())) ?? ['', () => ''];
  return name + uri.slice(start().length);
}

/** Turns a persisted address into the file's current one. */
export function presentUri(written: string): string {
  const [name, start] = folders.find(([mark]) => written.startsWith(mark)) ?? ['', () => ''];
  return start() + written.slice(name.length);
}

/** Whether the phone has removed the file since. */
export const isFileGone = (uri: string): boolean => uri.startsWith('file:') && !new File(uri).exists;
