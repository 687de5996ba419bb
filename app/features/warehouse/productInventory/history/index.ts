/*
 * Registers the history of exports: its state, menu row and two screens, which are loaded by
 * dynamic import.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { HistoryExportSlice } from './slice';
import type { XuatKhoId } from './types';

/**
 * Used both as a value and for the type of `App.State`, so a slice added here reaches the feature
 * and the state type together.
 */
const slices = [HistoryExportSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      HistoryExport: undefined;
      HistoryExportDetail: XuatKhoId;
    }
  }
}

export const historyExport: Feature = {
  key: 'warehouse/productInventory/history',
  slices,
  menus: {
    HomeProductInventory: [
      { place: 9, label: texts.historyExport, iconName: 'time-outline', screen: 'HistoryExport' },
    ],
  },
  routes: {
    HistoryExport: () => import('./screens/HistoryExport'),
    HistoryExportDetail: () => import('./screens/HistoryExportDetail'),
  },
};
