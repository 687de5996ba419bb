import type { FormFile } from './formBody';
import { sentCache } from './sentCache';

type Id = string | number;

/** As they lie on this phone. */
const filesOf = (kind: string) => sentCache<readonly FormFile[]>(kind);

/**
 * Not every back end tells where a photo lies there, or what a file is called: this remembers it by the id that it got, or
 * by the record that it belongs to. The ids come in the order of the files.
 */
export function keepSent(kind: string, ids: readonly Id[], files: readonly FormFile[]) {
  // Nobody knows which one is missing.
  if (ids.length !== files.length) return;
  for (const [place, file] of files.entries())
    filesOf(kind).keep(ids[place], [...sentOf(kind, ids[place]), file]);
}

export const sentOf = (kind: string, id: Id) => filesOf(kind).of(id) ?? [];
