import type { CroppedPhoto } from '@/platform/filePicker';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { LayoutMacSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).LayoutMacSagas);

export const { updateLayoutMacState } = LayoutMacSlice.actions;

/** Has the text on a photo read. */
export const onCheckImageLayoutMac = action(
  'LAYOUT_MAC_CHECK',
  (data: { file: CroppedPhoto | null }, onSuccess: (text: T.RecognizedText) => void) => ({ data, onSuccess }),
);

/** Stores photos of a session; `onSuccess` hears of each as soon as it is stored. */
export const onSaveImageLayoutMac = action(
  'LAYOUT_MAC_SAVE',
  (data: T.LayoutMacRecord[], onSuccess: (stored: T.LayoutMacRecord) => void) => ({ data, onSuccess }),
);

/** Has the text on a photo read again that is stored already. */
export const checkDemo = action(
  'LAYOUT_MAC_CHECK_DEMO',
  (data: { idPost: number | string }, onSuccess: (text: T.RecognizedText) => void) => ({ data, onSuccess }),
);

/** Errors that labels often have. */
export const getListError = action(
  'LAYOUT_MAC_GET_LIST_ERROR',
  (onSuccess: (errors: { text?: string | null }[]) => void) => ({ onSuccess }),
);

export const getReportMain = action(
  'LAYOUT_MAC_GET_REPORT_MAIN',
  (data: T.LabelReportQuery, onSuccess: (rows: T.LabelReportRow[]) => void) => ({ data, onSuccess }),
);

export const getReportDetail = action(
  'LAYOUT_MAC_GET_REPORT_DETAIL',
  (loadMore: boolean, data: T.LabelReportQuery) => ({ loadMore, data }),
);
