import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { asList, type MaybeList } from '@/utils/common';

import { Icon } from '../icons/Icon';

export interface Signature {
  tenChucVu?: string | null;
  /** Time of approval, already formatted. */
  thoiGianDuyet?: string | null;
  hoTenNguoiDuyet?: string | null;
  /** Signed to take the document back. */
  cancels?: boolean;
}

/** Who has signed a level of a document, and when. */
export const ApprovalHistoryItem = ({ tenChucVu, thoiGianDuyet, hoTenNguoiDuyet, cancels }: Signature) => (
  <View style={styles.item}>
    <Text style={styles.strong}>{tenChucVu}</Text>
    <Text style={styles.date}>{thoiGianDuyet}</Text>
    <Icon
      name={cancels ? 'close-circle' : 'checkmark-done-circle'}
      size={scaleSize(30)}
      color={cancels ? AppColors.danger : AppColors.deepAccent}
      style={styles.mark}
    />
    <Text style={styles.strong}>{hoTenNguoiDuyet}</Text>
  </View>
);

/** The signatures of a document, wrapping in rows. */
export const Signatures = ({ items }: { items: MaybeList<Signature> }) => (
  <View style={styles.all}>
    {asList(items).map((item, index) => (
      <ApprovalHistoryItem key={index} {...item} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  all: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    paddingVertical: scaleSize(8),
  },
  item: {
    alignItems: 'center',
    marginVertical: scaleSize(10),
    maxWidth: '48%',
    paddingHorizontal: scaleSize(6),
  },
  strong: { ...font(12, 'bold'), textAlign: 'center' },
  date: AppTexts.aside,
  mark: { marginVertical: scaleSize(6) },
});
