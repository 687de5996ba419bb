/*
 * Fetches a report's file and then shows or shares it, one step after the other, since both need
 * the downloaded file.
 */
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
      // Any status other than 'view' means sharing.
      const isShared = status !== 'view';
      // The recipient sees only the file name, so it has the title.
      const file = yield* call(downloadFile, address, isShared ? `Báo cáo test - ${name}` : name);
      // The text is the title for sharing, not the file's name.
      if (isShared) yield* call(shareFile, file, 'File báo cáo');
      else yield* call(openFile, file);
    }),
  ),
];
