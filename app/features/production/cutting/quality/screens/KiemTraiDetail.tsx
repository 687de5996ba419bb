import { useParams } from '@/navigation/useParams';

import { CheckSheet } from '../CheckSheet';
import { spreadCheck } from '../kinds';

export default function KiemTraiDetail() {
  return <CheckSheet kind={spreadCheck} {...useParams<'KiemTraiDetail'>()} />;
}
