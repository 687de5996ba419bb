import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type KhoItem, PREFIX, type TheKhoCuonItem } from '../types';
import type { LenhCapItem } from './types';

export const LenhCapNguyenLieuSlice = featureSlice('LenhCapNguyenLieu', PREFIX, 'LENH_CAP_NGUYEN_LIEU', {
  listKho: [] as KhoItem[],
  listLenhCapNguyenLieu: emptyPage<LenhCapItem>(),
  listTheKhoCuon_Suggest: emptyPage<TheKhoCuonItem>(),
});
