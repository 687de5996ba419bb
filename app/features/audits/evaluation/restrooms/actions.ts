import { actionsOf } from '@/store/actions';

import { PREFIX, type WCPhoto, type WCResults } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).RestroomSagas);

/** Tells which photos didn't go up, once the results are stored. */
export const vs_put_KetQua = action(
  'PUT_RESULTS',
  (results: WCResults, photos: WCPhoto[], onSuccess: (failed: WCPhoto[]) => void) => ({
    results,
    photos,
    onSuccess,
  }),
);

export const vs_put_KiemTra_Lai = action(
  'CHECK_AGAIN',
  (id_KiemTra: number, rows: number[], onSuccess: () => void) => ({ id_KiemTra, rows, onSuccess }),
);
