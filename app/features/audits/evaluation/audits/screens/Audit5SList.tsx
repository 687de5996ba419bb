import { useParams } from '@/navigation/useParams';

import { AuditGrid } from '../AuditGrid';
import { audit5SKind } from '../kinds';

export default function Audit5SList() {
  const { type } = useParams<'Audit5SList'>();
  return <AuditGrid kind={audit5SKind(type)} />;
}
