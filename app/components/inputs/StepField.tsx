import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/theme';

import { IconButton } from '../buttons/IconButton';
import { NumberField } from './NumberField';

interface Props {
  /** What is counted, to tell its buttons from those of other rows. */
  name: string;
  /** Label of the number field. */
  label: string;
  value: number;
  /** Limits for the buttons. A larger typed number is marked; the form has to refuse it. */
  least?: number;
  most?: number;
  onChange: (value: number) => void;
}

/** A whole number, typed or changed step by step. */
export const StepField = ({ name, label, value, least = 0, most = Infinity, onChange }: Props) => (
  <View style={styles.row}>
    <IconButton
      icon="remove-circle-outline"
      label={`${name}: bớt 1`}
      disabled={value <= least}
      onPress={() => onChange(value - 1)}
    />
    <NumberField
      inLine
      whole
      label={label}
      value={value}
      onChange={text => onChange(Number(text))}
      wrong={value > most}
      style={styles.number}
    />
    <IconButton
      icon="add-circle-outline"
      label={`${name}: thêm 1`}
      disabled={value >= most}
      onPress={() => onChange(value + 1)}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  number: { textAlign: 'center', width: scaleSize(58) },
});
