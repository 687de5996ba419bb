import { useParams } from '@/navigation/useParams';

import { FixList } from '../FixList';
import { onGetListSuaLoi_By_GroupMain } from '../requests';

/** What a team had to mend on an item in a month. */
export default function QALeaderRepairList_MaHang() {
  const { data } = useParams<'QALeaderRepairList_MaHang'>();
  return (
    <FixList title="Danh sách sửa lỗi - mã hàng" ask={onGetListSuaLoi_By_GroupMain(data)} whose="team" />
  );
}
