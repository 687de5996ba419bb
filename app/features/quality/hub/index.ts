import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { usesQCMenu } from '../permissions';
import { texts } from '../texts';
import { QualitySlice } from './slice';

const slices = [QualitySlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      quality: typeof texts;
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
  texts: { quality: texts },
  menus: {
    QualityHome: [
      {
        place: 2,
        label: texts.line.title,
        iconSet: 'fa5',
        iconName: 'award',
        screen: 'QCInEndLine',
        visible: usesQCMenu,
      },
    ],
  },
  routes: {
    QualityHome: () => import('./screens/QualityHome'),
    QCInEndLine: () => import('./screens/QCInEndLine'),
  },
  functions: [{ name: 'Chất lượng', screen: 'QualityHome', image: 'iconQuality' }],
};
