import type { Feature } from '@/features/manifest';
import { navigate } from '@/navigation/NavigationService';
import type { SlicesState } from '@/store/createReducer';

import { showIQA } from '../../iqa/permissions';
import { texts as iqa } from '../../iqa/texts';
import { isEvaluator } from '../permissions';
import { EvaluationSlice } from '../slice';
import { texts } from '../texts';

const slices = [EvaluationSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      evaluation: typeof texts;
    }
    interface Routes {
      HomeEvaluation: undefined;
    }
  }
}

/** The way to all evaluations and audits; each adds its rows. */
export const hub: Feature = {
  key: 'audits/evaluation/hub',
  slices,
  texts: { evaluation: texts },
  routes: { HomeEvaluation: () => import('./screens/HomeEvaluation') },
  functions: [{ name: 'Đánh giá', screen: 'HomeEvaluation', image: 'iconEvaluate' }],
  // If the server configures `EVLHome` as a home tile, it means the whole area: that screen itself needs a
  // group.
  openTile: { EVLHome: () => navigate('HomeEvaluation') },
  menus: {
    HomeEvaluation: [
      { place: 1, label: iqa.label, screen: 'IQAInit', visible: () => isEvaluator() && showIQA() },
    ],
  },
};
