import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { byPlace, useMenu } from '@/navigation/useMenu';
import { useAppSelector } from '@/store/hooks';
import { AppMetrics } from '@/theme';

import { MenuItem, type MenuItemProps } from '../rows/MenuItem';
import { FeatureScreen } from './FeatureScreen';

export interface MenuRow extends Omit<MenuItemProps, 'paddingHorizontal'> {
  /** Its place among the rows of other features. */
  place?: number;
  /** Asked at each drawing. */
  visible?: () => boolean;
}

interface Props extends Omit<ComponentProps<typeof FeatureScreen>, 'children'> {
  rows?: MenuRow[];
  /** The route under which features add rows to this menu. */
  menu?: App.RouteName;
  /** Whether rows that don't say so themselves end in a chevron. */
  iconRight?: boolean;
}

/** A screen that leads to others, each row for those who may go there. */
export function MenuScreen({ rows = [], menu, iconRight, ...frame }: Props) {
  // Rights are read while drawing.
  useAppSelector(state => state.AuthReducer.user);
  const shown = [...rows.filter(({ visible }) => !visible || visible()), ...useMenu(menu)];
  return (
    <FeatureScreen {...frame}>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {shown.sort(byPlace).map(row => (
          <MenuItem key={row.label} iconRight={iconRight} {...row} />
        ))}
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: AppMetrics.padding } });
