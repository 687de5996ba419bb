/*
 * Lets the user tick the approved months of a year in a sheet and save them. The sheet waits for
 * the loaded month numbers before it mounts the form, which turns them into one tick for each
 * month. Submitting sends the ticks with the states known to the form; after a save the sheet
 * closes and the caller receives the profit.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import type { FetchResult } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { CheckRow } from '@/components/rows/CheckRow';
import { Strings } from '@/i18n';
import type { OnError } from '@/store/workers';
import { scaleSize } from '@/theme';

import { MONTHS, ticksOf } from './approvedMonths';
import { saveApprovalProfitMonths } from './requests';
import type { Profit } from './types';

interface SheetProps {
  year: number;
  /** Numbers of the approved months. */
  months: FetchResult<number[]>;
  visible: boolean;
  onClose: () => void;
  /**
   * Called after `onClose`, with the profit that the save handed back.
   */
  onSaved: (profit: Profit) => void;
  onError: OnError;
}

/** Sheet to choose the approved months of a year; the form appears once the current ones are loaded. */
export const ApproveMonths = ({ year, months, visible, onClose, onSaved, onError }: SheetProps) => (
  <BottomSheet visible={visible} onClose={onClose} title={`Duyệt lợi nhuận năm ${year}`}>
    {months.data ? (
      <Months
        approved={months.data}
        year={year}
        onError={onError}
        onSaved={profit => {
          // Closing hangs on `onSaved` alone, so a call of just `onError` leaves the sheet open.
          onClose();
          onSaved(profit);
        }}
      />
    ) : (
      <LoadingOrRetry dataSource={months} label="Các tháng đã duyệt" failed="chưa tải được" />
    )}
  </BottomSheet>
);

/**
 * `approved` is the plain list, not the fetch result, so the form has real values from its first
 * render.
 */
type Props = Pick<SheetProps, 'year' | 'onSaved' | 'onError'> & { approved: number[] };

function Months({ year, approved, onSaved, onError }: Props) {
  // The value has all twelve months as keys: approved months 1 and 3 give true for 1 and 3 and
  // false for the other ten.
  const { value, change, fillUntouched, sending, submit } = useForm(() => ticksOf(approved), {
    about: year,
    // `known` goes along because a merge such as `monthsOnNewest` needs a base to tell the user's
    // changes from those of colleagues.
    send: (ticks, _, known) => saveApprovalProfitMonths(year, ticks, known, onSaved, onError),
  });
  // Wrapped as an effect event so the effect below calls the latest `fillUntouched` without
  // depending on it. It thus runs when `approved` changes, not whenever the form hands out a new
  // function.
  const fillIn = useEffectEvent(fillUntouched);
  // Takes over the months that colleagues have approved meanwhile.
  useEffect(() => fillIn(ticksOf(approved)), [approved]);
  return (
    <>
      <View style={styles.months}>
        {MONTHS.map(month => (
          <CheckRow
            key={month}
            title={`Tháng ${month}`}
            checked={value[month]}
            onChange={ticked => change({ [month]: ticked })}
            style={styles.month}
          />
        ))}
      </View>
      <AppButton
        label={Strings.common.buttonAccept}
        disabled={sending}
        onPress={() => submit()}
        style={styles.button}
      />
    </>
  );
}

/**
 * Three months of 33% fit on a line; at 34% the third would wrap and the quarters would break up.
 */
const styles = StyleSheet.create({
  months: { flexDirection: 'row', flexWrap: 'wrap' },
  // A quarter of the year a line.
  month: { width: '33%' },
  button: { marginTop: scaleSize(14) },
});
