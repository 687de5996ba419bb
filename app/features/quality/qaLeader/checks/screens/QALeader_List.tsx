import { useCallback } from 'react';

import { CheckListItem } from '@/components/criteria/CheckListItem';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { dayText } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh, { replaceChucVu, replaceToMay } from '@/utils/shorteners';

import { get_ListKiemTraByDonViID } from '../../requests';
import { QALeaderSlice } from '../../slice';
import type { QALeaderCheckRow } from '../types';

const dayOf = ({ ngayKiemTra, tenDonVi }: QALeaderCheckRow) =>
  phrase`Ngày ${dayText(ngayKiemTra)} - ${replaceChiNhanh(tenDonVi)}`;

/** The checks of a branch in a month, or of a team's hour, with what each was worth. */
export default function QALeader_List() {
  const { data = {} } = useParams<'QALeader_List'>() ?? {};
  const { idLoaiKiem, tenDonVi, thangKiemTra } = data;
  const { data: held } = useAppSelector(state => state.QALeaderReducer);
  const renderCheck = useCallback(
    ({ item, index }: { item: QALeaderCheckRow; index: number }) => (
      <CheckListItem
        result={item.ketQua}
        title={phrase`${index + 1}. ${replaceToMay(item.tenPhongBan).trim()} - ${item.maHang}`}
        description={replaceChucVu(item.updatedUser)}
        topRight={item.mocGio}
        onPress={() =>
          navigate('QALeaderDetail', {
            data: { idLoaiKiem, ...item, tenChiNhanh: tenDonVi ?? item.tenDonVi },
          })
        }
      />
    ),
    [idLoaiKiem, tenDonVi],
  );
  return (
    <PagedListScreen
      slice={QALeaderSlice}
      title={tenDonVi ? phrase`${replaceChiNhanh(tenDonVi)} - ${thangKiemTra}` : 'Danh sách kiểm tra'}
      query={data}
      held={held}
      ask={get_ListKiemTraByDonViID}
      idOf={({ id_KiemTra }) => id_KiemTra}
      renderItem={renderCheck}
      renderList={list => <SectionedRows {...list} sectionOf={dayOf} />}
    />
  );
}
