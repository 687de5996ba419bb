import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoPL } from '../types';
import type { ImportBill } from './types';

const none = { listKho: [] as KhoPL[], listPhieuNhap: emptyPage<ImportBill>() };

export const ReturnsSlice = featureSlice('NhapSauSX_', none);
export const ArrivalsSlice = featureSlice('NhapNoiBo_', none);
