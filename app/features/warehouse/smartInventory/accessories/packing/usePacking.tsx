import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ServerMessage } from '@/components/documents/showServerMessage';
import type { QuantityRule } from '@/components/quantities/quantities';
import { type AskLines, useQuantitySheet } from '@/components/quantities/useQuantitySheet';
import type { AppAction } from '@/store/createReducer';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { useAdded } from '../../documents/useAdded';
import type { Accessory, CartonItem } from '../types';
import type { PackedAmounts } from './rule';

export interface Packing<Line> {
  sheetTitle: string;
  button: string;
  /** Returns the ID of the material. */
  idOf: (line: Line) => number;
  /** Created by `packingRule`. */
  rule: QuantityRule<Line>;
  amountsOf: (line: Line) => PackedAmounts;
  send: (id_Carton: number, lines: Line[], onSuccess: (reply: ServerMessage) => void) => AppAction;
}

const labelOf = (line: Accessory) =>
  phrase`Số lượng ${line.tenChungLoaiVatTu} ${line.maHang} ${line.tenMau_VatTu} ${line.tenCo_VatTu}`;

const placeholderOf = ({ donViTinh }: Accessory) => donViTinh;

/**
 * Puts accessories of an inspection or a bill into a carton: `pack` opens a sheet that asks for the quantities,
 * which the screen has to render as `sheet`. If they couldn't be saved, they are restored when it is opened
 * again. `newest` are the accessories to pack, if the screen has loaded them.
 */
export function usePacking<Line extends Accessory>(
  { sheetTitle, button, idOf, rule, amountsOf, send }: Packing<Line>,
  onPacked: () => void = () => {},
  newest?: readonly Line[],
) {
  const [carton, setCarton] = useState<CartonItem>();
  const added = useAdded(onPacked);
  const renderLine = (line: Line) => {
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
  const { offer, sheet } = useQuantitySheet<Line>({
    title: sheetTitle,
    exit: 'Thoát',
    button,
    heading: (
      <Text style={AppTexts.note}>{phrase`Thùng ${carton?.qrCode} ${carton?.maHang ?? '(trống)'}`}</Text>
    ),
    rule,
    // Includes item, colour and size, as there can be several lines of one material.
    idOf: line => [idOf(line), line.maHang, line.tenMau_VatTu, line.tenCo_VatTu],
    labelOf,
    placeholderOf,
    renderLine,
    canSend: (_, offered) => offered.length > 0,
    send: (lines, onSuccess) => carton && send(carton.id_Carton, lines, onSuccess),
    onSent: added,
    newest,
  });
  return {
    sheet,
    pack: (into: CartonItem, lines: readonly Line[], ask?: AskLines<Line>) => {
      setCarton(into);
      offer({ lines, about: into.id_Carton, ask });
    },
  };
}

const styles = StyleSheet.create({
  line: { gap: scaleSize(2) },
  whole: { backgroundColor: AppColors.accent_winform },
});
