import { useParams } from '@/navigation/useParams';

import { FixScreen } from '../FixScreen';

export default function QALeaderRepairInEndLineDetail() {
  const fix = useParams<'QALeaderRepairInEndLineDetail'>();
  return <FixScreen isInEndLine title="Chi tiết khắc phục lỗi IEL" fix={fix} />;
}
