import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, AppTexts } from '@/theme';

import { Icon } from '../icons/Icon';

export interface HeaderButtonProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** What screen readers say. */
  label?: string;
}

interface GlyphProps extends HeaderButtonProps {
  iconName: string;
  iconSize?: number;
}

/** Screen reader labels of common icons, also for their `-outline` versions. */
const meanings: Record<string, string> = {
  add: 'Thêm',
  'bar-chart': 'Biểu đồ',
  'camera-reverse': 'Đổi camera',
  'checkmark-done': 'Đánh dấu tất cả đã đọc',
  cog: 'Cài đặt',
  'file-excel': 'Xuất Excel',
  filter: Strings.common.filterTitle,
  home: 'Trang chủ',
  'information-circle': 'Thông tin',
  plus: 'Thêm',
  save: Strings.common.buttonSave,
  search: Strings.common.buttonSearch,
};

const meaningOf = (glyph: string) => meanings[glyph.replace(/-outline$/, '')] ?? 'Chức năng khác';

const HeaderTouch = ({ label, style, children, ...touch }: HeaderButtonProps & { children: ReactNode }) => (
  <TouchableOpacity
    activeOpacity={1}
    role="button"
    aria-label={label}
    style={[styles.touch, style]}
    {...touch}
  >
    {children}
  </TouchableOpacity>
);

/** How far the touch area extends beyond the icon: less at the sides, where the next button is. */
const beyond = { side: 8, end: 10 };

export const ButtonAction = ({
  iconName,
  iconSize = 22,
  label = meaningOf(iconName),
  ...touch
}: GlyphProps) => (
  <HeaderTouch label={label} {...touch}>
    <Icon name={iconName} size={iconSize} color={AppColors.white} />
  </HeaderTouch>
);

export function ButtonActionF5({
  iconName,
  iconSize = 22,
  label = meaningOf(iconName),
  ...touch
}: GlyphProps) {
  // Loaded on first use: its table of glyphs is large, and few screens need it.
  const { IconF5 } = require('../icons/IconF5') as typeof import('../icons/IconF5');
  return (
    <HeaderTouch label={label} {...touch}>
      <IconF5 name={iconName} size={iconSize} color={AppColors.white} />
    </HeaderTouch>
  );
}

export const AddButton = (props: HeaderButtonProps) => (
  <ButtonAction {...props} iconName="add-outline" iconSize={30} />
);

interface FilterProps extends HeaderButtonProps {
  iconSize?: number;
  /** Marks the icon: a filter is active, and may be hiding what the user is looking for. */
  filtered?: boolean;
}

export const FilterIconButton = ({ iconSize = 30, filtered, ...touch }: FilterProps) => (
  <HeaderTouch label={filtered ? `${Strings.common.filterTitle}, đang lọc` : meanings.filter} {...touch}>
    <Icon name="filter-outline" size={iconSize} color={AppColors.white} />
    {filtered && <View style={styles.sign} />}
  </HeaderTouch>
);

export const SaveButton = (props: HeaderButtonProps) => <ButtonAction {...props} iconName="save" />;

export const SettingButton = (props: HeaderButtonProps) => <ButtonAction {...props} iconName="cog" />;

export const SearchButton = (props: HeaderButtonProps) => (
  <ButtonAction {...props} iconName="search-outline" iconSize={25} />
);

export const SaveTextButton = (props: HeaderButtonProps) => (
  <HeaderTouch label={Strings.common.buttonSave} {...props}>
    <Text style={styles.text}>{Strings.common.buttonSave}</Text>
  </HeaderTouch>
);

const styles = StyleSheet.create({
  touch: {
    marginHorizontal: -beyond.side,
    marginVertical: -beyond.end,
    paddingHorizontal: beyond.side,
    paddingVertical: beyond.end,
  },
  text: AppTexts.onColour,
  sign: {
    backgroundColor: AppColors.orangeMVA,
    borderColor: AppColors.white,
    borderRadius: 7,
    borderWidth: 2,
    height: 14,
    position: 'absolute',
    right: beyond.side - 4,
    top: beyond.end - 2,
    width: 14,
  },
});
