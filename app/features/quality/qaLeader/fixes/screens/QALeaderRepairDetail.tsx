import { useParams } from '@/navigation/useParams';

import { FixScreen } from '../FixScreen';

export default function QALeaderRepairDetail() {
  const fix = useParams<'QALeaderRepairDetail'>();
  return <FixScreen title="Chi tiết khắc phục lỗi" fix={fix} isInEndLine={false} />;
}
