import { Directory, File, Paths } from 'expo-file-system';

const folder = () => new Directory(Paths.document, 'private');

export function put(uri: string, name: string): string {
  const place = new File(folder(), name);
  place.parentDirectory.create({ idempotent: true, intermediates: true });
  const file = new File(uri);
  file.moveSync(place, { overwrite: true });
  return file.uri;
}

export const drop = (uri: string) => new File(uri).delete();

export function empty() {
  if (folder().exists) folder().delete();
}
