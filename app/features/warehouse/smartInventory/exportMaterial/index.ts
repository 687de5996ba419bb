import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { LenhCapNguyenLieuSlice } from './slice';
import type { LenhCapId, SuggestionParams } from './types';

const slices = [LenhCapNguyenLieuSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ExportMaterial: undefined;
      ExportDetail: LenhCapId;
      ExportScanQRCode: LenhCapId;
      ExportSuggestion: SuggestionParams;
    }
  }
}

/** Orders by which the factory requests fabric from the warehouse. They work like supply bills. */
export const exportMaterial: Feature = {
  key: 'warehouse/smartInventory/exportMaterial',
  slices,
  menus: {
    SmartInventory: [
      { place: 6, label: texts.exportMaterial, iconName: 'cut-outline', screen: 'ExportMaterial' },
    ],
  },
  routes: {
    ExportMaterial: () => import('./screens/ExportMaterial'),
    ExportDetail: () => import('./screens/ExportDetail'),
    ExportScanQRCode: () => import('./screens/ExportScanQRCode'),
    ExportSuggestion: () => import('./screens/ExportSuggestion'),
  },
  records: {
    ExportSuggestion: ({ id_LenhCapNguyenLieu, id_NPL }) => [id_LenhCapNguyenLieu, id_NPL],
  },
};
