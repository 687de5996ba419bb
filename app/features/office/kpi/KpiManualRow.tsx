import { StyleSheet, Text, View } from 'react-native';

import type { EditRow } from '@/components/criteria/useEditedRows';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { NumberField } from '@/components/inputs/NumberField';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { isOutside, type KpiRow, quickScores, shownScore } from './scores';

const quick = quickScores.map(id => ({ id, name: String(id) }));

export const KpiHeads = () => (
  <View style={[styles.cells, styles.heads]}>
    <Text style={[styles.head, styles.wide]}>Họ tên</Text>
    <Text style={[styles.head, styles.narrow]}>Điểm</Text>
    <Text style={[styles.head, styles.narrow]}>Trọng số</Text>
    <Text style={[styles.head, styles.wide]}>Bộ phận</Text>
  </View>
);

/** Somebody's month: while it is graded the usual scores are one tap away. */
export function KpiManualRow(row: KpiRow, edit: EditRow<KpiRow> | undefined) {
  const { maNS, hoTen, trongSo, tenPhongban, tenDonVi, canEdit } = row;
  const score = shownScore(row);
  const change = canEdit ? edit : undefined;
  return (
    <View style={styles.row}>
      <View style={styles.cells}>
        <Text style={[AppTexts.small, styles.wide]} numberOfLines={3} ellipsizeMode="middle">
          {maNS}
          {'\n'}
          <Text style={AppTexts.strong}>{hoTen}</Text>
        </Text>
        <View style={styles.narrow}>
          {change ? (
            <NumberField
              inLine
              label={phrase`Điểm: ${hoTen}`}
              value={score}
              onChange={newDiem => change({ newDiem })}
              wrong={isOutside(row)}
              style={styles.score}
            />
          ) : (
            <Text style={[styles.stored, isOutside(row) && styles.wrong]}>{score || '–'}</Text>
          )}
        </View>
        <Text style={[styles.weight, styles.narrow]}>{trongSo ?? '–'}</Text>
        <Text style={[AppTexts.small, styles.wide]} numberOfLines={3}>
          {tenPhongban}
          {'\n'}
          {replaceChiNhanh(tenDonVi)}
        </Text>
      </View>
      {change && (
        <ChoiceChips
          inLine
          label={phrase`Điểm nhanh: ${hoTen}`}
          entries={quick}
          isChosen={id => score === String(id)}
          onPress={id => change({ newDiem: String(id) })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomColor: AppColors.lineDivider, borderBottomWidth: 1, paddingVertical: scaleSize(6) },
  cells: { alignItems: 'center', columnGap: scaleSize(6), flexDirection: 'row' },
  heads: {
    backgroundColor: AppColors.lightBlue1,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(8),
  },
  head: { ...AppTexts.rowTitle, textAlign: 'center' },
  wide: { flex: 2 },
  narrow: { flex: 1 },
  score: { backgroundColor: AppColors.goldAccent, paddingHorizontal: 0, textAlign: 'center', width: '100%' },
  stored: { ...AppTexts.heading, textAlign: 'center' },
  wrong: { color: AppColors.danger },
  weight: { ...AppTexts.body, textAlign: 'center' },
});
