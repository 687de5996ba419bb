/*
 * Registers the transfer notes with the app: their slice, a menu entry and the screens, each of
 * which is imported only when its loader is called. The global declarations add the state and the
 * route parameters to the types that the whole app shares.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { ConvertSlice } from './slice';
import type { PhieuXuatChiTietItem, PhieuXuatChuyenId } from './types';

const slices = [ConvertSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      KhoNL_XuatChuyenMa: undefined;
      KhoNL_ChuyenMa_Detail: PhieuXuatChuyenId;
      KhoNL_ChuyenMa_ScanQRCode: PhieuXuatChiTietItem;
    }
  }
}

/** Notes by which rolls in stock are transferred to another item and material. */
export const convert: Feature = {
  key: 'warehouse/smartInventory/convert',
  slices,
  menus: {
    SmartInventory: [
      { place: 4, label: texts.convert, iconName: 'swap-horizontal-outline', screen: 'KhoNL_XuatChuyenMa' },
    ],
  },
  routes: {
    KhoNL_XuatChuyenMa: () => import('./screens/KhoNL_XuatChuyenMa'),
    KhoNL_ChuyenMa_Detail: () => import('./screens/KhoNL_ChuyenMa_Detail'),
    KhoNL_ChuyenMa_ScanQRCode: () => import('./screens/KhoNL_ChuyenMa_ScanQRCode'),
  },
  records: {
    // The ID of the note alone wouldn't tell two of its lines apart, so the issued and the
    // received material are part of the key.
    KhoNL_ChuyenMa_ScanQRCode: ({ id_PhieuXuatKho, id_NPL, id_NPL_Nhap }) => [
      id_PhieuXuatKho,
      id_NPL,
      id_NPL_Nhap,
    ],
  },
};
