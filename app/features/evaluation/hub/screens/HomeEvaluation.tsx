/*
 * Opens the evaluation area: it asks for the user's permissions and shows the `HomeEvaluation`
 * menu, to which features such as the restrooms add their entries.
 */
import { useRead } from '@/components/hooks/useRead';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

import { loadPermissions } from '../../actions';
import { EvaluationSlice } from '../../slice';

export default function HomeEvaluation() {
  useRead(loadPermissions());
  return (
    <MenuScreen
      slice={EvaluationSlice}
      title={Strings.screens.welcome.functions.evaluate}
      menu="HomeEvaluation"
      iconRight={false}
    />
  );
}
