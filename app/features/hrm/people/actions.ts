import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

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

/** The directory by a text alone. No screen sends this yet: they use `getListHrm_v3`. */
export const getListHrm = action('HRM_GET_LIST', (loadMore: boolean, data: { search: string }) => ({
  loadMore,
  data,
}));
export const getListHrm_v3 = action('HRM_GET_LIST_V3', (loadMore: boolean, data: ContactQuery) => ({
  loadMore,
  data,
}));
export const uploadCoverImage = action(
  'HRM_UPLOAD_COVER_IMAGE',
  (image: { path: string }, onSuccess?: Answer<string>) => ({ image, onSuccess }),
);

/** Follows a person or page; who is followed already no longer is. */
export const onFollowUserHrm = action(
  'HRM_FOLLOW_USER',
  (data: { maNS_follow: string }, onSuccess?: Answer<string>) => ({ data, onSuccess }),
);
export const getHrm_ListFollowUser = action('HRM_GET_LIST_FOLLOW');
