import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppMetrics, AppTexts, commonStyles, scaleSize, widthShare } from '@/theme';

import type { GembaItem, GembaPerson } from './types';

const openFinding = ({ id }: GembaItem) => id > 0 && navigate('GembaWalkDetail', { id });

interface FindingsProps {
  findings: readonly GembaItem[];
  /** Short name of the place where the problem was found. */
  placeOf: (finding: GembaItem) => string;
}

/** A list of findings; a tap on one opens it. */
export const Findings = ({ findings, placeOf }: FindingsProps) =>
  findings.map((finding, index) => (
    <TouchableOpacity
      key={finding.id || `place ${index}`}
      style={[styles.finding, index > 0 && styles.next]}
      onPress={() => openFinding(finding)}
      role="button"
    >
      <Text style={AppTexts.caption}>{placeOf(finding)}</Text>
      <Text style={AppTexts.body} numberOfLines={4}>
        {finding.noiDung}
      </Text>
    </TouchableOpacity>
  ));

interface Props extends FindingsProps {
  creator: GembaPerson;
}

/** What one person has found. */
export const GembaCreatorRow = memo(({ creator: { hoTen, tenChucVu }, ...findings }: Props) => (
  <View style={[commonStyles.card, styles.row]}>
    <View style={styles.creator}>
      <Text style={[AppTexts.rowTitle, styles.centred]}>{hoTen}</Text>
      <Text style={[AppTexts.caption, styles.centred]}>{tenChucVu}</Text>
    </View>
    <View style={styles.findings}>
      <Findings {...findings} />
    </View>
  </View>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 0 },
  creator: { padding: scaleSize(6), width: widthShare(28) },
  centred: { textAlign: 'center' },
  findings: { borderLeftColor: AppColors.lineDivider, borderLeftWidth: 1, flex: 1 },
  finding: {
    justifyContent: 'center',
    minHeight: AppMetrics.thumb,
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(6),
  },
  next: { borderTopColor: AppColors.lineDivider, borderTopWidth: 1 },
});
