import { useParams } from '@/navigation/useParams';

import { CheckSheet } from '../CheckSheet';
import { cutCheck } from '../kinds';

export default function KiemCatDetail() {
  return <CheckSheet kind={cutCheck} {...useParams<'KiemCatDetail'>()} />;
}
