import { StyleSheet } from 'react-native';

import { InfoListItem } from '@/components/rows/InfoListItem';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { CheckResults } from './types';

/** Decisions about a check, newest first. A rejection says what has to be corrected. */
export const CheckHistory = ({ log }: Pick<CheckResults, 'log'>) =>
  log
    .filter(({ tenTrangThai, ghiChu }) => tenTrangThai || ghiChu)
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map(({ tenTrangThai, ghiChu, createdAt }, index) => (
      <InfoListItem
        key={index}
        title={tenTrangThai}
        description={ghiChu}
        topRight={formatDate(createdAt, 'DD/MM/YYYY HH:mm')}
        style={styles.decided}
      />
    ));

const styles = StyleSheet.create({ decided: { paddingHorizontal: scaleSize(10) } });
