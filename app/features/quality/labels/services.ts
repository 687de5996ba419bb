import type { CroppedPhoto } from '@/platform/filePicker';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';

import { Endpoints } from '../endpoints';
import type * as T from './types';

export const check = (file: CroppedPhoto | null) =>
  request<T.RecognizedText>(Endpoints.LAYOUT_MAC_CHECK, 'post', formBody([['file', file]]));

export const checkStored = (post: { idPost: number | string }) =>
  request<{ results: T.RecognizedText }>(Endpoints.LAYOUT_MAC_CHECK, 'post', post);

export const save = (record: T.LayoutMacRecord) =>
  request<{ results: { id: number } }>(
    Endpoints.LAYOUT_MAC_SAVE,
    'post',
    formBody([
      ['file', record.file],
      ['tenMau', record.tenMau],
      ['session_id', record.session_id],
      ['isMau', record.isMau],
      ['noiDung', JSON.stringify(record.noiDung)],
      ['percent', record.percent],
      ['textError', record.textError],
    ]),
  );

export const getErrors = () =>
  request<{ results: { text?: string | null }[] }>(Endpoints.LAYOUT_MAC_GET_LIST_ERROR);

export const getReport = (query: T.LabelReportQuery) =>
  request<{ results: T.LabelReportRow[] }>(Endpoints.LAYOUT_MAC_GET_REPORT_MAIN, 'get', query);

export const getChecks = (query: T.LabelReportQuery & { iPage: number }) =>
  request<{ results: T.LabelReportDetail[] }>(Endpoints.LAYOUT_MAC_GET_REPORT_DETAIL, 'get', query);
