import { Endpoints } from '@/config/endpoints';
import { dialogs } from '@/notices/dialogs';
import { call } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import { getReport_Excel, startEditRound, startNewRound } from './actions';
import { askPOLines, check_Add_Edit, getDs_Loi, getSL_LayKiem, type ShipmentQuery } from './requests';
import { PreFinal_FinalSlice } from './slice';

const showWarning = (reason: string) => void dialogs.tell('Thông báo', reason, 'warning');

function* shippedLine(shipment: ShipmentQuery) {
  const { data } = yield* call(askPOLines, shipment);
  if (!data.results.length) showWarning('Chưa chọn PO kiểm');
  return data.results.at(0);
}

export const PreFinalSagas: WatcherList = [
  latest(
    startEditRound,
    sliceWorker(PreFinal_FinalSlice, function* ({ shipment, onSuccess }) {
      if (yield* shippedLine(shipment)) invokeCallback(onSuccess);
    }),
  ),
  latest(
    startNewRound,
    sliceWorker(PreFinal_FinalSlice, function* ({ shipment, check, size, onSuccess }) {
      const line = yield* shippedLine(shipment);
      if (!line) return;
      yield* call(check_Add_Edit, check);
      if (line.ketQua_KiemTra.toLowerCase() === 'true')
        return showWarning('Đã có lần kiểm tra, không thể tạo mới lần kiểm tra');
      const { data: blank } = yield* call(getDs_Loi, 0);
      const { data: sample } = yield* call(getSL_LayKiem, size);
      invokeCallback(onSuccess, { defects: blank.results.ds_loi, sample: sample.results });
    }),
  ),
  latest(
    getReport_Excel,
    sliceWorker(PreFinal_FinalSlice, function* ({ report }) {
      yield* shareReport({
        url: Endpoints.PRE_FINAL_FINAL_REPORT_EXCEL,
        name: 'report_pre_final.xls',
        title: 'Báo cáo PreFinal',
        method: 'POST',
        body: report,
      });
    }),
  ),
];
