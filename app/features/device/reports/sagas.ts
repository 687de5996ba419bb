/*
 * Loads the two paged lists of the slice. An action from `lists.ts` starts a worker, which asks
 * for the next page and then stores the list together with the branches of the reply.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import type { PagedList } from '@/store/pagedList';
import { told } from '@/store/told';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListMantainCalendar, getListYeuCauSuaChua } from './lists';
import { ReportDeviceSlice } from './slice';
import { branch, plannedMaintenance, requestedRepair } from './types';

/** Each page brings the branches that can be chosen, too. */
export const askRows = <Row>(path: string, row: Row, query: object) =>
  told({ result: [row], listChiNhanh: [branch] }, request(Endpoints.DEVICE + path, 'get', query));

/**
 * `field`, `path` and `row` must belong to the same list, since the compiler doesn't check that
 * they match.
 */
const pages = <Row>(field: 'mantainCalendar' | 'listYeuCauSuaChua', path: string, row: Row) =>
  sliceWorker(ReportDeviceSlice, function* ({ query, loadMore }: { query: object; loadMore: boolean }) {
    const [list, { listChiNhanh }] = yield* nextPage({
      // The cast is needed because `field` may name either list, and their rows differ.
      held: state => state.ReportDeviceReducer[field] as PagedList<Row>,
      loadMore,
      // `page` comes last, so it wins over a `page` in the query.
      ask: page => askRows(path, row, { ...query, page }),
      rowsOf: ({ result }) => result,
    });
    // One update for both, so the list and its branches change together.
    yield* put(ReportDeviceSlice.actions.updateReportDeviceState({ [field]: list, listChiNhanh }));
  });

export const ReportDeviceSaga: WatcherList = [
  latest(getListMantainCalendar, pages('mantainCalendar', 'lichbaoduong', plannedMaintenance)),
  latest(getListYeuCauSuaChua, pages('listYeuCauSuaChua', 'yeucau_suachua', requestedRepair)),
];
