/*
 * Defines the actions that ask for the two paged lists.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from './slice';

/**
 * Imported on demand, as `sagas.ts` itself imports these actions and a static import would close a
 * cycle.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).ReportDeviceSaga);

export const getListMantainCalendar = action(
  'GET_LIST_MANTAIN_CALENDAR',
  (query: { maCN: string; thang: string; nam: number }, loadMore: boolean) => ({ query, loadMore }),
);
export const getListYeuCauSuaChua = action(
  'GET_LIST_YEU_CAU_SUA_CHUA',
  (query: { maCN: string; ngay: string }, loadMore: boolean) => ({ query, loadMore }),
);
