import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { InForm } from '@/platform/keyboard/inForm';
import { scaleSize } from '@/theme';
import type { Day } from '@/utils/dates';

import { PeriodField } from './PeriodField';
import { TimeField } from './TimeField';

interface Props {
  label: string;
  value: Day;
  onChange: (moment: Day) => void;
  /** Minutes between two choices. */
  step?: 5 | 15;
  style?: StyleProp<ViewStyle>;
}

/** A day and the time on it, side by side; changing one leaves the other. */
export const DateTimeField = ({ label, value, onChange, step, style }: Props) => (
  <InForm value>
    <View style={[styles.row, style]}>
      <PeriodField
        kind="day"
        label={label}
        value={value}
        // An unreadable value has no time.
        onChange={day => onChange(day.hour(value.hour() || 0).minute(value.minute() || 0))}
        stacked
        style={styles.day}
      />
      <TimeField label="Giờ" value={value} onChange={onChange} step={step} stacked style={styles.time} />
    </View>
  </InForm>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSize(10) },
  day: { flex: 3 },
  time: { flex: 2 },
});
