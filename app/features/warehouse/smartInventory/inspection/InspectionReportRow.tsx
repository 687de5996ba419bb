/*
 * Draws an inspection report as a pressable card. The upper line holds the warehouse, the report
 * number and a state chip worked out by stateOf. Below it are three columns: date and package
 * count, then the delivery details that have a text, then the three approvals. The row keeps no
 * state and leaves the press to its parent.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { StateChip } from '@/components/rows/StateChip';
import { WholeText } from '@/components/texts/WholeText';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import { stateOf } from './rules';
import type { GiamDinhNPLItem } from './types';

/** Detail of a delivery, with its icon; nothing if the text is missing. */
const Detail = ({ icon, text }: { icon: string; text: string }) =>
  text ? (
    <View style={styles.detail}>
      <Icon name={icon} size={scaleSize(13)} color={AppColors.secondary2} />
      <Text style={styles.text} numberOfLines={2}>
        {text}
      </Text>
    </View>
  ) : null;

/**
 * The approval is visible only in the icon's shape and colour, so the accessibility label puts it
 * into words.
 */
const Signature = ({ label, signed }: { label: string; signed: boolean }) => (
  <View style={styles.detail} aria-label={`${label}: ${signed ? 'đã duyệt' : 'chưa duyệt'}`}>
    <Icon
      name={signed ? 'checkmark-circle' : 'ellipse-outline'}
      size={scaleSize(14)}
      color={signed ? AppColors.success : AppColors.greyMVA}
    />
    <Text style={styles.text}>{label}</Text>
  </View>
);

interface Props {
  report: GiamDinhNPLItem;
  onPress: () => void;
}

/**
 * Only the first occurrence of the prefix is cut from the warehouse name, so "CN Kho A" is shown
 * as "Kho A". An empty package count appears as (0/0).
 */
export const InspectionReportRow = ({ report, onPress }: Props) => (
  <TouchableOpacity style={styles.card} activeOpacity={0.7} onPress={onPress} role="button">
    <View style={styles.line}>
      <Text style={[styles.text, styles.first]} numberOfLines={3}>
        {report.ten_Kho.replace('CN ', '')}
      </Text>
      <Text style={styles.number}>{report.so_GiamDinhNPL}</Text>
      <StateChip {...stateOf(report)} />
    </View>
    <View style={styles.line}>
      <View style={styles.first}>
        <WholeText style={styles.text}>{report.ngay_GiamDinhNPL}</WholeText>
        <Text style={styles.text}>({report.soKien || '0/0'})</Text>
      </View>
      <View style={styles.middle}>
        <Detail icon="pricetag-outline" text={report.maHang} />
        <Detail icon="business-outline" text={report.nhaCungCap} />
        <Detail icon="person-outline" text={report.tenKhachHang} />
      </View>
      <View style={styles.last}>
        <Signature label="QLCL" signed={report.qlcl_Duyet} />
        <Signature label="Thủ kho" signed={report.thuKho_Duyet} />
        <Signature label="KTCN" signed={report.ktcn_Duyet} />
      </View>
    </View>
  </TouchableOpacity>
);

/**
 * The first two columns take 25% and 47% of the line, and the last one fills what is left: 28%
 * less the two gaps. Using first in both lines aligns the warehouse name with the date below it.
 * Texts may shrink, so a long one wraps beside its icon instead of pushing past the column.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(6),
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
    gap: scaleSize(6),
    marginHorizontal: scaleSize(8),
    padding: scaleSize(8),
  },
  line: { ...commonStyles.row, columnGap: scaleSize(6) },
  first: { width: '25%' },
  middle: { width: '47%' },
  last: { flex: 1 },
  number: { ...AppTexts.strong, flex: 1 },
  text: { ...AppTexts.small, flexShrink: 1 },
  detail: { alignItems: 'center', columnGap: scaleSize(4), flexDirection: 'row' },
});
