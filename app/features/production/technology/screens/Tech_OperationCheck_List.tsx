/*
 * Shows one branch's operation checks of a month by team and item. `CheckList` loads by the route
 * data, and pressing a row hands that check, together with the branch's name and code, to the
 * detail screen.
 */
import { useCallback } from 'react';

import { CheckListItem } from '@/components/criteria/CheckListItem';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { CheckList } from '../CheckList';
import type { ListedCheck } from '../types';

export default function Tech_OperationCheck_List() {
  const { data } = useParams<'Tech_OperationCheck_List'>();
  const { idLoaiKiem, tenDonVi: tenChiNhanh, maChiNhanh_NSTL: maDonVi } = data;
  // `maDonVi` comes after the spread, so the branch's `maChiNhanh_NSTL` replaces the check's own
  // `maDonVi`.
  const renderCheck = useCallback(
    ({ item }: { item: ListedCheck }) => (
      <CheckListItem
        result={item.ketQua}
        title={item.tenPhongBan}
        description={item.maHang}
        onPress={() =>
          navigate('TechnologyOperationCheckDetail', { data: { idLoaiKiem, ...item, tenChiNhanh, maDonVi } })
        }
      />
    ),
    [idLoaiKiem, tenChiNhanh, maDonVi],
  );
  return <CheckList dataSource={data} renderCheck={renderCheck} />;
}
