import { useParams } from '@/navigation/useParams';

import { AuditSheet } from '../AuditSheet';
import { hygieneKind } from '../kinds';

export default function AuditATVSDetail() {
  const { audit } = useParams<'AuditATVSDetail'>();
  return <AuditSheet kind={hygieneKind} audit={audit} />;
}
