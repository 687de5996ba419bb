import type { FormFile } from './formBody';
import { sentCache } from './sentCache';

type Id = string | number;

/** Sent files, with their addresses on this phone. */
const filesOf = (kind: string) => sentCache<readonly FormFile[]>(kind);

/**
 * Remembers sent files, as not every back end returns a photo's address or a file's name. `ids` are the ids
 * that the files got, in the same order, or those of the records they belong to.
 */
export function keepSent(kind: string, ids: readonly Id[], files: readonly FormFile[]) {
  // If an id is missing, nobody knows which file it would belong to.
  if (ids.length !== files.length) return;
  for (const [index, file] of files.entries())
    filesOf(kind).keep(ids[index], [...sentOf(kind, ids[index]), file]);
}

export const sentOf = (kind: string, id: Id) => filesOf(kind).of(id) ?? [];
