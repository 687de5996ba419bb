import { shareFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { call } from '@/store/effects';
import { answer } from '@/store/workers';

interface Report {
  url: string;
  name: string;
  /** Which report it is, for whoever chooses where it goes. */
  title: string;
}

/** The steps of a worker that brings a spreadsheet to the phone and offers it to other apps. */
export function* shareReport({ url, name, title }: Report, onSuccess?: (path: string) => void) {
  const file = yield* call(downloadFile, url, name);
  yield* call(shareFile, file, title);
  answer(onSuccess, file.uri);
}
