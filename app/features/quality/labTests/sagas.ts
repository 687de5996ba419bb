import { openFile, shareFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker } from '@/store/workers';

import * as actions from './actions';

export const LabTestSagas: WatcherList = [
  latest(
    actions.getFiles_Report,
    globalWorker(function* ({ address, name, status }) {
      const file = yield* call(downloadFile, address, name);
      if (status === 'view') yield* call(openFile, file);
      else yield* call(shareFile, file, 'File báo cáo');
    }),
  ),
];
