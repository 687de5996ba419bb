import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { AppButton } from '../buttons/AppButton';
import { BottomSheet } from '../layers/BottomSheet';
import { ClearButton } from '../select/ClearButton';
import { DateRangeCalendar } from './DateRangeCalendar';
import { MonthGrid } from './MonthGrid';

export interface Period {
  from: Day;
  /** Last day, included in the period. */
  to: Day;
}

/**
 * `value` is missing if nothing has been chosen yet. For a month or year it can be any day in it; `onChange`
 * gets the first day.
 */
export type PeriodChoice =
  | { kind: 'day' | 'month' | 'year'; value?: Day; onChange: (day: Day) => void }
  | {
      kind: 'range';
      value?: Period;
      onChange: (period: Period) => void;
      /** The user confirms the range with "OK"; otherwise the second tap closes the sheet. */
      withOK?: boolean;
      /** A choice beside the calendar, such as no limit at all. */
      unlimited?: { label: string; onPress: () => void };
    };

export interface Bounds {
  min?: Day;
  /** "today" is the day on which the sheet is opened. */
  max?: Day | 'today';
}

interface Closing {
  onClose: () => void;
  /** Called by the button that clears the choice, which appears only if something is chosen. */
  onClear?: () => void;
}

type PickerProps = PeriodChoice & Bounds & Closing;

const titles = { day: 'Chọn ngày', month: 'Chọn tháng', year: 'Chọn năm', range: 'Chọn thời gian' };

/**
 * Sheet to choose a day, month, year or range, for places that show the choice in their own way: see also
 * `PeriodField`. Closing it without a choice changes nothing.
 */
export const PeriodSheet = ({
  visible,
  title,
  ...picker
}: PickerProps & { visible: boolean; title?: string }) => (
  <BottomSheet visible={visible} onClose={picker.onClose} title={title || titles[picker.kind]}>
    <Picker {...picker} />
    {picker.onClear && isChosen(picker) && (
      <ClearButton
        onPress={() => {
          picker.onClose();
          picker.onClear?.();
        }}
      />
    )}
  </BottomSheet>
);

/** Invalid days count as none: that is what a day missing in the response becomes. */
const known = (day?: Day) => (day?.isValid() ? day : undefined);

const isChosen = (choice: PeriodChoice) =>
  choice.kind === 'range' ? choice.value !== undefined : known(choice.value) !== undefined;

function Picker({ min, max: last, onClose, ...choice }: PickerProps) {
  const max = last === 'today' ? dayjs() : last;
  if (choice.kind === 'range') return <Range {...choice} min={min} max={max} onClose={onClose} />;
  const { kind, onChange } = choice;
  const value = known(choice.value);
  const choose = (day: Day) => {
    onClose();
    onChange(day);
  };
  if (kind !== 'day') return <MonthGrid unit={kind} value={value} min={min} max={max} onChange={choose} />;
  return (
    <DateRangeCalendar
      single
      initialRange={value && [written(value)]}
      min={min && written(min)}
      max={max && written(max)}
      onSuccess={day => choose(dayjs(day))}
    />
  );
}

const written = (day: Day) => day.format('YYYY-MM-DD');

type RangeProps = Extract<PickerProps, { kind: 'range' }> & { max?: Day };

function Range({ value, onChange, withOK, unlimited, min, max, onClose }: RangeProps) {
  const [draft, setDraft] = useState(value);
  const choose = (period: Period) => {
    onClose();
    onChange(period);
  };
  const take = (from: string, to: string) => ({ from: dayjs(from), to: dayjs(to) });
  return (
    <>
      <DateRangeCalendar
        initialRange={value && [written(value.from), written(value.to)]}
        min={min && written(min)}
        max={max && written(max)}
        onBegin={from => setDraft(take(from, from))}
        onSuccess={(from, to) => (withOK ? setDraft : choose)(take(from, to))}
      />
      {unlimited && (
        <AppButton
          label={unlimited.label}
          role="other"
          onPress={() => {
            onClose();
            unlimited.onPress();
          }}
          style={styles.button}
        />
      )}
      {withOK && (
        <AppButton
          label="OK"
          disabled={!draft}
          onPress={() => draft && choose(draft)}
          style={styles.button}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: scaleSize(10) } });
