import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';

import { onGetPermission } from './actions';

/** Re-renders when the user's rights change. Loads them if nobody has yet, or always with `anew`. */
export function useRights({ anew = false } = {}) {
  const isKnown = useAppSelector(state => state.SafetyBookReducer.permissions).length > 0;
  useLoad(isKnown && !anew ? undefined : onGetPermission(), { reloads: false });
}
