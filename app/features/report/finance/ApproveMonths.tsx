import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import type { Reply } from '@/components/hooks/useReply';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { ReadSign } from '@/components/lists/ReadSign';
import { CheckRow } from '@/components/rows/CheckRow';
import { Strings } from '@/i18n';
import type { OnError } from '@/store/workers';
import { scaleSize } from '@/theme';

import { MONTHS, ticksOf } from './approvedMonths';
import { saveApprovalProfitMonths } from './requests';
import type { Profit } from './types';

interface SheetProps {
  year: number;
  /** Those that are approved. */
  months: Reply<number[]>;
  visible: boolean;
  onClose: () => void;
  onSaved: (profit: Profit) => void;
  onError: OnError;
}

/** Says which months of a year are approved, once it is known which ones are. */
export const ApproveMonths = ({ year, months, visible, onClose, onSaved, onError }: SheetProps) => (
  <BottomSheet visible={visible} onClose={onClose} title={`Duyệt lợi nhuận năm ${year}`}>
    {months.reply ? (
      <Months
        approved={months.reply}
        year={year}
        onError={onError}
        onSaved={profit => {
          onClose();
          onSaved(profit);
        }}
      />
    ) : (
      <ReadSign of={months} label="Các tháng đã duyệt" failed="chưa tải được" />
    )}
  </BottomSheet>
);

type Props = Pick<SheetProps, 'year' | 'onSaved' | 'onError'> & { approved: number[] };

function Months({ year, approved, onSaved, onError }: Props) {
  const { value, change, fill, sending, submit } = useForm(() => ticksOf(approved), {
    about: year,
    send: (ticks, _, known) => saveApprovalProfitMonths(year, ticks, known, onSaved, onError),
  });
  const fillIn = useEffectEvent(fill);
  // Others approve months too.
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

const styles = StyleSheet.create({
  months: { flexDirection: 'row', flexWrap: 'wrap' },
  // A quarter of the year a line.
  month: { width: '33%' },
  button: { marginTop: scaleSize(14) },
});
