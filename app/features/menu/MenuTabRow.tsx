import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { MenuItem, type MenuItemProps } from '@/components/rows/MenuItem';
import { AppColors, scaleSize } from '@/theme';

/** A row of the menu tab's cards, which draw the lines between them. `iconName` is a Font Awesome glyph. */
export const MenuTabRow = ({ iconName = '', iconComp, ...row }: Omit<MenuItemProps, 'style'>) => (
  <MenuItem
    {...row}
    iconComp={iconComp ?? <Icon set="fa" name={iconName} size={scaleSize(22)} color={AppColors.primary} />}
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { backgroundColor: AppColors.nothing, borderBottomWidth: 0, paddingVertical: scaleSize(16) },
});
