import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import type { CutRecord } from './cut';
import { CuttingProgressSlice } from './slice';
import { cutRoll, planItem, rollScanResult, tienDoCatItem } from './types';

const CUTS = main('cutting/progress/cuts');

export interface PlansQuery {
  maHang: string;
  /** "YYYY-MM-DD" */
  ngayCat: string;
  soBan: string;
  maChiNhanh: string;
}
export const askPlans = (query: PlansQuery & { iPage: number }) =>
  told({ results: [planItem] }, request(main('cutting/progress/plans'), 'get', query));

export interface CutsQuery {
  ngayCat: string;
  soBan: string;
  idGhepCo: number;
  soDo: number;
  idKeHoachCat: number;
}
export const askCuts = (query: CutsQuery & { iPage: number }) =>
  told({ results: [cutRoll] }, request(CUTS, 'get', query));

const { reads, adds, deletes } = requestsOf(PREFIX, CuttingProgressSlice);
export const getCuttingProgress_Detail = reads('CUTTING_PROGRESS_GET_DETAIL', (idTienDoCat: number) =>
  told({ results: tienDoCatItem }, request(main('cutting/progress/cut'), 'get', { idTienDoCat })),
);
export const onScanQrCuttingProgress = reads('CUTTING_PROGRESS_SCAN_QR', (qrcode: string) =>
  told({ results: rollScanResult }, request(main('cutting/progress/scan'), 'get', { qrcode })),
);
export const onEditCuttingProgress = adds('CUTTING_PROGRESS_EDIT', (record: CutRecord) =>
  told({ results: { idTienDoCat: 0 } }, request(CUTS, 'post', record)),
);
export const onDeleteCuttingProgress = deletes(
  'CUTTING_PROGRESS_DELETE',
  (id: number) => told({ message: '' }, request(fillUrl(`${CUTS}/{id}`, { id }), 'delete')),
  { per: id => id },
);
