import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import { getLocationProductWithScanQRCode } from './actions';
import { scanLocation } from './services';
import { ScanQRCodeSlice } from './slice';

export const ProductScanSagas: WatcherList = [
  latest(
    getLocationProductWithScanQRCode,
    sliceWorker(ScanQRCodeSlice, function* ({ param, onSuccess }) {
      const { data } = yield* call(scanLocation, param);
      if (!data?.result) throw new Error('Không đọc được vị trí');
      answer(onSuccess, data.result);
    }),
  ),
];
