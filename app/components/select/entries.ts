import { createContext, use } from 'react';

import type { Told } from '@/utils/common';

import type { Reading } from '../hooks/useRead';

/**
 * What a field or sheet offers. Entries that have to be read can be missing, so it is told how: `read` takes what
 * `useReply` or `useRead` gives. They are asked for again where it is opened without them.
 */
export type Entries<T> = { items: readonly T[]; read?: Reading } | { items: Told<T>; read: Reading };

/** The list above which a field stands: what the field offers comes with the first page. */
export const ListBelow = createContext<Reading | undefined>(undefined);

export function useEntriesRead(items: Told<unknown>, read: Reading | undefined) {
  const below = use(ListBelow);
  return read ?? (items?.length ? undefined : below);
}
