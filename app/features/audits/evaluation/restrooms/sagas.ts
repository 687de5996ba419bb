import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { sendAll } from '@/services/sendAll';
import { call } from '@/store/effects';
import { steps, type WatcherList } from '@/store/watchers';
import { answer, globalWorker } from '@/store/workers';

import * as actions from './actions';
import type { WCPhoto, WCResults } from './types';

const putResults = (results: WCResults) =>
  request<void>(fillUrl(Endpoints.EVAL_WC_PUT_KETQUA, { id_KiemTra: results.id_KiemTra }), 'put', results);

const postPhoto = ({ id_KiemTra_ChiTiet, hinhAnh }: WCPhoto) =>
  request<void>(
    fillUrl(Endpoints.EVAL_WC_POST_IMAGE, { id_KiemTra_ChiTiet }),
    'post',
    formBody([['files', hinhAnh]]),
  );

const checkAgain = ({ id_KiemTra_ChiTiet }: { id_KiemTra_ChiTiet: number }) =>
  request<void>(fillUrl(Endpoints.EVAL_WC_PUT_KIEMTRA_LAI, { id_KiemTra_ChiTiet }), 'put');

export const RestroomSagas: WatcherList = [
  steps(
    actions.vs_put_KetQua,
    globalWorker(function* ({ results, photos, onSuccess }) {
      if (results.items.length) yield* call(putResults, results);
      const { failed } = yield* call(sendAll<WCPhoto>, photos, postPhoto, ({ hinhAnh }: WCPhoto) => hinhAnh);
      answer(onSuccess, failed);
    }),
    ({ results }) => results.id_KiemTra,
  ),
  steps(
    actions.vs_put_KiemTra_Lai,
    globalWorker(function* ({ rows, onSuccess }) {
      const all = rows.map(id_KiemTra_ChiTiet => ({ id_KiemTra_ChiTiet }));
      const { failure } = yield* call(sendAll, all, checkAgain);
      if (failure) throw failure;
      answer(onSuccess);
    }),
    ({ id_KiemTra }) => id_KiemTra,
  ),
];
