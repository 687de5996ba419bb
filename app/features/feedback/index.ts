import type { SlicesState } from '@/store/createReducer';
import { featureSlice } from '@/store/featureSlice';
import type { WatcherList } from '@/store/watchers';

import type { Feature } from '../manifest';

const slices = { FeedbackReducer: featureSlice('Feedback', 'app/features/feedback/', 'FEEDBACK', {}) };

const FeedbackSagas: WatcherList = [];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

export const feedback: Feature = { key: 'feedback', slices, watchers: FeedbackSagas };
