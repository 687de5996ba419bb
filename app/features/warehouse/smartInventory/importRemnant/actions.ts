import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import type { PhieuNhapFilter, PhieuNhapQuery } from '../imports/types';
import { PREFIX, type TheKhoCuonItem } from '../types';
import { ImportRemnantSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ImportRemnantSagas);

export const receivedDataImportRemnantSuccess = ImportRemnantSlice.actions.importRemnantReceivedDataSuccess;

export const getListImportInventory = action(
  'GET_LIST_IMPORT_INVENTORY',
  (param: PhieuNhapFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getImportInventoryDetail = action('GET_IMPORT_INVENTORY_DETAIL', (param: PhieuNhapQuery) => ({
  param,
}));

export const getDataCreateImportRemmant = action(
  'GET_DATA_CREATE_IMPORT_REMMANT',
  (param: T.IssuedFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const postDataCreateImportRemmant = action(
  'POST_DATA_CREATE_IMPORT_REMMANT',
  (param: T.ReturnedRoll, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const deleteTheKhoCuonNhapLai = action(
  'DELETE_THE_KHO_CUON_NHAP_LAI',
  (param: TheKhoCuonItem & { id_PhieuNhapKho: number }, onSuccess: (reply: Reply) => void) => ({
    param,
    onSuccess,
  }),
);
