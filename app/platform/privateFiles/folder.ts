import { Directory, File, Paths } from 'expo-file-system';

const folder = () => new Directory(Paths.document, 'private');

export function put(uri: string, name: string): string {
  folder().create({ idempotent: true });
  const file = new File(uri);
  file.moveSync(new File(folder(), name), { overwrite: true });
  return file.uri;
}

export const drop = (uri: string) => new File(uri).delete();

export function empty() {
  if (folder().exists) folder().delete();
}
