import { StyleSheet } from 'react-native';

import { MenuItem, type MenuItemProps } from '@/components/rows/MenuItem';
import { AppColors, scaleSize } from '@/theme';

/** A row of the menu tab's cards, which draw the lines between them. Its icons are Font Awesome's. */
export const MenuTabRow = (row: Omit<MenuItemProps, 'style'>) => (
  <MenuItem iconSet="fa" iconColor={AppColors.primary} {...row} style={styles.row} />
);

const styles = StyleSheet.create({
  row: { backgroundColor: AppColors.nothing, borderBottomWidth: 0, paddingVertical: scaleSize(16) },
});
