import { useNavigation } from '@react-navigation/native';

import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { getKhenThuongTuDongDetail } from './actions';
import { openRun } from './runs';
import type { RunId } from './types';

/**
 * Returns a callback for when an entry is saved: closes the form and, if the user has already left it, reloads
 * the run.
 */
export function useBackToRun({ id_Kttd }: RunId) {
  const { isFocused } = useNavigation();
  const leave = useCloseScreen();
  return () => {
    const wasLeft = !isFocused();
    leave();
    if (wasLeft && openRun(AppStore.getState().KhenThuong_TuDong_Reducer, { id_Kttd }))
      dispatch(getKhenThuongTuDongDetail({ id_Kttd }));
  };
}
