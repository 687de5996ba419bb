import { actionsOf } from '@/store/actions';
import type { Photo } from '@/utils/photos';

import { PREFIX, type ReportQuery, type SafetyAreaItem } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SafetyBookSagas);

export const onGetPermission = action('GET_PERMISSION');

export const onUpdateDetail_Status = action(
  'UPDATE_DETAIL_STATUS',
  (item: SafetyAreaItem, ketQua: number) => ({
    item,
    ketQua,
  }),
);

export const onUpdateDetail_Image = action('UPDATE_DETAIL_IMAGE', (item: SafetyAreaItem, photo: Photo) => ({
  item,
  photo,
}));

export const onGetListReport = action('GET_LIST_REPORT', (query: ReportQuery, loadMore: boolean) => ({
  query,
  loadMore,
}));
