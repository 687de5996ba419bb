/*
 * Shows a day in a field and lets one tap in a calendar sheet replace it. The field owns the open
 * state, while the value stays with the parent and comes back through `onChange`. The day goes to
 * the calendar as text and returns as a new dayjs object at midnight, so a time of day in the old
 * value isn't kept.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import dayjs from '@/utils/dates';

import { BottomSheet } from '../layers/BottomSheet';
import { SelectField } from '../select/SelectField';
import { DateRangeCalendar } from './DateRangeCalendar';

type Day = ReturnType<typeof dayjs>;

interface Props {
  label: string;
  value: Day;
  /** Closing without a choice changes nothing. */
  onChange: (day: Day) => void;
  stacked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A day, shown as "DD/MM/YYYY" and picked from the calendar. */
export function DateField({ label, value, onChange, ...field }: Props) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <SelectField
        label={label}
        value={value.format('DD/MM/YYYY')}
        onPress={() => setOpen(true)}
        {...field}
      />
      <DayPickerModal
        visible={open}
        title={label}
        value={value}
        onHide={() => setOpen(false)}
        onChange={day => {
          // The picker calls `onHide` only when the sheet is closed, not after a choice, so the
          // choice has to close it here.
          setOpen(false);
          onChange(day);
        }}
      />
    </>
  );
}

interface PickerProps extends Omit<Props, 'label' | 'stacked' | 'style'> {
  visible: boolean;
  title: string;
  onHide: () => void;
}

/** The calendar alone, for places that draw the day in their own way. */
export function DayPickerModal({ visible, title, value, onChange, onHide }: PickerProps) {
  // Also the calendar's key: it reads `initialRange` only when it mounts, so a new value must
  // mount it again.
  const chosen = value.format('YYYY-MM-DD');
  return (
    <BottomSheet visible={visible} onClose={onHide} title={title}>
      <DateRangeCalendar
        key={chosen}
        single
        initialRange={[chosen]}
        onSuccess={day => onChange(dayjs(day))}
      />
    </BottomSheet>
  );
}
