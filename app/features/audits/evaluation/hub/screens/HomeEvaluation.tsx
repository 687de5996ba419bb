/*
 * Renders the shared evaluation menu that the features fill with their `HomeEvaluation` entries.
 */
import { Strings } from '@/i18n';

import { EvaluationMenu } from '../../EvaluationMenu';

export default function HomeEvaluation() {
  return <EvaluationMenu title={Strings.screens.welcome.functions.evaluate} menu="HomeEvaluation" />;
}
