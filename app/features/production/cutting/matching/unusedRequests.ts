/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { CuttingBtpSlice } from './slice';

const { reads, updates, creates } = requestsOf(PREFIX, CuttingBtpSlice);

/** These requests have no precise types yet: add the types along with a screen. */
type Open = Record<string, unknown>;
const asks = (name: string, key: keyof typeof Endpoints) =>
  reads(name, (data: Open) => request<{ results: unknown }>(Endpoints[key], 'get', data));

/** The sewing teams that baskets can go to. */
export const onGet_DS_ToSX_CuttingBtp = reads('CUTTING_BTP_GET_DS_TO_SX', () =>
  request<{ results: unknown }>(Endpoints.CUTTING_BTP_DS_TO_SX),
);
/** Loads a basket by the code on it; the request below loads it by its ID. */
export const onGetDetail_ByQrCode_CuttingBtp = asks('CUTTING_BTP_CHECK_CART', 'CUTTING_BTP_CHECK_CART');
export const onGetDetail_ByID_CuttingBtp = asks('CUTTING_BTP_GET_DETAIL', 'CUTTING_BTP_GET_DETAIL');
/** Checks whether a code belongs to a storage place for baskets. */
export const onValidate_Qr_Location_CuttingBtp = asks(
  'CUTTING_BTP_VALIDATE_QR_LOCATION',
  'CUTTING_BTP_VALIDATE_QR_LOCATION',
);
export const onGetDataByDateCuttingBtp = asks('CUTTING_BTP_GET_DATA_BY_DATE', 'CUTTING_BTP_GET_DATA_BY_DATE');
export const onEdit_PhoiKien_CuttingBtp = updates('CUTTING_BTP_EDIT', (data: Open) =>
  request<{ results: unknown }>(Endpoints.CUTTING_BTP_EDIT, 'post', data),
);
export const onXuat_PhoiKien_CuttingBtp = creates('CUTTING_BTP_XUAT_PHOI_KIEN', (data: Open) =>
  request<{ results: unknown }>(Endpoints.CUTTING_BTP_XUAT, 'post', data),
);
