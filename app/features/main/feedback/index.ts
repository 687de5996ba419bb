import type { SlicesState } from '@/store/createReducer';
import { featureSlice } from '@/store/featureSlice';

import type { Feature } from '../../manifest';

const slices = [featureSlice('Feedback', {})];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

export const feedback: Feature = { key: 'main/feedback', slices };
