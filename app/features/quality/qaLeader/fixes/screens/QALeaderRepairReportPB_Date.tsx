import { useParams } from '@/navigation/useParams';

import { FixList } from '../FixList';
import { onGetListSuaLoi_By_GroupPB_Date } from '../requests';

/** What a team had to mend in a range of days. */
export default function QALeaderRepairReportPB_Date() {
  const { data } = useParams<'QALeaderRepairReportPB_Date'>();
  return <FixList title="Danh sách sửa lỗi" ask={onGetListSuaLoi_By_GroupPB_Date(data)} whose="team" />;
}
