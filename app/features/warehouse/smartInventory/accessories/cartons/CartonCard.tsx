/*
 * Shows one carton as a pressable card. A carton with a `maHang` shows its contents; one without
 * shows that it is empty, plus its label's code if it has one. While cartons are being selected,
 * the card acts as a checkbox with a tick in its corner. It is memoised, so it re-renders only
 * when a prop changes identity.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { TickBox } from '@/components/rows/CheckRow';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import type { CartonItem } from '../types';

interface Props {
  carton: CartonItem;
  /** Undefined unless cartons are being selected. */
  isSelected?: boolean;
  /** Wrap the function in `useCallback`, as a warehouse has thousands of cartons. */
  onPress: (carton: CartonItem) => void;
  onLongPress?: (carton: CartonItem) => void;
}

/**
 * Missing values leave a falsy entry, which the filter drops. With a colour of Red, no size, no
 * location and a quantity of 12, what remains is the name, `Color: Red` and `Qty: 12`. The
 * quantity line is a non-empty text even for 0, so it stays.
 */
const linesOf = ({
  tenChungLoaiVatTu,
  tenMau_VatTu,
  tenCo_VatTu,
  soLuong_PhuLieu,
  ma_ViTriKho,
}: CartonItem) =>
  [
    tenChungLoaiVatTu,
    tenMau_VatTu && `Color: ${tenMau_VatTu}`,
    tenCo_VatTu && `Size: ${tenCo_VatTu}`,
    `Qty: ${formatNumber(soLuong_PhuLieu)}`,
    ma_ViTriKho && `Location: ${ma_ViTriKho}`,
  ].filter(Boolean);

/** Carton in a grid of two columns. The colour of its frame shows whether it has a label. */
export const CartonCard = memo(function CartonCard({ carton, isSelected, onPress, onLongPress }: Props) {
  const { maHang, qrCode } = carton;
  // `isSelected` has three states: undefined makes a plain button without a tick box, while false
  // makes an unticked checkbox. Testing it for truth would confuse the two.
  return (
    <Toggle
      style={[styles.card, !qrCode && styles.bare, !maHang && styles.centred]}
      onPress={() => onPress(carton)}
      onLongPress={onLongPress && (() => onLongPress(carton))}
      role={isSelected === undefined ? 'button' : 'checkbox'}
      aria-checked={isSelected}
    >
      {maHang ? (
        <>
          <Text style={styles.item} numberOfLines={2}>
            {maHang}
          </Text>
          {linesOf(carton).map(line => (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ))}
        </>
      ) : (
        <>
          <Text style={styles.empty}>Trống</Text>
          {qrCode && <Text style={styles.empty}>{qrCode}</Text>}
        </>
      )}
      {isSelected !== undefined && (
        <View style={styles.tick}>
          <TickBox ticked={isSelected} />
        </View>
      )}
    </Toggle>
  );
});

/**
 * Two cards of 49.5% take up 99% of the row, which leaves a narrow gap between the columns. The
 * right padding of `item` keeps the text clear of the absolutely placed tick.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.deepAccent,
    borderRadius: scaleSize(6),
    borderWidth: 1,
    minHeight: scaleSize(72),
    padding: scaleSize(8),
    width: '49.5%',
  },
  bare: { borderColor: AppColors.warning },
  centred: { justifyContent: 'center' },
  item: { ...font(14, 'medium600', AppColors.secondary), paddingRight: scaleSize(24) },
  line: { ...AppTexts.aside, fontStyle: 'italic' },
  empty: { ...AppTexts.aside, fontStyle: 'italic', textAlign: 'center' },
  tick: { position: 'absolute', right: scaleSize(6), top: scaleSize(6) },
});
