import { StyleSheet } from 'react-native';

import { LabelValueRow } from '@/components/rows/rows';
import { AppMetrics, scaleSize } from '@/theme';

import type { AppointmentHostItem } from './types';

export const HostRow = ({ host }: { host: Pick<AppointmentHostItem, 'hoTen' | 'tenChucVu'> }) => (
  <LabelValueRow
    label={host.hoTen}
    value={host.tenChucVu || null}
    noIconRight
    bottomBorder
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(8) },
});
