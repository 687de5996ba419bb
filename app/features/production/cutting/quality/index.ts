import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { canViewCutQuality } from '../permissions';
import { cutQuality } from '../texts';
import { CuttingQualitySlice } from './slice';
import type { CheckedLay } from './types';

const slices = [CuttingQualitySlice];

interface OpenedLay {
  spreading: CheckedLay;
  /** State by which the list was filtered that the lay was opened from. */
  iTrangThai: number;
}

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      CutQuality: typeof cutQuality;
    }
    interface Routes {
      CuttingQualityInit: undefined;
      KiemTrai_List: undefined;
      KiemCat_List: undefined;
      KiemTraiDetail: OpenedLay;
      KiemCatDetail: OpenedLay;
    }
  }
}

/** Each lay is checked twice: as it is spread, and once it is cut. */
export const quality: Feature = {
  key: 'production/cutting/quality',
  slices,
  texts: { CutQuality: cutQuality },
  routes: {
    CuttingQualityInit: () => import('./screens/CuttingQualityInit'),
    KiemTrai_List: () => import('./screens/KiemTrai_List'),
    KiemCat_List: () => import('./screens/KiemCat_List'),
    KiemTraiDetail: () => import('./screens/KiemTraiDetail'),
    KiemCatDetail: () => import('./screens/KiemCatDetail'),
  },
  records: {
    KiemTraiDetail: ({ spreading }) => spreading.idThuTuTrai,
    KiemCatDetail: ({ spreading }) => spreading.idThuTuTrai,
  },
  menus: {
    QualityHome: [
      {
        place: 7,
        label: cutQuality.title,
        iconSet: 'fa5',
        iconName: 'cut',
        screen: 'CuttingQualityInit',
        visible: canViewCutQuality,
      },
    ],
  },
};
