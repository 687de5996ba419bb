import { Directory, File, Paths } from 'expo-file-system';

import { randomID } from '@/utils/ids';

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

export const keptFileUri = (name: string): string => new File(folder(), name).uri;

export function dropKeptFile(name: string) {
  const file = new File(folder(), name);
  if (file.exists) file.delete();
}
