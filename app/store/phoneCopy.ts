import { storageItem } from '@/utils/storageItem';

import { AppStore } from './AppStore';

interface Copy<T> {
  user?: number;
  day?: string;
  data: T;
}

export interface PhoneCopy<T> {
  keep: (data: T) => Promise<void>;
  get: () => Promise<T | undefined>;
}

/**
 * Persists the last successful response of a list, to show it offline. Only the same user gets it back, and if
 * `today` is given, only on the same day.
 */
export function phoneCopy<T>(key: string, today?: () => string): PhoneCopy<T> {
  const entry = storageItem<Copy<T> | null>(key, null);
  const now = () => ({ user: AppStore.getState().AuthReducer.user?.userID, day: today?.() });
  return {
    // A full phone can't take the copy, but the list has loaded all the same.
    keep: (data: T) => entry.set({ ...now(), data }).catch(console.error),
    get: async () => {
      const held = await entry.get();
      const { user, day } = now();
      return held && held.user === user && held.day === day ? held.data : undefined;
    },
  };
}
