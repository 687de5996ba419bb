import { Strings } from '@/i18n';

import { EvaluationMenu } from '../../EvaluationMenu';

export default function Audit5SMenu() {
  return <EvaluationMenu title={Strings.screens.evaluation.label.audit5S} menu="Audit5SMenu" />;
}
