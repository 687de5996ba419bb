import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TickBox } from '@/components/rows/CheckRow';
import { Row } from '@/components/rows/Row';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import { rounded } from '@/utils/rounding';

import { QuantityCircle } from '../../rows/RollRow';
import type { AttachmentItem } from '../types';

/** Quantity of an item that isn't issued yet. */
export const leftOf = ({ soLuong, soLuong_Xuat }: AttachmentItem) => rounded(soLuong - soLuong_Xuat);

interface Props {
  item: AttachmentItem;
  /** Undefined unless items are being selected. */
  isSelected?: boolean;
  onPress: () => void;
  /** Buttons at the right. */
  renderRight?: () => ReactNode;
}

/** Item in its carton, with the quantity that is left. */
export const ItemRow = ({ item, isSelected, onPress, renderRight }: Props) => (
  <View style={styles.row}>
    <Row
      style={styles.item}
      onPress={onPress}
      {...(isSelected !== undefined && { role: 'checkbox', 'aria-checked': isSelected })}
    >
      {isSelected !== undefined && <TickBox ticked={isSelected} />}
      <QuantityCircle value={leftOf(item)} />
      <View style={commonStyles.flex}>
        <Text style={AppTexts.strong}>{item.maHang}</Text>
        <Text style={AppTexts.small}>{phrase`${item.tenChungLoaiVatTu} ${item.tenQuyCach}`}</Text>
        <Text style={AppTexts.aside}>{phrase`${item.tenMau} ${item.tenCo}`}</Text>
        <Text style={AppTexts.aside}>{item.qrcode ?? 'Chưa dán mã QR'}</Text>
      </View>
    </Row>
    {renderRight && <View style={styles.right}>{renderRight()}</View>}
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: scaleSize(8),
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: scaleSize(12),
  },
  item: {
    alignItems: 'center',
    // With a large font size the buttons stand below, as the name would be squeezed beside them.
    flexBasis: scaleSize(150),
    flexDirection: 'row',
    flexGrow: 1,
    gap: scaleSize(10),
    paddingVertical: scaleSize(8),
  },
  right: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8), marginLeft: 'auto' },
});
