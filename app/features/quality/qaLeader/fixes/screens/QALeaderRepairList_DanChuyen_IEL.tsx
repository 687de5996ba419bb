import { useParams } from '@/navigation/useParams';

import { FixList } from '../FixList';
import { onGetList_sua_loi_danchuyen_nguoikiem_type_pb_InEndLine } from '../requests';

/** What has to be mended on the item that is being inspected. */
export default function QALeaderRepairList_DanChuyen_IEL() {
  const { data } = useParams<'QALeaderRepairList_DanChuyen_IEL'>();
  return (
    <FixList
      isInEndLine
      title="Danh sách sửa lỗi"
      ask={onGetList_sua_loi_danchuyen_nguoikiem_type_pb_InEndLine(data)}
      whose="team"
    />
  );
}
