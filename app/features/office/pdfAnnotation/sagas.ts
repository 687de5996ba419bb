import { EnvConfig } from '@/config/EnvConfig';
import { dialogs } from '@/notices/dialogs';
import { base64Of, openFile, writeFile } from '@/platform/files';
import { privateFile } from '@/platform/privateFiles';
import { downloadFile } from '@/services/downloadFile';
import { call } from '@/store/effects';
import { latest, leading, type WatcherList } from '@/store/watchers';
import { globalWorker, invokeCallback } from '@/store/workers';
import { momentName } from '@/utils/momentName';

import * as actions from './actions';
import { pagesOf, withDrawings } from './editPdf';

const type = 'application/pdf';

export const PdfSagas: WatcherList = [
  latest(
    actions.openSample,
    globalWorker(function* ({ onSuccess }) {
      const { uri } = yield* call(downloadFile, EnvConfig.PDF_SAMPLE_URL, 'dummy2.pdf');
      const pages = yield* call(pagesOf, yield* call(base64Of, uri));
      invokeCallback(onSuccess, { uri, pages });
    }),
  ),
  leading(
    actions.saveDrawings,
    globalWorker(function* ({ uri, drawings }) {
      const drawn = yield* call(withDrawings, yield* call(base64Of, uri), drawings);
      const name = `${momentName()}.pdf`;
      const path = `${EnvConfig.PDF_ANNOTATE_OUTPUT_DIR}/${name}`;
      const saved = yield* call(privateFile, path, async () => writeFile(drawn, type));
      void offer({ uri: saved, name, type });
    }),
  ),
];

async function offer(file: Parameters<typeof openFile>[0]) {
  if (await dialogs.ask('Đã lưu', file.name, ['Mở tệp', 'Đóng'], 'success')) await openFile(file);
}
