import { useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useUser } from '@/store/hooks';

import { getDanhSachNhaBep } from './requests';
import { ownKitchen } from './rules';

/** The kitchen whose meals a screen shows: the user's own until another is chosen. */
export function useKitchen(given?: number) {
  const user = useUser();
  const read = useFetch(getDanhSachNhaBep(), { reloads: false });
  const [chosen, choose] = useState(given);
  const cooks = read.data ?? [];
  return { read, cooks, id: chosen ?? ownKitchen(cooks, user), choose };
}

export type Kitchen = ReturnType<typeof useKitchen>;
