import { useRead } from '@/components/hooks/useRead';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

import { loadPermissions } from '../../actions';
import { EvaluationSlice } from '../../slice';

/** Servers can name it in place of the hub, so it reads the rights too. */
export default function Audit5SMenu() {
  useRead(loadPermissions());
  return (
    <MenuScreen
      slice={EvaluationSlice}
      title={Strings.screens.evaluation.label.audit5S}
      menu="Audit5SMenu"
      iconRight={false}
    />
  );
}
