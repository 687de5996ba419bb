import { AuditGrid } from '../AuditGrid';
import { hygieneKind } from '../kinds';

export default function AuditATVSList() {
  return <AuditGrid kind={hygieneKind} />;
}
