import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CheckRow } from '@/components/rows/CheckRow';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { LaborProtectionCheckLine } from './types';

interface Props extends LaborProtectionCheckLine {
  onTick?: (datKo: boolean) => void;
  onNote: () => void;
}

/** A line of a periodic check. */
export const CheckLine = ({ noiDung, datKo, ghiChu, onTick, onNote }: Props) => (
  <View style={styles.line}>
    <View style={styles.texts}>
      <CheckRow title={noiDung} checked={datKo} onChange={onTick} />
      {ghiChu !== '' && <Text style={styles.note}>{ghiChu}</Text>}
    </View>
    <IconButton
      icon={ghiChu ? 'create' : 'create-outline'}
      label={`${ghiChu ? 'Sửa' : 'Thêm'} ghi chú: ${noiDung}`}
      color={AppColors.secondary2}
      onPress={onNote}
    />
  </View>
);

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    minHeight: scaleSize(56),
  },
  texts: { flex: 1 },
  note: { ...AppTexts.note, paddingBottom: scaleSize(8), paddingLeft: scaleSize(32) },
});
