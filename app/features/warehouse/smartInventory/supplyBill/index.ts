import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { SupplyBillSlice } from './slice';
import type { PhieuXuatKhoParams, ScanParams, SuggestionParams } from './types';

const slices = [SupplyBillSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      SupplyBill: undefined;
      SupplyDetail: PhieuXuatKhoParams;
      SupplyScanQRCode: ScanParams;
      SupplySuggestion: SuggestionParams;
    }
  }
}

/** ID of a line of a bill. It doesn't include the warehouse that the list was filtered by. */
const lineOf = ({ id_PhieuXuatKho, id_NPL, id_NPL_Nhap }: Omit<ScanParams, 'id_Kho'>) => [
  id_PhieuXuatKho,
  id_NPL,
  id_NPL_Nhap,
];

/** Bills that issue fabric from the warehouse, and the rolls on them. */
export const supplyBill: Feature = {
  key: 'warehouse/smartInventory/supplyBill',
  slices,
  menus: {
    SmartInventory: [
      { place: 7, label: texts.billSupply, iconName: 'receipt-outline', screen: 'SupplyBill' },
    ],
  },
  routes: {
    SupplyBill: () => import('./screens/SupplyBill'),
    SupplyDetail: () => import('./screens/SupplyDetail'),
    SupplyScanQRCode: () => import('./screens/SupplyScanQRCode'),
    SupplySuggestion: () => import('./screens/SupplySuggestion'),
  },
  records: { SupplyScanQRCode: lineOf, SupplySuggestion: lineOf },
};
