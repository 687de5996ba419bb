import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { InForm } from '@/platform/keyboard/inForm';
import { scaleSize } from '@/theme';
import type { Day } from '@/utils/dates';

import type { Clearing } from '../select/clearing';
import { PeriodField } from './PeriodField';
import { TimeField } from './TimeField';

type Props = Clearing & {
  label: string;
  value: Day;
  onChange: (moment: Day) => void;
  /** A day chosen first counts whole: its last minute stands there, not its first. */
  isDeadline?: boolean;
  /** Minutes between two choices. */
  step?: 5 | 15;
  style?: StyleProp<ViewStyle>;
};

/** A day and the time on it, side by side; changing one leaves the other. */
export const DateTimeField = ({
  label,
  value,
  onChange,
  isDeadline = false,
  step,
  style,
  ...clearing
}: Props) => (
  <InForm value>
    <View style={[styles.row, style]}>
      <PeriodField
        required
        {...clearing}
        kind="day"
        label={label}
        value={value}
        onChange={day => {
          const time = value.isValid() ? value : isDeadline ? day.endOf('day') : day.startOf('day');
          onChange(day.hour(time.hour()).minute(time.minute()));
        }}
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
