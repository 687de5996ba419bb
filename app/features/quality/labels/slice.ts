import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX } from '../types';
import type { LabelReportDetail } from './types';

export const LayoutMacSlice = featureSlice('LayoutMac', PREFIX, 'LAYOUT_MAC', {
  dataDetail: emptyPage<LabelReportDetail>(),
});
