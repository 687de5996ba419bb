import { actionsOf } from '@/store/actions';

import {
  PREFIX,
  type VPSActionRecord,
  type VPSActionReply,
  type VPSDetailReply,
  type VPSDocumentKey,
  type VPSSearch,
  type VPSStaff,
} from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).VPS_Sagas);

/** The choices of the filters, and how many documents wait for the user. */
export const getDM_Filter_VPS = action('VPS_DM_FILTER');

export const VPS_traCuu_Chung = action('VPS_TRA_CUU', (loadMore: boolean, dataFilter: VPSSearch) => ({
  loadMore,
  dataFilter,
}));

type OnDetail = (reply: VPSDetailReply) => void;

export const VPS_traCuu_Detail = action(
  'VPS_TRA_CUU_DETAIL',
  (data: VPSDocumentKey, onSuccess?: OnDetail) => ({ data, onSuccess }),
);

/** The same of a document that the user may decide on, with the buttons for it. */
export const onGetChitiet_ChoThamDinh_ById_VBM = action(
  'VPS_VBM_CHO_THAM_DINH_DETAIL',
  (data: VPSDocumentKey, onSuccess?: OnDetail) => ({ data, onSuccess }),
);

export const onAction_ThamDinh_ById_ThamDinh_VBM = action(
  'VPS_VBM_ACTION_THAM_DINH',
  (data: VPSActionRecord, onSuccess?: (reply: VPSActionReply) => void) => ({ data, onSuccess }),
);

export const onGetDS_NhanVienChuyenTiep_ByIdBoPhan = action(
  'VPS_VBD_DS_NHAN_VIEN_CHUYEN_TIEP',
  (data: { idBoPhan: number }, onSuccess?: (staff: readonly VPSStaff[]) => void) => ({ data, onSuccess }),
);

export const openAttachment = action('VPS_OPEN_ATTACHMENT', (address: string) => ({ address }));
