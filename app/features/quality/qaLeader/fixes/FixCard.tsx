import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { StateChip } from '@/components/rows/StateChip';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import type { SuaLoiItem } from './types';

interface Props {
  fix: SuaLoiItem;
  isDone: boolean;
  /** Shows who has to repair the error; not needed in the user's own list. */
  named: boolean;
  onPress: () => void;
}

/** An error to be mended: where, why, and what has to be done about it. */
export const FixCard = ({ fix, isDone, named, onPress }: Props) => (
  <TouchableOpacity style={styles.card} onPress={onPress} role="button">
    <View style={styles.head}>
      <Text style={styles.title}>{phrase`${fix.tenPhongBan} · ${fix.maHang}`}</Text>
      <StateChip name={isDone ? 'Đã xử lý' : 'Chưa xử lý'} tone={isDone ? 'done' : 'waits'} />
    </View>
    <View style={styles.head}>
      <Text style={[AppTexts.note, styles.grows]}>{replaceChiNhanh(fix.tenDonVi)}</Text>
      <Text style={AppTexts.caption}>{formatDate(fix.updatedAt || null, 'DD/MM/YYYY HH:mm')}</Text>
    </View>
    {fix.tenTieuChi !== '' && <Text style={AppTexts.body}>{fix.tenTieuChi}</Text>}
    <Field label="Nguyên nhân" text={fix.nguyenNhanLoi} />
    <Field label="Giải pháp" text={fix.giaiPhapXuLy} />
    {named && <Field label="BPXL" text={phrase`${fix.maNS} - ${fix.hoTen}, ${fix.tenChucVu}`} />}
  </TouchableOpacity>
);

const Field = ({ label, text }: { label: string; text: string }) => (
  <Text style={AppTexts.body}>
    <Text style={AppTexts.note}>{label}: </Text>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: AppMetrics.padding, paddingVertical: scaleSize(8), rowGap: scaleSize(2) },
  head: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  title: { ...AppTexts.strong, flex: 1 },
  grows: { flex: 1 },
});
