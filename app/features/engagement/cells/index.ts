import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { DangVienSlice } from './slice';
import type { ChiBoItem } from './types';

const slices = [DangVienSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ChiBoList: undefined;
      /** Without a cell, the members of all cells are listed. */
      DangVienList: Partial<ChiBoItem> | undefined;
    }
  }
}

/** The cells of the company's party organisation, and who belongs to them. */
export const cells: Feature = {
  key: 'engagement/cells',
  slices,
  routes: {
    ChiBoList: () => import('./screens/ChiBoList'),
    DangVienList: () => import('./screens/DangVienList'),
  },
  functions: [{ name: 'Chi bộ', screen: 'ChiBoList', image: 'iconCoDang' }],
};
