/*
 * Shows one branch's improvement checks of a month. The route data goes whole to `CheckList` as
 * the source, and `renderCheck` draws a row for each check that comes back, which leads to its
 * detail screen.
 */
import { useCallback } from 'react';

import { CheckListItem } from '@/components/criteria/CheckListItem';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { CheckList } from '../CheckList';
import type { ListedCheck } from '../types';

export default function Tech_ImprovementCheck_List() {
  const { data } = useParams<'Tech_ImprovementCheck_List'>();
  const { idLoaiKiem, tenDonVi: tenChiNhanh } = data;
  // Counts from 1 for display, so index 0 reads "1.". The branch's `tenDonVi` is passed on as
  // `tenChiNhanh`, from which the detail screen takes its title.
  const renderCheck = useCallback(
    ({ item, index }: { item: ListedCheck; index: number }) => (
      <CheckListItem
        result={item.ketQua}
        title={phrase`${index + 1}. ${item.updatedUser}`}
        topRight={formatDate(item.updatedAt, 'HH:mm:ss')}
        onPress={() =>
          navigate('TechnologyImprovementCheckDetail', { data: { idLoaiKiem, ...item, tenChiNhanh } })
        }
      />
    ),
    [idLoaiKiem, tenChiNhanh],
  );
  return <CheckList dataSource={data} renderCheck={renderCheck} />;
}
