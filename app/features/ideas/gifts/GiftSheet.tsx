/*
 * Takes a number of points, checks it against a minimum and requests the exchange. `useForm` keeps
 * the typed text and runs `validate` and `send`; both turn the text into a number with
 * `readNumber`, so the amount checked is the amount sent. The new totals go to the parent through
 * `onSent`.
 */
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { FormItem } from '@/components/inputs/FormItem';
import { NumberField } from '@/components/inputs/NumberField';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { meansDecimals } from '@/components/quantities/decimals';
import { scaleSize } from '@/theme';
import { readNumber } from '@/utils/numbers';
import { collectErrors } from '@/utils/validation';

import { requestDoiQua_IdeasReport } from './requests';
import type { DiemCaNhanItem } from './types';

/**
 * Inclusive: 20 points are accepted, 19 are refused. The error text and the placeholder are built
 * from it, so they follow any change.
 */
const LEAST = 20;

interface Props {
  onClose: () => void;
  /** Gets the point totals after the exchange request. */
  onSent: (totals: DiemCaNhanItem) => void;
}

/** Asks how many points shall become a gift. */
export function GiftSheet({ onClose, onSent }: Props) {
  const form = useForm(
    { diem: '' },
    {
      // Text that gives no number counts as 0 and therefore fails the minimum, as an empty field
      // does.
      validate: ({ diem }) =>
        collectErrors({ diem: [(readNumber(diem) ?? 0) < LEAST, `Vui lòng nhập từ ${LEAST} điểm trở lên`] }),
      send: async ({ diem }) => {
        // A falsy answer ends the submission before any request, and the sheet isn't closed from
        // here, so the amount can be corrected.
        if (!(await meansDecimals([diem]))) return;
        // Sends the number that was read, written back as a string, instead of the text as typed.
        return requestDoiQua_IdeasReport(String(readNumber(diem)), ({ results }) => {
          // Runs with the reply, since it needs `results`: the sheet is closed first, then the
          // parent gets the totals.
          onClose();
          onSent(results);
        });
      },
      about: 'gift',
    },
  );
  return (
    <BottomSheet visible onClose={onClose} title="Đổi quà" form={form}>
      <View style={styles.sheet}>
        <FormItem error={form.errors.diem}>
          <NumberField
            autoFocus
            label="Số điểm muốn đổi"
            value={form.value.diem}
            onChange={diem => form.change({ diem })}
            placeholder={`Ít nhất ${LEAST} điểm`}
          />
        </FormItem>
        <AppButton label="Xác nhận" role="do" disabled={form.sending} onPress={() => form.submit()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ sheet: { gap: scaleSize(14) } });
