/*
 * Answers the request for an item's spreadsheet: it builds the address, adds the file name and
 * title from `describeExport`, and hands them to `shareReport` with the caller's `onSuccess`.
 */
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker } from '@/store/workers';

import * as actions from './actions';
import { describeExport } from './measureExport';
import { exportUrl } from './requests';

export const MeasurementSagas: WatcherList = [
  latest(
    actions.getQCMRFile,
    globalWorker(function* ({ item, donViID, ngay, loaiKiem, onSuccess }) {
      const url = exportUrl({ maHang: item.maHang, donViID, ngay, loaiKiem });
      yield* shareReport({ url, ...describeExport(item, ngay, loaiKiem) }, onSuccess);
    }),
  ),
];
