/*
 * Draws the card of one cotton roll: a head with name, place and an optional button, and a body
 * with the details beside the QR code button. The place, the texts and the dates are left out if
 * the roll lacks them, while quantity and size have a line in any case. The card itself keeps no
 * state; the name is worked out from `roll` by the shared rules.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { RollCodeButton } from './RollCode';
import { nameOf } from './rules';
import type { RollOnCard } from './types';

/**
 * `RollCard` is memoised, so it is drawn again when one of these changes identity. An `action`
 * element made anew at each render of the parent has this effect too.
 */
interface Props {
  roll: RollOnCard;
  /** Button at the right of the name. */
  action?: ReactNode;
  /** Message about a problem with the roll. */
  fault?: string | false;
}

const dayOf = (time: string) => formatDate(time, 'DD/MM/YYYY');

/** A roll of cotton with its label: what it is, how much there is of it, and where it lies. */
export const RollCard = memo(function RollCard({ roll, action, fault }: Props) {
  const { tenViTriKho, soPhieuNhapTP, tenLoaiVatTu, tenBoPhan, soLuong, kichThuoc } = roll;
  const { thoiGianTao, thoiGianSua } = roll;
  // The three texts have fixed places in their array, so the index is a stable key even when an
  // empty one is left out.
  return (
    <View style={[commonStyles.card, styles.card]}>
      <View style={styles.head}>
        <Text style={styles.name}>{nameOf(roll)}</Text>
        {tenViTriKho && <Text style={styles.place}>{tenViTriKho}</Text>}
        {action}
      </View>
      <View style={styles.body}>
        <View style={commonStyles.flex}>
          {fault && <Text style={AppTexts.alarm}>{fault}</Text>}
          <Text style={AppTexts.strong}>Số lượng: {soLuong}</Text>
          <Text style={AppTexts.small}>Kích thước: {kichThuoc}</Text>
          {[tenLoaiVatTu, soPhieuNhapTP, tenBoPhan].map(
            (text, index) =>
              !!text && (
                <Text key={index} style={AppTexts.note} numberOfLines={1}>
                  {text}
                </Text>
              ),
          )}
          {thoiGianTao && <Text style={AppTexts.aside}>Ngày tạo: {dayOf(thoiGianTao)}</Text>}
          {thoiGianSua && <Text style={AppTexts.aside}>Ngày sửa: {dayOf(thoiGianSua)}</Text>}
        </View>
        <RollCodeButton roll={roll} />
      </View>
    </View>
  );
});

/**
 * `overflow: 'hidden'` on the card keeps the coloured head inside the card's outline; on the place
 * it cuts the background to the round corners, which iOS needs for texts.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: scaleSize(8), overflow: 'hidden' },
  head: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    flexDirection: 'row',
    gap: scaleSize(8),
    minHeight: scaleSize(44),
    paddingLeft: scaleSize(12),
    paddingRight: scaleSize(6),
  },
  name: { ...AppTexts.strong, flex: 1 },
  place: {
    ...AppTexts.badge,
    backgroundColor: AppColors.deepAccent,
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
  },
  body: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(8),
  },
});
