import { useNavigation } from '@react-navigation/native';

import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/hooks';

import { getKhenThuongTuDongDetail } from './actions';
import { openRun } from './runs';
import type { RunId } from './types';

/** Gives what to call when an entry is stored: the run is loaded again, also for who went back to it before that. */
export function useBackToRun({ id_Kttd }: RunId) {
  const { goBack, isFocused } = useNavigation();
  return () => {
    if (isFocused()) goBack();
    else if (openRun(AppStore.getState().KhenThuong_TuDong_Reducer, { id_Kttd }))
      dispatch(getKhenThuongTuDongDetail({ id_Kttd }));
  };
}
