import { useLoad } from '@/components/hooks/useLoad';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { useAppSelector } from '@/store/hooks';

import { loadPermissions } from './actions';
import { EvaluationSlice } from './slice';

/** A menu of this area. Loads the user's rights itself, as a home tile can open any of the menus directly. */
export function EvaluationMenu(props: { title: string; menu: App.RouteName }) {
  const rights = useLoad(loadPermissions());
  const areKnown = useAppSelector(state => state.EvaluationReducer.permissions).length > 0;
  return (
    <MenuScreen
      slice={EvaluationSlice}
      iconRight={false}
      // Without them most rows are missing.
      above={!areKnown && <LoadingOrRetry dataSource={rights} failed="Chưa tải được quyền của bạn" />}
      {...props}
    />
  );
}
