import { Directory, File, Paths } from 'expo-file-system';

const OWN = 'Files';

/** Where the app and its libraries leave files of the user in the phone's cache. */
const folders = [OWN, 'ImagePicker', 'ImageManipulator', 'DocumentPicker', 'Camera', 'Print'];
/** Folder in which Android caches the pictures shown; Android limits its size. */
const PICTURES = 'image_cache';

export function newCacheFile(name: string): File {
  const folder = new Directory(Paths.cache, OWN);
  folder.create({ idempotent: true });
  return new File(folder, name);
}

/** Photos and files that were picked for a form. They are among the user's private files, which signing out removes. */
export const pickedFolder = () => new Directory(Paths.document, 'private', 'picked');

const inCache = (names: string[]) => names.map(name => new Directory(Paths.cache, name));

export function emptyCache() {
  for (const folder of inCache([...folders, PICTURES])) if (folder.exists) folder.delete();
}

const WEEK = 7 * 24 * 60 * 60_000;

/** The addresses of cached and picked files, and of those in `others`, that haven't changed for a week. */
export const oldFilesIn = (...others: Directory[]): string[] =>
  [...inCache(folders), pickedFolder(), ...others]
    .flatMap(folder => (folder.exists ? folder.list() : []))
    .filter(entry => entry instanceof File)
    .filter(({ lastModified }) => lastModified !== null && lastModified < Date.now() - WEEK)
    .map(({ uri }) => uri);
