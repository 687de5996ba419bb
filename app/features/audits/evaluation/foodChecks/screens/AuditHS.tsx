/*
 * Renders the shared evaluation menu for the key `AuditHS`, under its own title.
 */
import { Strings } from '@/i18n';

import { EvaluationMenu } from '../../EvaluationMenu';

export default function AuditHS() {
  return <EvaluationMenu title={Strings.screens.evaluation.label.auditHS} menu="AuditHS" />;
}
