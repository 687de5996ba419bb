/*
 * Handles two actions that end in a file for the user. The report export builds its address from
 * the group and the two months and hands it to `shareReport`; opening a document downloads it
 * first, then opens the local result.
 */
import { Endpoints } from '@/config/endpoints';
import { openFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { fillUrl } from '@/services/fillUrl';
import { call } from '@/store/effects';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker } from '@/store/workers';
import { fileUrl } from '@/utils/fileUrl';

import * as actions from './actions';

export const PlansSagas: WatcherList = [
  latest(
    actions.exportReportToExcel,
    globalWorker(function* ({ groupID, tuThang, denThang }) {
      // The time in milliseconds starts the file name, so a later export gets a name of its own.
      yield* shareReport({
        url: `${fillUrl(Endpoints.EVALUATION_EXCEL, { groupID })}?tuThang=${tuThang}&denThang=${denThang}`,
        name: `${Date.now()}_evaluation_report.xls`,
        title: `Báo cáo đánh giá từ tháng ${tuThang} đến tháng ${denThang}`,
      });
    }),
  ),
  latest(
    actions.openDocument,
    globalWorker(function* ({ fileUrl: path, tenFile }) {
      // The inner `call` finishes first, and its result is what `openFile` receives.
      yield* call(openFile, yield* call(downloadFile, fileUrl(path), tenFile));
    }),
  ),
];
