import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { InForm } from '@/platform/keyboard/inForm';
import { scaleSize } from '@/theme';
import { type Day, formatDate } from '@/utils/dates';

import type { Clearing } from '../select/clearing';
import { SelectField } from '../select/SelectField';
import { PeriodSheet } from './PeriodSheet';
import { TimeField } from './TimeField';

type Props = Clearing & {
  label: string;
  value: Day;
  onChange: (moment: Day) => void;
  /**
   * Day to use if the user chooses the time first, such as the record's. Without it they have to choose the day
   * first.
   */
  day?: Day;
  /** Choosing only a day sets the time to the last minute of that day, not to the first. */
  isDeadline?: boolean;
  /** Minutes between two choices. */
  step?: 5 | 15;
  style?: StyleProp<ViewStyle>;
};

/** A day and the time on it, side by side; changing one leaves the other. */
export function DateTimeField({
  label,
  value,
  onChange,
  day,
  isDeadline = false,
  step,
  style,
  ...clearing
}: Props) {
  const [choosesDay, setChoosesDay] = useState(false);
  const chooseDay = () => setChoosesDay(true);
  const none = 'Chưa chọn';
  return (
    <InForm value>
      <View style={[styles.row, style]}>
        <SelectField
          label={label}
          value={formatDate(value, 'DD/MM/YYYY') || none}
          onPress={chooseDay}
          stacked
          style={styles.day}
        />
        {value.isValid() || day ? (
          <TimeField
            label="Giờ"
            value={value}
            day={day}
            onChange={onChange}
            step={step}
            stacked
            style={styles.time}
          />
        ) : (
          <SelectField label="Giờ" value={none} onPress={chooseDay} stacked style={styles.time} />
        )}
        <PeriodSheet
          {...clearing}
          kind="day"
          title={label}
          value={value}
          onChange={chosen => {
            const time = value.isValid() ? value : isDeadline ? chosen.endOf('day') : chosen.startOf('day');
            onChange(chosen.hour(time.hour()).minute(time.minute()));
          }}
          visible={choosesDay}
          onClose={() => setChoosesDay(false)}
        />
      </View>
    </InForm>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSize(10) },
  day: { flex: 3 },
  time: { flex: 2 },
});
