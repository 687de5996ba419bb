/*
 * Shows the items behind one person's due tasks in a bottom sheet. The parent owns the open state
 * through `entry`; `Items` is mounted while there is one, asks for the timelines of the items
 * named in its tasks, and draws a card for each group in the reply.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { AppColors, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { DueItemCard } from './DueItemCard';
import { getHrm_Timeline_PendingUser } from './requests';
import type { DueTaskEntry } from './types';

interface Props {
  /** The sheet is open while this is set. */
  entry: DueTaskEntry | null;
  /**
   * Has to set `entry` back to null, as the sheet keeps no open state of its own.
   */
  onClose: () => void;
}

/** How far the items are that somebody's due tasks are about. */
export const DueTasksSheet = ({ entry, onClose }: Props) => (
  <BottomSheet visible={!!entry} onClose={onClose} title={phrase`Việc của ${entry?.hoTen}`}>
    {entry && <Items entry={entry} />}
  </BottomSheet>
);

function Items({ entry: { maNS, tasks } }: { entry: DueTaskEntry }) {
  // A task's `tieuDe` is an item code, and these codes are what the request asks about.
  const listMaHang = tasks.map(({ tieuDe }) => tieuDe);
  const read = useFetch(getHrm_Timeline_PendingUser({ listMaHang, maNSCheck: maNS }), {
    reloads: false,
  });
  if (read.state === 'loading')
    return <ActivityIndicator size="large" color={AppColors.secondary2} style={styles.sign} />;
  // Missing data and an empty list both end here. The placeholder is given the whole read, not
  // just its data.
  if (!read.data?.length) return <DataPlaceholder dataSource={read} />;
  return read.data.map((group, index) => <DueItemCard key={index} dataTimeline={group} />);
}

const styles = StyleSheet.create({
  sign: { margin: scaleSize(40) },
});
