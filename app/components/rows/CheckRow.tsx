import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { Toggle } from '../buttons/Toggle';
import { Icon } from '../icons/Icon';

interface Props {
  title: string;
  checked: boolean;
  /** Without it the row can only be read. */
  onChange?: (checked: boolean) => void;
  /** At the right, such as its points. */
  value?: string | number;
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
export const CheckRow = ({ title, checked, onChange, value, style }: Props) => (
  <Toggle
    style={[styles.row, style]}
    disabled={!onChange}
    onPress={() => onChange?.(!checked)}
    role="checkbox"
    aria-checked={checked}
    aria-label={title}
  >
    {onChange ? (
      <TickBox ticked={checked} />
    ) : (
      // A read-only row has a mark instead of a box.
      <Icon
        name={checked ? 'checkmark' : 'remove'}
        size={scaleSize(22)}
        color={checked ? AppColors.green : AppColors.greyMVA}
      />
    )}
    <Text style={styles.title}>{title}</Text>
    {value !== undefined && <Text style={AppTexts.strong}>{value}</Text>}
  </Toggle>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row', minHeight: scaleSize(44) },
  title: { ...AppTexts.body, flex: 1 },
});
