import { createReducer } from '@/store/createReducer';

import { type DonViItem, type KhuVucItem, PREFIX } from './types';

const UPDATE = `${PREFIX}GEMBA_DETAIL_STATE_UPDATE`;

interface Places {
  lstDonVi: DonViItem[];
  lstKhuVuc: KhuVucItem[];
}

/** Units and their areas, which hardly change: asked for once until the user signs out. */
export const GembaDetailSlice = createReducer<Places>(
  { lstDonVi: [], lstKhuVuc: [] },
  { [UPDATE]: (state, { payload }: { payload: Places }) => ({ ...state, ...payload }) },
);

export const updateGembaDetailState = (payload: Places) => ({ type: UPDATE, payload });
