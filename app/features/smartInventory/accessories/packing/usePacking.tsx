/*
 * Runs the sheet in which accessories are put into a carton, for a caller that supplies the
 * wording, the quantity rule and the request. Calling `pack` loads the carton and its lines into
 * one form and opens the sheet; typing changes the lines held there, and the button submits them.
 * The form asks the rule for a refusal and sends only the lines that the rule picks. A successful
 * reply closes the sheet, empties the lines and is then passed on.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import type { Reply } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { ExitRow } from '@/components/layers/ExitRow';
import { emptySign } from '@/components/lists/parts';
import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { AppColors, AppTexts, heightShare, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { useAdded } from '../../documents/useAdded';
import type { Accessory, CartonItem } from '../types';
import type { PackedAmounts } from './rule';

export interface Packing<Line> {
  sheetTitle: string;
  button: string;
  /** From `packingRule`. */
  rule: QuantityRule<Line>;
  /**
   * Gives the planned and packed figures that are shown with a line; what may be typed is left to
   * `rule`.
   */
  amountsOf: (line: Line) => PackedAmounts;
  /**
   * It must call `onSuccess` only once the lines are stored, because that call closes the sheet
   * and drops what was typed.
   */
  send: (id_Carton: number, lines: Line[], onSuccess: (reply: Reply) => void) => AppAction;
}

/**
 * Names the quantity field of a line by type, item code, colour and size, since several lines can
 * share an item code.
 */
const labelOf = (line: Accessory) =>
  phrase`Số lượng ${line.tenChungLoaiVatTu} ${line.maHang} ${line.tenMau_VatTu} ${line.tenCo_VatTu}`;

/**
 * Puts accessories of an inspection or a bill into a carton: `pack` opens the sheet that asks how much of each, which
 * the screen draws as `sheet`. It is back with what was typed where that wasn't stored.
 */
export function usePacking<Line extends Accessory>(
  { sheetTitle, button, rule, amountsOf, send }: Packing<Line>,
  onPacked: () => void = () => {},
) {
  // Stays true during a send; the sheet is hidden by `form.sending` instead, so a failed send
  // brings it back without another `pack`.
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const added = useAdded(onPacked);
  const form = useForm(
    { carton: undefined as CartonItem | undefined, lines: [] as Line[] },
    {
      // The same rule serves twice: here for the reason not to send, and in `send` for the lines
      // that go out.
      refuse: ({ lines }) => quantitiesToSend(lines, rule).refusal,
      tell: refusal => void dialogs.tell('Lỗi', refusal, 'error'),
      // Without a carton this yields undefined, so no request is built. The form starts that way
      // until `pack` has been called.
      send: ({ carton, lines }) =>
        carton &&
        send(carton.id_Carton, quantitiesToSend(lines, rule).lines, reply => {
          close();
          // Empties the lines before the caller hears of the success, so stored quantities aren't
          // left to be sent again.
          form.load({ lines: [] });
          added(reply);
        }),
    },
  );
  const { carton, lines } = form.value;

  const renderLine = (line: Line) => {
    // The count is highlighted once nothing is left to pack: 100 of 100 and 120 of 100 are, 99 of
    // 100 is not, and 0 of 0 is.
    const { planned, packed } = amountsOf(line);
    return (
      <View style={styles.line}>
        <Text style={AppTexts.strong}>{line.maHang}</Text>
        <Text style={AppTexts.body}>{phrase`${line.tenChungLoaiVatTu} ${line.tenQuyCach}`}</Text>
        <Text style={AppTexts.aside}>{phrase`${line.tenMau_VatTu} ${line.tenCo_VatTu}`}</Text>
        <Text style={[AppTexts.aside, packed >= planned && styles.whole]}>
          Đã nhập {formatNumber(packed) || 0} / {formatNumber(planned) || 0}
        </Text>
      </View>
    );
  };
  return {
    sending: form.sending,
    pack: (into: CartonItem, offered: readonly Line[]) => {
      // Copies the offered lines, since the caller's array is read-only and the form keeps a list
      // of its own. This replaces whatever an earlier opening left behind.
      form.load({ carton: into, lines: [...offered] });
      setOpen(true);
    },
    sheet: (
      <BottomSheet
        visible={open && !form.sending}
        onClose={close}
        form={form}
        label={sheetTitle}
        header={<ExitRow title={sheetTitle} exit="Thoát" onClose={close} />}
        scrolls={false}
        style={styles.sheet}
      >
        <Text style={styles.carton}>{phrase`Thùng ${carton?.qrCode} ${carton?.maHang ?? '(trống)'}`}</Text>
        <ScrollView style={styles.lines} keyboardShouldPersistTaps="handled">
          {lines.length === 0 && emptySign(Strings.common.emptyList)}
          <QuantityLines
            lines={lines}
            rule={rule}
            labelOf={labelOf}
            placeholderOf={({ donViTinh }) => donViTinh}
            onChange={change => form.change(held => ({ lines: change(held.lines) }))}
            renderLine={renderLine}
          />
        </ScrollView>
        <ButtonBar
          buttons={[{ label: button, disabled: lines.length === 0, onPress: () => form.submit() }]}
        />
      </BottomSheet>
    ),
  };
}

const styles = StyleSheet.create({
  sheet: { height: heightShare(80) },
  carton: { ...AppTexts.note, paddingHorizontal: scaleSize(12), paddingTop: scaleSize(8) },
  lines: { flex: 1, paddingHorizontal: scaleSize(12) },
  line: { gap: scaleSize(2) },
  whole: { backgroundColor: AppColors.accent_winform },
});
