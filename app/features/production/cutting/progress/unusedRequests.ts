/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { type DateLike, formatDate } from '@/utils/dates';

import { PREFIX } from '../types';
import { CuttingProgressSlice } from './slice';

const { reads, creates } = requestsOf(PREFIX, CuttingProgressSlice);

/** Adds a roll without any values to a plan. */
export const onAddCayVaiCuttingProgress = creates(
  'CUTTING_PROGRESS_ADD',
  ({
    ngayCat,
    ...plan
  }: Record<'maHang' | 'soBan', string> & Record<'id_GhepCo' | 'soDo', number> & { ngayCat: DateLike }) =>
    request<{ results: unknown }>(Endpoints.CUTTING_PROGRESS_ADD, 'post', {
      ...plan,
      ngayCat: formatDate(ngayCat, 'YYYY-MM-DD'),
    }),
);
export const onGetPermissionCuttingProgress = reads('CUTTING_PROGRESS_PERMISSION', () =>
  request<{ results: unknown }>(Endpoints.CUTTING_PROGRESS_GET_PERMISSION),
);
