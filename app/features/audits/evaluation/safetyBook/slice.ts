import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { SafetyReportRow } from './types';

export const SafetyBookSlice = featureSlice('SafetyBook', {
  /** The words by which the back end grants rights. */
  permissions: [] as string[],
  report: emptyPage<SafetyReportRow>(),
});

export const { updateSafetyBookState } = SafetyBookSlice.actions;
