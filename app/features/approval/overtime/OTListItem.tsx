import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { StateChip } from '@/components/rows/StateChip';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { otState } from './states';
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
        <StateChip {...otState(request.trangThai)} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    ...commonStyles.card,
    marginHorizontal: scaleSize(10),
    padding: scaleSize(10),
  },
  line: { alignItems: 'flex-end', flexDirection: 'row', gap: scaleSize(10), justifyContent: 'space-between' },
  unit: { ...AppTexts.strong, flex: 1 },
  days: { ...AppTexts.link, alignSelf: 'flex-start' },
  text: {
    ...AppTexts.note,
    lineHeight: scaleSize(21),
  },
  reason: { ...AppTexts.small, flex: 1 },
});
