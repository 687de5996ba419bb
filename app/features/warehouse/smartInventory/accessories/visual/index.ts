import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { AccessoryDiagramSlice } from './slice';

const slices = [AccessoryDiagramSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      KhoPL_TrucQuan: undefined;
      /** The ID is a text if it was scanned from a plate. */
      KhoPL_TrucQuan_Detail: { id_ViTriKho: number | string };
      TrucQuan_CartonDetail: { id_Carton: number };
      KhoPL_TachPhuLieu: { id_ItemDetail: number; soLuong: number };
      KhoPL_TrucQuan_ScanQRCode: undefined;
    }
  }
}

/** Locations in the accessory warehouse and the goods on them, found on a diagram or by scanning any label. */
export const visual: Feature = {
  key: 'warehouse/smartInventory/accessories/visual',
  slices,
  menus: {
    HomeKhoPL: [
      { place: 1, label: 'Quét QRCode', iconName: 'qr-code-outline', screen: 'KhoPL_TrucQuan_ScanQRCode' },
      { place: 4, label: 'Trực quan kho PL', iconName: 'grid-outline', screen: 'KhoPL_TrucQuan' },
    ],
  },
  routes: {
    KhoPL_TrucQuan: () => import('./screens/KhoPL_TrucQuan'),
    KhoPL_TrucQuan_Detail: () => import('./screens/KhoPL_TrucQuan_Detail'),
    TrucQuan_CartonDetail: () => import('./screens/TrucQuan_CartonDetail'),
    KhoPL_TachPhuLieu: () => import('./screens/KhoPL_TachPhuLieu'),
    KhoPL_TrucQuan_ScanQRCode: () => import('./screens/KhoPL_TrucQuan_ScanQRCode'),
  },
  records: {
    KhoPL_TachPhuLieu: ({ id_ItemDetail }) => id_ItemDetail,
  },
};
