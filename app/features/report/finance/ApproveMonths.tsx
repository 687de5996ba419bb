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
import { toggled } from '@/utils/common';

import { saveApprovalProfitMonths } from './requests';
import type { Profit } from './types';

interface SheetProps {
  year: number;
  /** Those that are approved. */
  months: Reply<number[]>;
  visible: boolean;
  onClose: () => void;
  onSaved: (months: number[], profit: Profit) => void;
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
        onSaved={(saved, profit) => {
          onClose();
          onSaved(saved, profit);
        }}
      />
    ) : (
      <ReadSign of={months} label="Các tháng đã duyệt" failed="chưa tải được" />
    )}
  </BottomSheet>
);

const MONTHS = Array.from({ length: 12 }, (_, place) => place + 1);

type Props = Pick<SheetProps, 'year' | 'onSaved' | 'onError'> & { approved: number[] };

function Months({ year, approved, onSaved, onError }: Props) {
  const { value, change, sending, submit } = useForm(
    { months: approved },
    {
      about: year,
      send: ({ months }) =>
        saveApprovalProfitMonths(year, months, profit => onSaved(months, profit), onError),
    },
  );
  return (
    <>
      <View style={styles.months}>
        {MONTHS.map(month => (
          <CheckRow
            key={month}
            title={`Tháng ${month}`}
            checked={value.months.includes(month)}
            onChange={() =>
              change(({ months }) => ({ months: toggled(months, month).sort((a, b) => a - b) }))
            }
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
