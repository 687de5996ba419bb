/*
 * Shows the people who receive a visitor: a heading, then one row for each host.
 */
import { StyleSheet } from 'react-native';

import { InfoRow } from '@/components/rows/InfoRow';
import { LabelValueRow } from '@/components/rows/LabelValueRow';
import { AppMetrics, scaleSize } from '@/theme';

import type { AppointmentHostItem } from './types';

/**
 * An empty `tenChucVu` is passed on as null, not as an empty string.
 */
export const HostRow = ({ host }: { host: Pick<AppointmentHostItem, 'hoTen' | 'tenChucVu'> }) => (
  <LabelValueRow
    label={host.hoTen}
    value={host.tenChucVu || null}
    noIconRight
    bottomBorder
    style={styles.row}
  />
);

/**
 * "Chưa có ai" needs a list that is present and empty; while `hosts` is undefined the heading
 * stands alone.
 */
export const HostsHeading = ({ hosts }: { hosts: AppointmentHostItem[] | undefined }) => (
  <InfoRow name="Danh sách người tiếp khách" description={hosts?.length === 0 ? 'Chưa có ai' : undefined} />
);

const styles = StyleSheet.create({
  row: { minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(8) },
});
