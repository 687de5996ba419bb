import { createContext, use } from 'react';

import type { MaybeList } from '@/utils/common';

import type { Loadable } from '../hooks/useLoad';

/**
 * What a field or sheet offers. Entries that have to be read can be missing, so it is told how: `read` takes what
 * `useFetch` or `useLoad` gives. They are asked for again where it is opened without them.
 */
export type Entries<T> = { items: readonly T[]; read?: Loadable } | { items: MaybeList<T>; read: Loadable };

/** The list above which a field stands: what the field offers comes with the first page. */
export const ListBelow = createContext<Loadable | undefined>(undefined);

export function useEntriesRead(items: MaybeList<unknown>, read: Loadable | undefined) {
  const below = use(ListBelow);
  return read ?? (items?.length ? undefined : below);
}
