import { shallowEqual } from 'react-redux';

import type { MenuEntry } from '@/features/manifest';
import { features } from '@/features/registered';
import { useAppSelector } from '@/store/hooks';

export const byPlace = (a: { place?: number }, b: { place?: number }) => (a.place ?? 0) - (b.place ?? 0);

/** The entries that features add to a menu, in its order, without those that the user may not open. */
export const useMenu = (menu?: App.RouteName): MenuEntry[] =>
  useAppSelector(
    () =>
      features
        .flatMap(({ menus }) => (menu && menus?.[menu]) || [])
        .filter(({ visible }) => !visible || visible())
        .sort(byPlace),
    shallowEqual,
  );
