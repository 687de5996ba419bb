import { actionsOf } from '@/store/actions';

import type {
  actionReply,
  VPSActionRecord,
  VPSDetailReply,
  VPSDocumentItem,
  VPSDocumentKey,
  VPSFilterCatalogs,
  VPSSearch,
  VPSStaff,
} from './types';

const action = actionsOf('app/features/VPS/', async () => (await import('./sagas')).VPS_Sagas);

/** `onDone` is called in the end, however it went. */
const question = <Data, Reply>(name: string) =>
  action(name, (data: Data, onSuccess?: (reply: Reply) => void, onDone?: () => void) => ({
    data,
    onSuccess,
    onDone,
  }));

/** The choices of the filters, and how many documents wait for the user. */
export const getDM_Filter_VPS = question<object | void, VPSFilterCatalogs>('VPS_DM_FILTER');

export const VPS_traCuu_Chung = action(
  'VPS_TRA_CUU',
  (
    loadMore: boolean = false,
    dataFilter: VPSSearch,
    onSuccess?: (held: readonly VPSDocumentItem[]) => void,
    onDone?: () => void,
  ) => ({ loadMore, dataFilter, onSuccess, onDone }),
);

/** Looks through the templates alone. No screen sends this yet. */
export const VPS_traCuu_VBM = question<object, unknown>('VPS_VBM_TRA_CUU');

export const VPS_traCuu_Detail = question<VPSDocumentKey, VPSDetailReply>('VPS_TRA_CUU_DETAIL');

/** Loads a document that the user may decide on, with the buttons for it. */
export const onGetChitiet_ChoThamDinh_ById_VBM = question<VPSDocumentKey, VPSDetailReply>(
  'VPS_VBM_CHO_THAM_DINH_DETAIL',
);

export const onAction_ThamDinh_ById_ThamDinh_VBM = question<VPSActionRecord, typeof actionReply>(
  'VPS_VBM_ACTION_THAM_DINH',
);

export const onGetDS_NhanVienChuyenTiep_ByIdBoPhan = question<{ idBoPhan: number }, readonly VPSStaff[]>(
  'VPS_VBD_DS_NHAN_VIEN_CHUYEN_TIEP',
);

export const openAttachment = action('VPS_OPEN_ATTACHMENT', (address: string) => ({ address }));
