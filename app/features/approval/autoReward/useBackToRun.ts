import { useNavigation } from '@react-navigation/native';

import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { getKhenThuongTuDongDetail } from './actions';
import { openRun } from './runs';
import type { RunId } from './types';

/** Gives what to call when an entry is stored: the run is loaded again, also for who went back to it before that. */
export function useBackToRun({ id_Kttd }: RunId) {
  const { isFocused } = useNavigation();
  const leave = useCloseScreen();
  return () => {
    if (isFocused()) leave();
    else if (openRun(AppStore.getState().KhenThuong_TuDong_Reducer, { id_Kttd }))
      dispatch(getKhenThuongTuDongDetail({ id_Kttd }));
  };
}
