import { LayoutAnimation, StyleSheet, Text } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { Toggle } from '../buttons/Toggle';
import { Icon } from '../icons/Icon';

interface Props {
  title: string;
  open: boolean;
  onTurn: () => void;
  color?: string;
}

/** The bar over a part that folds: filled while it is folded, so that it can be told from what stands open. */
export function FoldBar({ title, open, onTurn, color = AppColors.secondary2 }: Props) {
  const ink = open ? color : AppColors.white;
  return (
    <Toggle
      style={[styles.bar, { backgroundColor: open ? AppColors.grey1 : color }]}
      activeOpacity={0.8}
      onPress={() => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        onTurn();
      }}
      role="button"
      aria-expanded={open}
    >
      <Text style={[styles.title, { color: ink }]}>{title}</Text>
      <Icon name={open ? 'chevron-up' : 'chevron-down'} size={scaleSize(20)} color={ink} />
    </Toggle>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(12),
  },
  title: { ...AppTexts.strong, flex: 1 },
});
