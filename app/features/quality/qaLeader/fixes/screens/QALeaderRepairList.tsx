import { useParams } from '@/navigation/useParams';

import { FixList } from '../FixList';
import { onGetListSuaLoi_By_MaNS } from '../requests';

/** What the user has to mend after the checks of QA leaders. */
export default function QALeaderRepairList() {
  const { data } = useParams<'QALeaderRepairList'>() ?? {};
  return <FixList title="Sửa lỗi QALeader" ask={onGetListSuaLoi_By_MaNS()} notified={data} whose="own" />;
}
