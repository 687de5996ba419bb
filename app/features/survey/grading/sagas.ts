/*
 * Exports the marks of a period: checks that there is a report, downloads it as a file and opens
 * that file.
 */
import { EnvConfig } from '@/config/EnvConfig';
import { openFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { onExportReportEmpGrading } from './actions';
import { checkReport, reportUrl } from './requests';
import { EmpGradingSlice } from './slice';

export const EmpGradingSagas: WatcherList = [
  latest(
    onExportReportEmpGrading,
    sliceWorker(EmpGradingSlice, function* (days) {
      // Has to come first: if this check fails, the generator stops here, so nothing is downloaded
      // or opened.
      yield* call(checkReport, { ...days, toMail: EnvConfig.EMP_GRADING_REPORT_MAIL });
      const file = yield* call(downloadFile, reportUrl(days), 'cham_diem_thuyet_trinh.xls', {
        method: 'POST' as const,
        body: days,
      });
      yield* call(openFile, file);
    }),
  ),
];
