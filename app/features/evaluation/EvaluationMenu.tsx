import { useRead } from '@/components/hooks/useRead';
import { MenuScreen } from '@/components/screens/MenuScreen';

import { loadPermissions } from './actions';
import { EvaluationSlice } from './slice';

/** A menu of the area reads what the user may do there: servers can name any of them for a home tile. */
export function EvaluationMenu(props: { title: string; menu: App.RouteName }) {
  useRead(loadPermissions());
  return <MenuScreen slice={EvaluationSlice} iconRight={false} {...props} />;
}
