import { StyleSheet, View } from 'react-native';

import { NumberField } from '@/components/inputs/NumberField';
import { commonStyles, scaleSize } from '@/theme';

import type { Amounts } from './rules';

interface Props {
  value: Amounts;
  onChange: (changed: Partial<Amounts>) => void;
}

/** Income and expense, side by side. */
export const AmountFields = ({ value, onChange }: Props) => (
  <View style={styles.fields}>
    <NumberField
      amount
      label="Số tiền thu"
      placeholder="0₫"
      value={value.soTien_Thu}
      onChange={soTien_Thu => onChange({ soTien_Thu })}
      style={commonStyles.flex}
    />
    <NumberField
      amount
      label="Số tiền chi"
      placeholder="0₫"
      value={value.soTien_Chi}
      onChange={soTien_Chi => onChange({ soTien_Chi })}
      style={commonStyles.flex}
    />
  </View>
);

const styles = StyleSheet.create({ fields: { columnGap: scaleSize(12), flexDirection: 'row' } });
