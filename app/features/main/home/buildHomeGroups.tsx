import { Icon } from '@/components/icons/Icon';
import { AppColors } from '@/theme';

import type { UserRecord } from '../../account/auth/types';
import { features } from '../../registered';
import type { HomeGroups, MenuFunction } from './types';

/** Every function the app knows, as the features declare them. */
const catalogue = () => features.flatMap(({ functions = [] }) => functions);

/**
 * The home grid: the functions the server grants, each completed with its picture. With the icon size alone it
 * gives every function the app knows.
 */
export function buildHomeGroups(iconSize: number, user?: UserRecord, functions?: MenuFunction[]): HomeGroups {
  const known = catalogue();
  const withIcon = (entry: MenuFunction): MenuFunction =>
    entry.image
      ? entry
      : { ...entry, iconComp: <Icon name="apps" size={iconSize} color={AppColors.secondary2} /> };
  if (!user || !functions) return known.map(withIcon);
  return functions
    .map(granted => withIcon({ ...known.find(({ id }) => id === granted.id), ...granted }))
    .sort((a, b) => (a.stt ?? Infinity) - (b.stt ?? Infinity) || 0);
}
