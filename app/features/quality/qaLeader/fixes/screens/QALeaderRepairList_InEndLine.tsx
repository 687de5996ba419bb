import { useParams } from '@/navigation/useParams';

import { FixList } from '../FixList';
import { onGetListSuaLoi_By_MaNS_InEndLine } from '../requests';

/** What the user has to mend after the inspections of the line. */
export default function QALeaderRepairList_InEndLine() {
  const { data } = useParams<'QALeaderRepairList_InEndLine'>() ?? {};
  return (
    <FixList
      isInEndLine
      title="Sửa lỗi QA-InEndLine"
      ask={onGetListSuaLoi_By_MaNS_InEndLine()}
      notified={data}
      whose="own"
    />
  );
}
