import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { QALeaderSlice } from './slice';
import { texts } from './texts';

const slices = { QALeaderReducer: QALeaderSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      QALeader: typeof texts;
    }
  }
}

/** What the inspection of the sewing lines shares with the QA leaders' checks: causes, solutions and who hears of them. */
export const qaLeader: Feature = {
  key: 'qa_leader',
  slices,
  texts: { QALeader: texts },
};
