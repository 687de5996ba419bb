import { createContext, use } from 'react';

import type { MaybeList } from '@/utils/common';

import type { Loadable } from '../hooks/useLoad';

/**
 * Entries that a field or sheet offers. If they have to be loaded, pass what `useFetch` or `useLoad` returns as
 * `read`: they are requested again if the field is opened without them.
 */
export type Entries<T> = { items: readonly T[]; read?: Loadable } | { items: MaybeList<T>; read: Loadable };

/** Load state of the list below a field, if the field's entries are loaded with the first page of that list. */
export const ListBelow = createContext<Loadable | undefined>(undefined);

export function useEntriesRead(items: MaybeList<unknown>, read: Loadable | undefined) {
  const below = use(ListBelow);
  return read ?? (items?.length ? undefined : below);
}
