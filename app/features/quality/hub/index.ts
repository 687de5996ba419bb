import { AppImages } from '@/config/AppImages';
import type { SlicesState } from '@/store/createReducer';

import { cutQuality } from '../../cutting/texts';
import type { Feature } from '../../manifest';
import { texts as labTest } from '../labtest/texts';
import { texts } from '../texts';
import { QualitySlice } from './slice';

const slices = { QualityReducer: QualitySlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      quality: typeof texts;
      /** Of areas that only have their row here yet. */
      LabTest: typeof labTest;
      CutQuality: typeof cutQuality;
    }
    interface Routes {
      QualityHome: undefined;
      QCInEndLine: undefined;
    }
  }
}

/** Leads to everything about the quality of garments. */
export const hub: Feature = {
  key: 'quality/hub',
  slices,
  texts: { quality: texts, LabTest: labTest, CutQuality: cutQuality },
  routes: {
    QualityHome: () => import('./screens/QualityHome'),
    QCInEndLine: () => import('./screens/QCInEndLine'),
  },
  functions: [{ id: 6, name: 'Chất lượng', screen: 'QualityHome', image: AppImages.iconQuality }],
};
