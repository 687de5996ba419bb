import { AppImages } from '@/config/AppImages';
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { CottonDiagramSlice } from './slice';
import { texts } from './texts';
import type { CottonMaterialLine, CottonRoll } from './types';

const slices = [CottonDiagramSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      cotton: typeof texts;
    }
    interface Routes {
      HomeCottonRoom: undefined;
      CottonListContainer: undefined;
      CottonDetailItem: { id_NhapKho_ThanhPham: number };
      ConttonDetailImportItem: { id_NhapKho: number };
      /** A new roll where there is no `itemRoll`. */
      CottonAddItem: {
        id_NhapKho_ThanhPham: number;
        /** What the receipt brings. */
        items: CottonMaterialLine[];
        itemRoll?: CottonRoll;
        /** The one entered before a new one: most are alike. */
        last?: CottonRoll;
      };
      CottonLocationContainer: undefined;
      ScanQRCodeContainer: undefined;
      CottonDiagramContainer: undefined;
      CottonDiagramDetailContainer: { id_ViTriKho: number };
      CottonExportContainer: undefined;
      CottonExportDetailContainer: { id_XuatKho_ThanhPham: number };
      /** For one of the types that the bill orders. */
      ScanQRCodeExport: { id_XuatKho_ThanhPham: number; id_LoaiVatTu: number };
    }
  }
}

/** Rolls of cotton: received and labelled, put into bins, and issued against an order. */
export const cotton: Feature = {
  key: 'warehouse/smartInventory/cotton',
  slices,
  texts: { cotton: texts },
  menus: {
    HomeInventory: [{ place: 5, label: 'Bông', imageAssets: AppImages.cotton, screen: 'HomeCottonRoom' }],
    HomeCottonRoom: [
      { place: 1, label: texts.cottonList, iconName: 'enter-outline', screen: 'CottonListContainer' },
      { place: 2, label: texts.location, iconName: 'location-outline', screen: 'CottonLocationContainer' },
      { place: 3, label: texts.diagramCotton, iconName: 'grid-outline', screen: 'CottonDiagramContainer' },
      { place: 4, label: texts.cottonExport, iconName: 'exit-outline', screen: 'CottonExportContainer' },
    ],
  },
  routes: {
    HomeCottonRoom: () => import('./screens/HomeCottonRoom'),
    CottonListContainer: () => import('./screens/CottonListContainer'),
    CottonDetailItem: () => import('./screens/CottonDetailItem'),
    ConttonDetailImportItem: () => import('./screens/ConttonDetailImportItem'),
    CottonAddItem: () => import('./screens/CottonAddItem'),
    CottonLocationContainer: () => import('./screens/CottonLocationContainer'),
    ScanQRCodeContainer: () => import('./screens/ScanQRCodeContainer'),
    CottonDiagramContainer: () => import('./screens/CottonDiagramContainer'),
    CottonDiagramDetailContainer: () => import('./screens/CottonDiagramDetailContainer'),
    CottonExportContainer: () => import('./screens/CottonExportContainer'),
    CottonExportDetailContainer: () => import('./screens/CottonExportDetailContainer'),
    ScanQRCodeExport: () => import('./screens/ScanQRCodeExport'),
  },
  records: {
    CottonAddItem: ({ id_NhapKho_ThanhPham, itemRoll }) => [id_NhapKho_ThanhPham, itemRoll?.id],
    ScanQRCodeExport: ({ id_XuatKho_ThanhPham, id_LoaiVatTu }) => [id_XuatKho_ThanhPham, id_LoaiVatTu],
  },
};
