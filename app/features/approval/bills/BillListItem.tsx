import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { billStatusLabel } from './states';
import type { BillSummaryItem } from './types';

const Glyph = ({ name }: { name: string }) => (
  <Icon name={name} size={scaleSize(14)} color={AppColors.deepGrey} />
);

/** A bill in the list of its kind. */
export function BillListItem({ bill }: { bill: BillSummaryItem }) {
  const { type } = useParams<'ListBill'>();
  return (
    <TouchableOpacity
      style={styles.card}
      onPress={() => navigate(`${type}Screen`, { id: bill.id })}
      role="button"
    >
      <View style={styles.line}>
        <Text style={styles.number}>{bill.soPhieu}</Text>
        <Text style={styles.status}>{billStatusLabel(bill.trangThai, bill.loai)}</Text>
      </View>
      {bill.tenKhachHang !== undefined && (
        <Text style={styles.text} numberOfLines={1}>
          <Glyph name="card-outline" /> {bill.tenKhachHang}
        </Text>
      )}
      <Text style={styles.text}>
        <Glyph name="location-outline" /> {bill.chiNhanh}
        {bill.noiDen ? (
          <>
            {' '}
            <Glyph name="arrow-forward" /> {bill.noiDen}
          </>
        ) : null}
      </Text>
      <View style={[styles.line, styles.wraps]}>
        <Text style={styles.text}>{formatDate(bill.ngayXuat, 'DD/MM/YYYY')}</Text>
        <Text style={styles.content} numberOfLines={1}>
          {bill.noiDung}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    ...commonStyles.card,
    gap: scaleSize(4),
    marginHorizontal: scaleSize(10),
    padding: scaleSize(10),
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10), justifyContent: 'space-between' },
  wraps: { flexWrap: 'wrap' },
  number: { ...AppTexts.strong, flexShrink: 1 },
  status: { ...AppTexts.aside, flexShrink: 0 },
  text: {
    ...AppTexts.note,
    lineHeight: scaleSize(20),
  },
  content: {
    ...AppTexts.fine,
    backgroundColor: AppColors.goldAccent,
    borderRadius: scaleSize(10),
    flexShrink: 1,
    overflow: 'hidden',
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
  },
});
