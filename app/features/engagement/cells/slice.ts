import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DangVienItem } from './types';

export const DangVienSlice = featureSlice(
  'DangVien',
  {
    data: emptyPage<DangVienItem>(),
  },
  { creators: 'DANG_VIEN' },
);
