/*
 * Shows the `AuditHS` menu, without reading any permissions itself.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

export default function AuditHS() {
  return <MenuScreen title={Strings.screens.evaluation.label.auditHS} menu="AuditHS" iconRight={false} />;
}
