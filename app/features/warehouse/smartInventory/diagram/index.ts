import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { DiagramSlice } from './slice';
import type { TheKhoCuonId, ViTriKhoId } from './types';

const slices = [DiagramSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      DiagramDetail: ViTriKhoId;
      TheKhoCuon: TheKhoCuonId;
    }
  }
}

/** Locations of the fabric: the diagram of a warehouse, its locations, and the stock card of each roll. */
export const diagram: Feature = {
  key: 'warehouse/smartInventory/diagram',
  slices,
  routes: {
    DiagramDetail: () => import('./screens/DiagramDetail'),
    TheKhoCuon: () => import('./screens/TheKhoCuon'),
  },
};
