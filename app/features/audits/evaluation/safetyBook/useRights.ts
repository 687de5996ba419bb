import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';

import { onGetPermission } from './actions';

/** Draws the screen anew when the rights come, and reads them where nobody has, or `anew`. */
export function useRights({ anew = false } = {}) {
  const isKnown = useAppSelector(state => state.SafetyBookReducer.permissions).length > 0;
  useLoad(isKnown && !anew ? undefined : onGetPermission(), { reloads: false });
}
