/*
 * Defines the actions that request a page of exchanges or of scored ideas, each typed by its
 * query.
 */
import { actionsOf } from '@/store/actions';

import { pageOf } from '../readPage';
import { PREFIX } from '../types';
import type { ExchangeQuery } from './types';

/**
 * The sagas module imports this one, so loading it on demand avoids a static import cycle.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).GiftSagas);

export const getListDoiQua_IdeasReport = action('IDEAS_REPORT_GET_LIST_DOI_QUA', pageOf<ExchangeQuery>);
export const getIdeaListTotal_IdeasReport = action(
  'IDEAS_REPORT_GET_LIST_DIEM_TOTAL',
  pageOf<{ maNS: string }>,
);
