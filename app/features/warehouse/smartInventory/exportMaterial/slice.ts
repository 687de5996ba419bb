import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, type KhoItem, PREFIX, type TheKhoCuonItem } from '../types';
import type { LenhCapDetail, LenhCapItem, LenhCapLine } from './types';

export const LenhCapNguyenLieuSlice = loadingSlice(
  'lenhCapNguyenLieu',
  `${PREFIX}LENH_CAP_NGUYEN_LIEU`,
  {
    listLenhCapNguyenLieu: emptyPage<LenhCapItem>(),
    lenhCapNguyenLieu: {} as Partial<LenhCapDetail>,
    listLenhCap_ChiTiet: [] as LenhCapLine[],
    listLenhCap_TheKhoCuon: [] as TheKhoCuonItem[],
    listTheKhoCuon_Suggest: emptyPage<TheKhoCuonItem>(),
    listKho: [] as KhoItem[],
  },
  DISMISS_ERROR,
);
