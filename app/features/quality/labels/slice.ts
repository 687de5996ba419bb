import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { LabelReportDetail } from './types';

export const LayoutMacSlice = featureSlice('LayoutMac', {
  dataDetail: emptyPage<LabelReportDetail>(),
});
