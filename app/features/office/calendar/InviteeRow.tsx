/*
 * Renders one line with a person's name, position and whether they attend, and is used both by the
 * read-only page and by the field where invitees are chosen.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';

import type { CalendarInvitee } from './types';

/** An invitee; without an answer, they count as attending. */
export function InviteeRow({ hoTen, tenChucVu, xacNhan, thoiGianXacNhan }: CalendarInvitee) {
  // A null or missing xacNhan means attending only while thoiGianXacNhan is empty too. With a time
  // but no xacNhan, or with xacNhan false, the row says "Không tham gia".
  const comes = xacNhan || (xacNhan == null && !thoiGianXacNhan);
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{[hoTen, tenChucVu].filter(Boolean).join(' - ')}</Text>
      <Text style={[styles.answer, !comes && styles.no]}>{comes ? 'Tham gia' : 'Không tham gia'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...commonStyles.linedRow,
    columnGap: scaleSize(10),
    minHeight: scaleSize(36),
    paddingVertical: scaleSize(4),
  },
  name: { ...AppTexts.small, flex: 1 },
  answer: font(12, 'medium600', AppColors.deepAccent),
  no: { color: AppColors.red },
});
