/*
 * Collects a day and a time in one draft moment inside a bottom sheet. The calendar and the time
 * field both write to that draft, and the button hands it to the caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { AppButton } from '../buttons/AppButton';
import { BottomSheet } from '../layers/BottomSheet';
import { DateRangeCalendar } from './DateRangeCalendar';
import { TimeField } from './TimeField';

interface PickerProps {
  /**
   * Runs on "OK" too, just before `onChange`, so it doesn't mean that the user cancelled.
   */
  onClose: () => void;
  onChange: (moment: Day) => void;
}

/** Chooses a day and a time. It starts on the present moment each time, and reports nothing before "OK". */
export const DateTimeSheet = ({
  visible,
  title,
  ...picker
}: PickerProps & { visible: boolean; title: string }) => (
  <BottomSheet visible={visible} onClose={picker.onClose} title={title}>
    <Picker {...picker} />
  </BottomSheet>
);

function Picker({ onClose, onChange }: PickerProps) {
  // A tapped day takes over the hour and minute held here: 14:35 stays 14:35 on the new day, with
  // the seconds at zero.
  const [moment, setMoment] = useState(() => dayjs());
  const choose = () => {
    onClose();
    onChange(moment);
  };
  return (
    <>
      <DateRangeCalendar
        single
        initialRange={[moment.format('YYYY-MM-DD')]}
        onSuccess={day => setMoment(held => dayjs(day).hour(held.hour()).minute(held.minute()))}
      />
      <TimeField label="Giờ" value={moment} onChange={setMoment} />
      <AppButton label="OK" onPress={choose} style={styles.ok} />
    </>
  );
}

const styles = StyleSheet.create({ ok: { marginTop: scaleSize(10) } });
