import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { matching as texts } from '../texts';
import type { MatchState } from './requests';
import { CuttingBtpSlice } from './slice';
import type { BtpMaHangItem } from './types';

const slices = [CuttingBtpSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      CuttingPhoiKienBTP: typeof texts;
    }
    interface Routes {
      Cut_BTPList: undefined;
      Cut_BTPDetail: { indexTab: MatchState; dataPlan: BtpMaHangItem };
    }
  }
}

/** Cut parts are put together by size, in baskets. */
export const matching: Feature = {
  key: 'production/cutting/matching',
  slices,
  texts: { CuttingPhoiKienBTP: texts },
  routes: {
    Cut_BTPList: () => import('./screens/Cut_BTPList'),
    Cut_BTPDetail: () => import('./screens/Cut_BTPDetail'),
  },
  records: {
    // The tab is part of the ID, as an item can have lines in both lists.
    Cut_BTPDetail: ({ indexTab, dataPlan: { maChiNhanh, maHang } }) => [maChiNhanh, maHang, indexTab],
  },
};
