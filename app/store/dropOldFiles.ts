import AsyncStorage from '@react-native-async-storage/async-storage';

import { dropFile } from '@/platform/keptFiles';
import { oldFiles } from '@/platform/privateFiles/folder';

import { keepAll } from './persistAcrossRestarts';

/** In milliseconds: by then all drafts of the last run have been read. */
const PAUSE = 60_000;

/** Deletes photos and documents that were sent or given up long ago: those that no draft names. */
export async function dropOldFiles() {
  // Listed before the pause: a file picked during it may look old, as a copy can keep the date of its original.
  const files = oldFiles();
  if (!files.length) return;
  await new Promise(resolve => setTimeout(resolve, PAUSE));
  await keepAll();
  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const isNamed = (uri: string) => entries.some(([, text]) => text?.includes(uri.split('/').at(-1)!));
  for (const uri of files) if (!isNamed(uri)) dropFile(uri);
}
