import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/Icon';
import { AppColors, AppFonts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { OTState } from './OTState';
import type { OTRequest } from './types';

interface Props {
  request: OTRequest;
  onPress: () => void;
}

const Glyph = ({ name }: { name: string }) => (
  <Icon name={name} size={scaleSize(14)} color={AppColors.deepGrey} />
);

export function OTListItem({ request, onPress }: Props) {
  const [start, end] = [request.thoiGianBatDau, request.thoiGianKetThuc].map(time =>
    formatDate(time, 'HH:mm'),
  );
  return (
    <TouchableOpacity style={styles.card} onPress={onPress} role="button">
      <View style={styles.line}>
        <Text style={styles.unit}>{request.tenDonVi}</Text>
        <Text style={styles.days}>{request.soNgayThemGio}/26</Text>
      </View>
      <Text style={styles.text}>
        <Glyph name="time-outline" /> Thời gian: {start} - {end}
      </Text>
      <Text style={styles.text}>
        <Glyph name="people-outline" /> Số người: {request.soNguoi}
      </Text>
      <Text style={styles.text}>
        <Glyph name="document-text-outline" /> Lý do:
      </Text>
      <View style={styles.line}>
        <Text style={styles.reason}>{request.lyDo}</Text>
        <OTState trangThai={request.trangThai} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(8),
    borderWidth: 1,
    marginHorizontal: scaleSize(10),
    padding: scaleSize(10),
  },
  line: { alignItems: 'flex-end', flexDirection: 'row', gap: scaleSize(10), justifyContent: 'space-between' },
  unit: { ...AppFonts.bold, color: AppColors.primary, flex: 1, fontSize: scaleSize(14) },
  days: { ...AppFonts.medium, alignSelf: 'flex-start', color: AppColors.secondary2, fontSize: scaleSize(13) },
  text: {
    ...AppFonts.regular,
    color: AppColors.deepGrey,
    fontSize: scaleSize(13),
    lineHeight: scaleSize(21),
  },
  reason: { ...AppFonts.regular, color: AppColors.primary, flex: 1, fontSize: scaleSize(13) },
});
