import { useParams } from '@/navigation/useParams';

import { FixList } from '../FixList';
import { onGetListSuaLoi_By_GroupPB_Date_IEL } from '../requests';

/** What a team had to mend in a range of days after the inspections of the line. */
export default function QALeaderRepairReportPB_Date_IEL() {
  const { data } = useParams<'QALeaderRepairReportPB_Date_IEL'>();
  return (
    <FixList
      isInEndLine
      title="Danh sách sửa lỗi"
      ask={onGetListSuaLoi_By_GroupPB_Date_IEL(data)}
      whose="team"
    />
  );
}
