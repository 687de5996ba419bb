import { Directory, File, Paths } from 'expo-file-system';

const OWN = 'Files';

/** Where the app and its libraries leave files of the user in the phone's cache. */
const folders = [OWN, 'ImagePicker', 'ImageManipulator', 'DocumentPicker', 'Camera', 'Print'];

export function newCacheFile(name: string): File {
  const folder = new Directory(Paths.cache, OWN);
  folder.create({ idempotent: true });
  return new File(folder, name);
}

/** Photos and files that were picked for a form. They are among the user's private files, which signing out removes. */
export const pickedFolder = () => new Directory(Paths.document, 'private', 'picked');

const existing = () => folders.map(name => new Directory(Paths.cache, name)).filter(({ exists }) => exists);

export const emptyCache = () => existing().forEach(folder => folder.delete());

const WEEK = 7 * 24 * 60 * 60_000;

/** The addresses of those that haven't changed for a week. */
export const oldFiles = (): string[] =>
  [...existing(), pickedFolder()]
    .flatMap(folder => (folder.exists ? folder.list() : []))
    .filter(entry => entry instanceof File)
    .filter(({ lastModified }) => lastModified !== null && lastModified < Date.now() - WEEK)
    .map(({ uri }) => uri);
