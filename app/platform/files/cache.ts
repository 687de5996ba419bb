import { Directory, File, Paths } from 'expo-file-system';

const OWN = 'Files';

/** Where the app and its libraries leave files of the user in the phone's cache. */
const folders = [OWN, 'ImagePicker', 'ImageManipulator', 'DocumentPicker', 'Camera', 'Print'];

export function newCacheFile(name: string): File {
  const folder = new Directory(Paths.cache, OWN);
  folder.create({ idempotent: true });
  return new File(folder, name);
}

export function emptyCache() {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
