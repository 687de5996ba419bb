import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';

interface Props {
  title: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** The box at the left of what can be ticked. */
export const TickBox = ({ ticked }: { ticked: boolean }) => (
  <Icon
    name={ticked ? 'checkbox' : 'square-outline'}
    size={scaleSize(22)}
    color={ticked ? AppColors.secondary2 : AppColors.greyMVA}
  />
);

/** A yes or no of a form or filter. */
export const CheckRow = ({ title, checked, onChange, style }: Props) => (
  <TouchableOpacity
    style={[styles.row, style]}
    onPress={() => onChange(!checked)}
    role="checkbox"
    aria-checked={checked}
    aria-label={title}
  >
    <TickBox ticked={checked} />
    <Text style={styles.title}>{title}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row', minHeight: scaleSize(44) },
  title: { ...AppTexts.body, flex: 1 },
});
