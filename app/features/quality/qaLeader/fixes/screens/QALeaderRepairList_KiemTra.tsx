import { useParams } from '@/navigation/useParams';

import { FixList } from '../FixList';
import { onGetListSuaLoi_By_IdKiemTra } from '../requests';

/** What has to be mended after one check. */
export default function QALeaderRepairList_KiemTra() {
  const { id_KiemTra } = useParams<'QALeaderRepairList_KiemTra'>();
  return <FixList title="Sửa lỗi QALeader" ask={onGetListSuaLoi_By_IdKiemTra({ id_KiemTra })} whose="team" />;
}
