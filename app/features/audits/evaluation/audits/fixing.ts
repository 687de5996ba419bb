import { dialogs } from '@/notices/dialogs';
import { coerceTo } from '@/services/response/responseAs';
import { dispatchAndWait } from '@/store/dispatch';

import { audit5SAcceptFixed } from './requests';
import type { ErrorDetail, ErrorId } from './types';

/** Asks the user, and reports the error as repaired. Returns false if they cancel or the request fails. */
export async function confirmFixed({ id_KiemTra, tieuChi_ID }: ErrorId): Promise<boolean> {
  if (!(await dialogs.ask('Xác nhận', 'Xác nhận đã khắc phục vấn đề', [], 'info'))) return false;
  if (!(await dispatchAndWait(audit5SAcceptFixed(id_KiemTra, tieuChi_ID)))) return false;
  await dialogs.tell('Thành công', 'Xác nhận khắc phục thành công', 'success');
  return true;
}

const file = { ID_File: 0, Ten_File: '' };
export type ErrorFile = typeof file;

/** The photos of an error; none where they can't be read. */
export function filesOf({ files }: Pick<ErrorDetail, 'files'>): ErrorFile[] {
  try {
    return coerceTo([file], JSON.parse(files));
  } catch {
    return [];
  }
}
