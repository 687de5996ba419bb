/*
 * Brings a document onto the phone for the viewer and keeps a copy of it on request. `bring`
 * returns a local file together with an origin, and `keep` later takes the file type from that
 * origin. Failures of keeping are shown as a toast here; those of bringing are left to the worker
 * around it.
 */
import { EnvConfig } from '@/config/EnvConfig';
import { AppGlobals } from '@/notices/AppGlobals';
import { copyFile, shareFile } from '@/platform/files';
import { writePdf, WRITTEN } from '@/platform/pdf';
import { privateFile } from '@/platform/privateFiles';
import { downloadFile } from '@/services/downloadFile';
import { normalizeError } from '@/services/normalizeError';
import { call } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { invokeCallback, quietWorker } from '@/store/workers';
import { extensionOf, typeOf } from '@/utils/fileTypes';
import { momentName } from '@/utils/momentName';

import * as actions from './actions';
import { readHtmlSourceFormUrl } from './readHtmlSourceFormUrl';

/**
 * A4 in points of 1/72 inch: 210 mm / 25.4 * 72 is about 595, and 297 mm gives 842.
 */
const A4 = { width: 595, height: 842 };

const isOnServer = (address: string) => /^https?:/i.test(address);

/** Each document has its own file: a shared one would change while another viewer still shows it. */
const nameOf = (address: string) => `xem${address.replace(/\W+/g, '_').slice(-60)}`;

/**
 * Three cases: a page is turned into a PDF, a PDF or blob already at hand is used as it is, and a
 * PDF on a server is downloaded.
 */
function* bring(file: string) {
  // Files picked in the browser are blob URLs without a name.
  if (!/\.pdf|^blob:/i.test(file)) {
    // An address without "http" is a path, so the domain goes in front: "/a/1" becomes
    // `VPS_DOMAIN` + "/a/1".
    const page = /http/i.test(file) ? file : EnvConfig.VPS_DOMAIN + file;
    const html = yield* call(readHtmlSourceFormUrl, page);
    // The origin is a made-up name, because the page's address wouldn't tell the type of the file
    // written from it.
    return { uri: yield* call(writePdf, html, nameOf(file), A4), origin: `trang.${WRITTEN}` };
  }
  if (!isOnServer(file)) return { uri: file, origin: file };
  const { uri } = yield* call(downloadFile, file, `${nameOf(file)}.pdf`);
  return { uri, origin: file };
}

function* keep({ uri, origin }: actions.ShownDocument) {
  const name = `${momentName()}.${extensionOf(origin)}`;
  // Sharing uses this copy, not the viewer's file.
  const kept = yield* call(privateFile, name, () => copyFile(uri));
  AppGlobals.showToast({ type: 'success', text1: 'Đã tải thành công' });
  // Comes after the success toast, as the copy exists by then. An unknown type is shared as PDF.
  yield* call(shareFile, { uri: kept, name, type: typeOf(name) ?? 'application/pdf' }, 'File VPS');
}

export const ViewerSagas: WatcherList = [
  latest(
    actions.bringDocument,
    quietWorker(function* ({ file, onSuccess }) {
      invokeCallback(onSuccess, yield* bring(file));
    }),
  ),
  latest(
    actions.keepDocument,
    quietWorker(function* ({ document }) {
      try {
        yield* keep(document);
      } catch (failure) {
        AppGlobals.showToast({
          type: 'error',
          text1: normalizeError(failure).message,
          visibilityTime: 5000,
        });
        // Thrown on after the toast, so that the worker around it doesn't take the failure for
        // success.
        throw failure;
      }
    }),
  ),
];
