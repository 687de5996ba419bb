import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { coerceTo, mapResponse, maybe, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { type CutEntry, newestCut, recordOf, storedEntry } from './cut';
import { CuttingProgressSlice } from './slice';
import {
  cutRoll,
  type CutRollItem,
  type CuttingProgressPlanItem,
  planItem,
  rollScanResult,
  tienDoCatItem,
} from './types';

const { reads, creates, deletes } = requestsOf(PREFIX, CuttingProgressSlice);
const pages = pagesOf(CuttingProgressSlice);

export interface PlansQuery {
  maHang: string;
  /** "YYYY-MM-DD" */
  ngayCat: string;
  soBan: string;
  maChiNhanh: string;
}
export const getListCuttingProgressPlan = pages('CUTTING_PROGRESS_GET_LIST', 'data', {
  ask: (query: PlansQuery, iPage) =>
    responseAs(
      { results: [planItem] },
      request(Endpoints.CUTTING_PROGRESS_LIST_PLAN, 'get', { ...query, iPage }),
    ),
  rowsOf: ({ results }) => results,
  idOf: ({ idKeHoachCat }) => idKeHoachCat,
});

export interface CutsQuery {
  ngayCat: string;
  soBan: string;
  idGhepCo: number;
  soDo: number;
  idKeHoachCat: number;
}
export const getListCuttingProgress_ListCut = pages('CUTTING_PROGRESS_GET_LIST_CUT', 'dataListCut', {
  ask: (query: CutsQuery, iPage) =>
    mapResponse(
      data => ({
        // The response to a save names the ID `idTienDoCat`. The list may do so too, so both names are
        // accepted.
        results: coerceTo({ results: [{ ...cutRoll, idTienDoCat: maybe(0) }] }, data).results.map(
          ({ idTienDoCat, ...row }): CutRollItem => ({
            ...row,
            iD_TienDoCat: row.iD_TienDoCat || idTienDoCat,
          }),
        ),
      }),
      request(Endpoints.CUTTING_PROGRESS_LIST_CUT, 'get', { ...query, iPage }),
    ),
  rowsOf: ({ results }) => results,
  idOf: ({ iD_TienDoCat }) => iD_TienDoCat,
});

const askCut = (idTienDoCat: number) =>
  responseAs({ results: tienDoCatItem }, request(Endpoints.CUTTING_PROGRESS_DETAIL, 'get', { idTienDoCat }));
export const getCuttingProgress_Detail = reads('CUTTING_PROGRESS_GET_DETAIL', askCut);
export const onScanQrCuttingProgress = reads('CUTTING_PROGRESS_SCAN_QR', (qrcode: string) =>
  responseAs({ results: rollScanResult }, request(Endpoints.CUTTING_PROGRESS_SCAN_QR, 'get', { qrcode })),
);
/** Saves a roll; without an `id` it is a new one. */
export const onEditCuttingProgress = creates(
  'CUTTING_PROGRESS_EDIT',
  (plan: CuttingProgressPlanItem, id: number | undefined, entry: CutEntry, known: readonly CutEntry[]) => {
    const record = recordOf(entry, plan, id);
    const newest = async (stored: number) => {
      const { results } = (await askCut(stored)).data;
      return newestCut(
        record,
        known.map(version => recordOf(version, plan, id)),
        recordOf(storedEntry(results), plan, id),
      );
    };
    return responseAs(
      { results: { idTienDoCat: 0 } },
      request(Endpoints.CUTTING_PROGRESS_ADD, 'post', id ? newest(id) : record),
    );
  },
  { isNew: (_, id) => !id },
);
export const onDeleteCuttingProgress = deletes('CUTTING_PROGRESS_DELETE', (id: number) =>
  responseAs({ message: '' }, request(fillUrl(Endpoints.CUTTING_PROGRESS_DELETE, { id }), 'delete')),
);
