import { StyleSheet, Text, View } from 'react-native';

import { type RecordRow, RecordRows } from '@/components/documents/RecordRows';
import { QRPicture } from '@/components/media/QRPicture';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

interface Props {
  code: string | undefined;
  rows: RecordRow[];
}

/** Label of a carton or an item, beside its data. */
export const LabelHead = ({ code, rows }: Props) => (
  <View style={styles.head}>
    {code !== undefined && (
      <View style={styles.label}>
        <QRPicture text={code} side={scaleSize(100)} color={AppColors.green} level="Q" />
        <Text style={styles.code}>{code}</Text>
      </View>
    )}
    <View style={commonStyles.flex}>
      <RecordRows rows={rows} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', padding: scaleSize(8) },
  label: { alignItems: 'center', gap: scaleSize(4), width: scaleSize(112) },
  code: { ...AppTexts.aside, textAlign: 'center' },
});
