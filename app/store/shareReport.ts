import { shareFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';

import { call } from './effects';
import { invokeCallback } from './workers';

interface Report extends Pick<NonNullable<Parameters<typeof downloadFile>[2]>, 'method' | 'body'> {
  url: string;
  name: string;
  title: string;
}

/** The steps of a worker that brings a spreadsheet to the phone and offers it to other apps. */
export function* shareReport({ url, name, title, ...asked }: Report, onSuccess?: (path: string) => void) {
  // The recipient sees only the file name, so it has the title. The slashes of a date would be taken for
  // folders.
  const file = yield* call(downloadFile, url, `${title} - ${name}`.replaceAll('/', '-'), asked);
  yield* call(shareFile, file, title);
  invokeCallback(onSuccess, file.uri);
}
