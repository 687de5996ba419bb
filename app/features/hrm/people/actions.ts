import { actionsOf } from '@/store/actions';

import { type ChiNhanhItem, type NhanSuItem, PREFIX } from '../types';
import { withData } from '../withData';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PeopleSagas);

type Answer<R> = (reply: R) => void;

/** What the directory is searched by; null stands for all. */
export interface ContactQuery {
  search: string;
  /** Codes of units, joined by ",". */
  lst_DonVi: string | null;
  /** True for men. */
  sex: boolean | null;
  yFrom: number | null;
  yTo: number | null;
}

export const getListHrm = action(
  'HRM_GET_LIST',
  (loadMore: boolean, data: { search: string }, onSuccess?: Answer<NhanSuItem[]>, onDone?: () => void) => ({
    loadMore,
    data,
    onSuccess,
    onDone,
  }),
);
export const getListHrm_v3 = action(
  'HRM_GET_LIST_V3',
  (loadMore: boolean, data: ContactQuery, onSuccess?: Answer<NhanSuItem[]>, onDone?: () => void) => ({
    loadMore,
    data,
    onSuccess,
    onDone,
  }),
);
/** Looks somebody up by personnel code. */
export const getListHrm_One = action('HRM_GET_ONE', withData<{ search: string }, readonly NhanSuItem[]>);
export const uploadCoverImage = action(
  'HRM_UPLOAD_COVER_IMAGE',
  (image: { path: string }, onSuccess?: Answer<string>) => ({ image, onSuccess }),
);

/** Follows a person or page; who is followed already no longer is. */
export const onFollowUserHrm = action(
  'HRM_FOLLOW_USER',
  (data: { maNS_follow: string }, onSuccess?: Answer<string>) => ({ data, onSuccess }),
);
export const getHrm_ListFollowUser = action('HRM_GET_LIST_FOLLOW', (onSuccess?: Answer<string[]>) => ({
  onSuccess,
}));
export const getHrm_ListFriend = action(
  'HRM_GET_LIST_FRIEND',
  (onSuccess?: Answer<readonly NhanSuItem[]>) => ({ onSuccess }),
);
export const getHrm_ListChiNhanh = action(
  'HRM_GET_LIST_CHI_NHANH',
  (onSuccess?: Answer<readonly ChiNhanhItem[]>) => ({ onSuccess }),
);
