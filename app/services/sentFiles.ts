import type { FormFile } from './formBody';

type Id = string | number;

/** What has gone up since the app was started, as it lies on this phone. */
const sent = new Map<string, readonly FormFile[]>();
const keyOf = (kind: string, id: Id) => `${kind} ${id}`;

/**
 * Not every back end tells where a photo lies there, or what a file is called: this remembers it by the id that it got, or
 * by the record that it belongs to. The ids come in the order of the files.
 */
export function keepSent(kind: string, ids: readonly Id[], files: readonly FormFile[]) {
  // Nobody knows which one is missing.
  if (ids.length !== files.length) return;
  for (const [place, file] of files.entries()) {
    const key = keyOf(kind, ids[place]);
    sent.set(key, [...(sent.get(key) ?? []), file]);
  }
}

export const sentOf = (kind: string, id: Id) => sent.get(keyOf(kind, id)) ?? [];
