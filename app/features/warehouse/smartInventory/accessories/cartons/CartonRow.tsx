/*
 * Shows a carton as a row: an icon or a tick box, then its contents and label code, and optionally
 * the quantity. Anything from `renderRight` comes last. Selection is decided by whether
 * `isSelected` is defined, so false still shows an unticked box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { TickBox } from '@/components/rows/CheckRow';
import { Row } from '@/components/rows/Row';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import type { CartonItem } from '../types';

interface Props {
  carton: CartonItem;
  /** Undefined unless cartons are being selected. */
  isSelected?: boolean;
  onPress?: () => void;
  showsQuantity?: boolean;
  /**
   * Drawn beside the pressable part and not inside it, so pressing a button here doesn't trigger
   * `onPress`.
   */
  renderRight?: () => ReactNode;
}

/**
 * The checkbox role is spread in only during selection; otherwise the spread of `false` adds
 * nothing, and `Row` keeps its own role. Details without a value yield a falsy entry, for which no
 * line is drawn.
 */
export const CartonRow = ({ carton, isSelected, onPress, showsQuantity, renderRight }: Props) => (
  <View style={styles.row}>
    <Row
      style={styles.carton}
      onPress={onPress}
      {...(isSelected !== undefined && { role: 'checkbox', 'aria-checked': isSelected })}
    >
      {isSelected === undefined ? (
        <Icon name="cube-outline" size={scaleSize(22)} color={AppColors.secondary2} />
      ) : (
        <TickBox ticked={isSelected} />
      )}
      <View style={commonStyles.flex}>
        <Text style={AppTexts.strong}>{carton.maHang ?? 'Trống'}</Text>
        {[
          carton.tenChungLoaiVatTu && `Name: ${carton.tenChungLoaiVatTu}`,
          carton.tenMau_VatTu && `Color: ${carton.tenMau_VatTu}`,
          carton.tenCo_VatTu && `Size: ${carton.tenCo_VatTu}`,
          carton.qrCode && `No: ${carton.qrCode}`,
        ].map(
          line =>
            line && (
              <Text key={line} style={styles.line}>
                {line}
              </Text>
            ),
        )}
      </View>
      {showsQuantity && <Text style={AppTexts.strong}>{formatNumber(carton.soLuong_PhuLieu)}</Text>}
    </Row>
    {renderRight?.()}
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: scaleSize(12) },
  carton: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: scaleSize(12),
    paddingVertical: scaleSize(8),
  },
  line: { ...AppTexts.aside, fontStyle: 'italic' },
});
