import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { SafetyCheckRecord } from './types';

export const SafetyBookSlice = featureSlice('SafetyBook', {
  /** The words by which the back end grants rights. */
  permissions: [] as string[],
  report: emptyPage<SafetyCheckRecord>(),
});

export const { updateSafetyBookState } = SafetyBookSlice.actions;
