import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { planId } from '../plans/plans';
import { spreading as texts } from '../texts';
import type { CayVaiItem, CayVaiTraiItem, KeHoachCatItem, ThuTuTraiItem } from '../types';
import { newRollId } from './roll';
import { SpreadingDetailSlice, SpreadingFabricSlice, SpreadingSlice } from './slice';

const slices = [SpreadingSlice, SpreadingDetailSlice, SpreadingFabricSlice];

/** The plan that is being spread. */
type OfPlan = Pick<
  KeHoachCatItem,
  'id_SoDo' | 'id_GhepCo_KeHoach' | 'tenMau_SanPham' | 'tenMau_VatTu' | 'dauBan' | 'maChiNhanh'
> & { ngayKeHoach?: KeHoachCatItem['ngayKeHoach'] };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      Spreading: typeof texts;
    }
    interface Routes {
      SpreadingList: OfPlan;
      SpreadingDetail: OfPlan & ({ status: 'ADD' } | { status: 'UPDATE'; spreading: ThuTuTraiItem });
      SpreadingFabric: {
        plan: Pick<KeHoachCatItem, 'tenSoDo' | 'maHang' | 'chieuDaiSoDo_Met'>;
        idThuTuTrai: number;
        /** Roll that is being laid, just scanned. `entry` is one that was laid before, to view or change. */
        roll?: CayVaiItem;
        isEndPiece?: boolean;
        entry?: CayVaiTraiItem;
        /** "qualityView" is for inspectors: it hides the scanner. */
        typeView?: string | string[];
        /** The lay has been cut, so its rolls are read-only. */
        isFixed?: boolean;
      };
    }
  }
}

/** Fabric laid under the marker of a plan, roll by roll. */
export const spreading: Feature = {
  key: 'production/cutting/spreading',
  slices,
  texts: { Spreading: texts },
  routes: {
    SpreadingList: () => import('./screens/SpreadingList'),
    SpreadingDetail: () => import('./screens/SpreadingDetail'),
    SpreadingFabric: () => import('./screens/SpreadingFabric'),
  },
  records: {
    SpreadingList: planId,
    SpreadingDetail: params =>
      params.status === 'UPDATE' ? params.spreading.idThuTuTrai : ['new', ...planId(params)],
    SpreadingFabric: params => params.entry?.idTienDoCat ?? newRollId(params),
  },
};
