import { StyleSheet } from 'react-native';

import { InfoListItem } from '@/components/rows/InfoListItem';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { CheckResults } from './types';

/** What was decided about a check, the last first: a refusal says what has to be mended. */
export const CheckHistory = ({ log }: Pick<CheckResults, 'log'>) =>
  log
    .filter(({ tenTrangThai, ghiChu }) => tenTrangThai || ghiChu)
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map(({ tenTrangThai, ghiChu, createdAt }, place) => (
      <InfoListItem
        key={place}
        title={tenTrangThai}
        description={ghiChu}
        topRight={formatDate(createdAt, 'DD/MM/YYYY HH:mm')}
        style={styles.decided}
      />
    ));

const styles = StyleSheet.create({ decided: { paddingHorizontal: scaleSize(10) } });
