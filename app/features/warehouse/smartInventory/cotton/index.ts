/*
 * Registers the cotton feature with the app: its state, texts, menus and screens. The global
 * declarations tell the compiler which routes exist and what parameters they take, while the
 * `cotton` object gives the matching values at run time, so a new screen needs an entry in both
 * `Routes` and `routes`. Menu entries refer to screens by these names.
 */
import { AppImages } from '@/config/AppImages';
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { CottonDiagramSlice } from './slice';
import { texts } from './texts';
import type { CottonMaterialLine, CottonRoll } from './types';

/**
 * Used twice: its type extends the app's state and its value goes into the feature, so a slice
 * added here reaches both.
 */
const slices = [CottonDiagramSlice];

/**
 * These interfaces merge with declarations of the same names elsewhere, so a key used here must
 * not be declared with another type there.
 */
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
      /**
       * The spelling is part of the route's name; `CottonStockList` navigates with it.
       */
      ConttonDetailImportItem: { id_NhapKho: number };
      /** Without `itemRoll` the screen adds a new roll. */
      CottonAddItem: {
        id_NhapKho_ThanhPham: number;
        /** Materials of the receipt, one of which the roll consists of. */
        items: CottonMaterialLine[];
        itemRoll?: CottonRoll;
        /** Roll that was entered before the new one, to copy its values, as most rolls are alike. */
        last?: CottonRoll;
      };
      CottonLocationContainer: undefined;
      ScanQRCodeContainer: undefined;
      CottonDiagramContainer: undefined;
      CottonDiagramDetailContainer: { id_ViTriKho: number };
      CottonExportContainer: undefined;
      CottonExportDetailContainer: { id_XuatKho_ThanhPham: number };
      /** Scans rolls of one of the types that the bill orders. */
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
    // Each screen's module is imported when its function is called, not when the feature is
    // registered.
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
    // Tells the entries of a receipt apart: editing roll 5 of receipt 12 gives [12, 5], adding a
    // roll gives [12, undefined]. `items` and `last` have no part in it.
    CottonAddItem: ({ id_NhapKho_ThanhPham, itemRoll }) => [id_NhapKho_ThanhPham, itemRoll?.id],
    // The type is included because one bill can order several: [8, 1] and [8, 2] are different.
    ScanQRCodeExport: ({ id_XuatKho_ThanhPham, id_LoaiVatTu }) => [id_XuatKho_ThanhPham, id_LoaiVatTu],
  },
};
