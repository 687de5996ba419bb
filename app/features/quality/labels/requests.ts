/*
 * Holds the requests for reading, reporting and saving labels. Those made with `reads` and `pages`
 * are tied to `LayoutMacSlice`, whereas `save` is a plain function that the saga calls for one
 * record at a time. Replies are brought into the expected shape here, before screens or sagas use
 * them.
 */
import { Endpoints } from '@/config/endpoints';
import type { CroppedPhoto } from '@/platform/filePicker';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { coerceTo, mapResponse, responseAs, resultsAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { LayoutMacSlice } from './slice';
import * as T from './types';

const { reads } = requestsOf(PREFIX, LayoutMacSlice);
const pages = pagesOf(LayoutMacSlice);

/** Keeps only the texts and their positions, as these are saved with the photo. */
const readText = (reply: unknown): T.RecognizedText => ({
  blocks: coerceTo({ blocks: [T.readBlock] }, reply).blocks.map(({ text, rect }) => ({ text, rect })),
});

/** Has the text on a photo read. */
export const onCheckImageLayoutMac = reads('LAYOUT_MAC_CHECK', ({ file }: { file: CroppedPhoto | null }) =>
  mapResponse(readText, request(Endpoints.LAYOUT_MAC_CHECK, 'post', formBody([['file', file]]))),
);

/** Errors that labels often have. */
export const getListError = reads('LAYOUT_MAC_GET_LIST_ERROR', () =>
  resultsAs([{ text: '' }], request(Endpoints.LAYOUT_MAC_GET_LIST_ERROR)),
);

export const getReportMain = reads('LAYOUT_MAC_GET_REPORT_MAIN', (query: T.LabelReportQuery) =>
  resultsAs([T.labelReportRow], request(Endpoints.LAYOUT_MAC_GET_REPORT_MAIN, 'get', query)),
);

/**
 * The rows are kept in the slice under `dataDetail`, where the detail screen picks them up.
 */
export const getReportDetail = pages('LAYOUT_MAC_GET_REPORT_DETAIL', 'dataDetail', {
  ask: (query: T.LabelReportQuery, iPage) =>
    resultsAs(
      [T.labelReportDetail],
      request(Endpoints.LAYOUT_MAC_GET_REPORT_DETAIL, 'get', { iPage, ...query }),
    ),
  rowsOf: checks => checks,
  // One person can have many checks, so the time is part of the key. The detail table builds its
  // row keys in the same way.
  idOf: ({ maNS, createdAt }) => `${maNS} ${createdAt}`,
});

/**
 * `noiDung` is sent as JSON text in its form field. From the reply just `results.id` is read, by
 * which the saga tells whether the record was stored.
 */
export const save = (record: T.LayoutMacRecord) =>
  responseAs(
    { results: { id: 0 } },
    request(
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
    ),
  );
