import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { SuggestedRoll } from '../documents/types';
import type { KhoItem } from '../types';
import type { LenhCapItem } from './types';

export const LenhCapNguyenLieuSlice = featureSlice('LenhCapNguyenLieu', {
  listKho: [] as KhoItem[],
  listLenhCapNguyenLieu: emptyPage<LenhCapItem>(),
  listTheKhoCuon_Suggest: emptyPage<SuggestedRoll>(),
});
