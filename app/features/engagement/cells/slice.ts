import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DangVienItem } from './types';

export const PREFIX = 'app/features/dang_vien/';

export const DangVienSlice = featureSlice('DANG_VIEN', PREFIX, 'DANG_VIEN', {
  data: emptyPage<DangVienItem>(),
});
