import { ActivityIndicator, StyleSheet, Text } from 'react-native';

import { emptyTextOf, useReply } from '@/components/hooks/useReply';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { asList, asText } from '@/utils/common';

import { getHrm_Timeline_PendingUser } from './actions';
import { DueItemCard } from './DueItemCard';
import type { DueItemGroup, DueTaskEntry } from './types';

interface Props {
  /** Closed without one. */
  entry: DueTaskEntry | null;
  onClose: () => void;
}

/** How far the items are that somebody's due tasks are about. */
export const DueTasksSheet = ({ entry, onClose }: Props) => (
  <BottomSheet visible={!!entry} onClose={onClose} title={`Việc của ${asText(entry?.hoTen)}`}>
    {entry && <Items entry={entry} />}
  </BottomSheet>
);

function Items({ entry: { maNS, tasks } }: { entry: DueTaskEntry }) {
  const listMaHang = asList(tasks).map(({ tieuDe }) => tieuDe);
  const { reply, state } = useReply<readonly DueItemGroup[]>(
    answer => getHrm_Timeline_PendingUser({ listMaHang, maNSCheck: maNS }, answer),
    { reloads: false },
  );
  if (state === 'loading')
    return <ActivityIndicator size="large" color={AppColors.secondary2} style={styles.sign} />;
  if (!asList(reply).length) return <Text style={styles.empty}>{emptyTextOf({ reply, state })}</Text>;
  return asList(reply).map((group, place) => <DueItemCard key={place} dataTimeline={group} />);
}

const styles = StyleSheet.create({
  sign: { margin: scaleSize(40) },
  empty: { ...AppTexts.note, margin: scaleSize(40), textAlign: 'center' },
});
