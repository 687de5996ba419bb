import { useParams } from '@/navigation/useParams';

import { AuditSheet } from '../AuditSheet';
import { audit5SKind } from '../kinds';

export default function Audit5SDetail() {
  const { type, audit } = useParams<'Audit5SDetail'>();
  return <AuditSheet kind={audit5SKind(type)} audit={audit} />;
}
