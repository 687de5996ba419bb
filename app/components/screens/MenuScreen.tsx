import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { AppMetrics } from '@/theme';

import { MenuItem, type MenuItemProps } from '../rows/MenuItem';
import { FeatureScreen } from './FeatureScreen';

export interface MenuRow extends Omit<MenuItemProps, 'paddingHorizontal'> {
  /** Asked at each drawing. */
  visible?: () => boolean;
}

interface Props extends Omit<ComponentProps<typeof FeatureScreen>, 'children'> {
  rows: MenuRow[];
}

/** A screen that leads to others, each row for those who may go there. */
export function MenuScreen({ rows, ...frame }: Props) {
  // Rights are read while drawing.
  useAppSelector(state => state.AuthReducer.user);
  return (
    <FeatureScreen {...frame}>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {rows.map(({ visible, ...row }) => (!visible || visible()) && <MenuItem key={row.label} {...row} />)}
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: AppMetrics.padding } });
