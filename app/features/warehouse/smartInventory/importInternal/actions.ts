import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import type { PhieuNhapFilter, PhieuNhapId, PhieuNhapQuery } from '../imports/types';
import { PREFIX, type TheKhoCuonItem } from '../types';
import { ImportInternalSlice } from './slice';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ImportInternalSagas);

export const { importInternalReceivedDataSuccess } = ImportInternalSlice.actions;

export const getListImportInternal = action(
  'GET_LIST_IMPORT_INTERNAL_START',
  (param: PhieuNhapFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getImportInternalDetail = action('GET_IMPORT_INTERNAL_DETAIL', (param: PhieuNhapQuery) => ({
  param,
}));

export const getDataCreateImportInternal = action(
  'GET_DATA_CREATE_IMPORT_INTERNAL',
  (param: PhieuNhapId) => ({ param }),
);

export const postDataCreateImportInternal = action(
  'POST_DATA_CREATE_IMPORT_INTERNAL',
  (param: PhieuNhapId & { listTheKhoCuon: TheKhoCuonItem[] }, onSuccess: (reply: Reply) => void) => ({
    param,
    onSuccess,
  }),
);
