import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { ArrivalsSlice, ReturnsSlice } from './slices';
import { ARRIVALS, RETURNS } from './texts';

const slices = [ReturnsSlice, ArrivalsSlice];

interface BillId {
  id_PhieuNhapKho: number;
}

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      NhapSauSX: undefined;
      NhapSauSX_Detail: BillId & { id_Kho: number };
      NhapSauSX_CartonDetail: BillId & { id_Carton: number };
      NhapSauSX_ScanQRCode: BillId;

      NhapNoiBo: undefined;
      NhapNoiBo_Detail: BillId & { id_Kho: number };
      NhapNoiBo_CartonDetail: BillId & { id_Carton: number; id_Kho: number };
      NhapNoiBo_ScanQRCode: BillId;
    }
  }
}

/** Takes accessories into the warehouse: back from production, or from another warehouse. */
export const importsOfAccessories: Feature = {
  key: 'warehouse/smartInventory/accessories/imports',
  slices,
  menus: {
    HomeKhoPL: [
      { place: 8, label: RETURNS, iconName: 'return-down-back-outline', screen: 'NhapSauSX' },
      { place: 9, label: ARRIVALS, iconName: 'download-outline', screen: 'NhapNoiBo' },
    ],
  },
  routes: {
    NhapSauSX: () => import('./screens/NhapSauSX'),
    NhapSauSX_Detail: () => import('./screens/NhapSauSX_Detail'),
    NhapSauSX_CartonDetail: () => import('./screens/NhapSauSX_CartonDetail'),
    NhapSauSX_ScanQRCode: () => import('./screens/NhapSauSX_ScanQRCode'),
    NhapNoiBo: () => import('./screens/NhapNoiBo'),
    NhapNoiBo_Detail: () => import('./screens/NhapNoiBo_Detail'),
    NhapNoiBo_CartonDetail: () => import('./screens/NhapNoiBo_CartonDetail'),
    NhapNoiBo_ScanQRCode: () => import('./screens/NhapNoiBo_ScanQRCode'),
  },
  records: {
    NhapSauSX_Detail: ({ id_PhieuNhapKho }) => id_PhieuNhapKho,
    NhapSauSX_CartonDetail: ({ id_Carton }) => id_Carton,
    NhapNoiBo_Detail: ({ id_PhieuNhapKho }) => id_PhieuNhapKho,
    NhapNoiBo_CartonDetail: ({ id_Carton }) => id_Carton,
  },
};
