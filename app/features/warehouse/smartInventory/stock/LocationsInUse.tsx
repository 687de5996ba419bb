import { StyleSheet, Text, View } from 'react-native';

import { WholeText } from '@/components/texts/WholeText';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatNumber, formatNumberWithoutDecimal, percentOf, sumOf } from '@/utils/numbers';

import { LegendEntry } from '../LegendEntry';
import type { ViTriSuDungItem } from './types';

const sum = (rows: readonly ViTriSuDungItem[], field: 'tongViTri' | 'daSuDung') =>
  sumOf(rows, row => row[field]);

/** Number of locations in use, for each row of shelves. */
export function LocationsInUse({ rows }: { rows: readonly ViTriSuDungItem[] }) {
  const [used, all] = [sum(rows, 'daSuDung'), sum(rows, 'tongViTri')];
  return (
    <>
      <Text style={styles.share}>{formatNumberWithoutDecimal(percentOf(used, all))}%</Text>
      <Text style={styles.count}>
        {formatNumber(used)}/{formatNumber(all)} vị trí
      </Text>
      <View style={styles.legend}>
        <LegendEntry color={AppColors.blueFacebook} text="Đang sử dụng" />
        <LegendEntry color={AppColors.grey1} text="Còn trống" />
      </View>
      {rows.map(({ day, daSuDung, tongViTri }, index) => (
        <View key={index} style={styles.row}>
          <Text style={styles.day} numberOfLines={1}>
            {day}
          </Text>
          <View style={styles.bar}>
            <View
              style={[styles.used, { width: `${Math.min(percentOf(daSuDung, tongViTri) ?? 0, 100)}%` }]}
            />
          </View>
          <WholeText style={styles.figure}>
            {formatNumber(daSuDung)}/{formatNumber(tongViTri)}
          </WholeText>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  share: { ...font(28, 'bold', AppColors.secondary2), textAlign: 'center' },
  count: { ...AppTexts.note, textAlign: 'center' },
  legend: { flexDirection: 'row', gap: scaleSize(16), justifyContent: 'center' },
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8) },
  day: { ...AppTexts.small, flex: 1 },
  bar: { backgroundColor: AppColors.grey1, height: scaleSize(20), width: '60%' },
  used: { backgroundColor: AppColors.blueFacebook, height: '100%' },
  figure: { ...AppTexts.small, textAlign: 'right', width: scaleSize(56) },
});
