import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import dayjs, { sameDay } from '@/utils/dates';

import { BottomSheet } from '../layers/BottomSheet';
import { SelectField } from '../select/SelectField';
import { DateRangeCalendar } from './DateRangeCalendar';

type Day = ReturnType<typeof dayjs>;

interface Props {
  label: string;
  /** Of the calendar, where the label stands outside the field. */
  title?: string;
  from: Day;
  to: Day;
  /** Closing without a choice changes nothing. */
  onChange: (from: Day, to: Day) => void;
  style?: StyleProp<ViewStyle>;
}

/** A period, shown as one day where it is one, and picked from the calendar with two taps. */
export function DateRangeField({ label, title = label, from, to, onChange, style }: Props) {
  const [open, setOpen] = useState(false);
  const [first, last] = [from, to].map(day => day.format('DD/MM/YYYY'));
  return (
    <>
      <SelectField
        label={label}
        value={sameDay(from, to) ? first : `${first}   ->   ${last}`}
        onPress={() => setOpen(true)}
        style={style}
      />
      <BottomSheet visible={open} onClose={() => setOpen(false)} title={title}>
        <DateRangeCalendar
          initialRange={[from.format('YYYY-MM-DD'), to.format('YYYY-MM-DD')]}
          onSuccess={(start, end) => {
            setOpen(false);
            onChange(dayjs(start), dayjs(end));
          }}
        />
      </BottomSheet>
    </>
  );
}
