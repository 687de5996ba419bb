import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import type { CodeQuery, RollToIssue, SuggestionFilter } from '../documents/types';
import { PREFIX } from '../types';
import { LenhCapNguyenLieuSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).LenhCapNguyenLieuSagas);

export const { lenhCapNguyenLieuReceivedDataSuccess } = LenhCapNguyenLieuSlice.actions;

export const getListExportMaterial = action(
  'GET_LIST_EXPORT_MATERRIAL_START',
  (param: T.LenhCapFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getExportMaterialDetail = action(
  'GET_LENH_CAP_NGUYEN_LIEU_DETAIL_START',
  (param: T.LenhCapId) => ({ param }),
);

export const deleteClothRollExportMaterial = action(
  'DELETE_CLOTH_ROLL_LENH_CAP_NGUYEN_LIEU',
  (param: T.IssuedRoll, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const exportMaterialScanQRCode = action(
  'GET_LENH_CAP_NGUYEN_LIEU_SCAN_QRCODE_START',
  (param: CodeQuery, onSuccess: (reply: { result: RollToIssue[] }) => void) => ({ param, onSuccess }),
);

export const postAddTheKhoCuonVaoLenhCapNguyenLieu = action(
  'POST_ADD_THE_KHO_CUON_VAO_LENH_CAP_NGUYEN_LIEU',
  (param: T.AddedRolls, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const getListExportSuggesstion = action(
  'GET_LIST_PACKINGLIST_ITEM_DETAIL_SUGGESTION',
  (param: SuggestionFilter, loadMore: boolean) => ({ param, loadMore }),
);
