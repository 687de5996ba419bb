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
 * The last good reply of a list, for times without network. It belongs to the user it was given to; where it is
 * true for one day only, `today` names that day, and another day's copy counts as none.
 */
export function phoneCopy<T>(key: string, today?: () => string): PhoneCopy<T> {
  const entry = storageItem<Copy<T> | null>(key, null);
  const now = () => ({ user: AppStore.getState().AuthReducer.user?.userID, day: today?.() });
  return {
    keep: (data: T) => entry.set({ ...now(), data }),
    get: async () => {
      const held = await entry.get();
      const { user, day } = now();
      return held && held.user === user && held.day === day ? held.data : undefined;
    },
  };
}
