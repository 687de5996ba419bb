import { StyleSheet, View } from 'react-native';

import { NumberField } from '@/components/inputs/NumberField';
import { commonStyles, scaleSize } from '@/theme';

import type { Amounts } from './rules';

const fields = [
  { field: 'soTien_Thu', label: 'Số tiền thu' },
  { field: 'soTien_Chi', label: 'Số tiền chi' },
] as const;

interface Props {
  value: Amounts;
  onChange: (changed: Partial<Amounts>) => void;
}

/** Income and expense, side by side. */
export const AmountFields = ({ value, onChange }: Props) => (
  <View style={styles.fields}>
    {fields.map(({ field, label }) => (
      <NumberField
        key={field}
        amount
        label={label}
        placeholder="0₫"
        value={value[field]}
        onChange={text => onChange({ [field]: text })}
        style={commonStyles.flex}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ fields: { columnGap: scaleSize(12), flexDirection: 'row' } });
