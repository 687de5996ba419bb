import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type KhoPL, PREFIX } from '../types';
import type { ImportBill } from './types';

const none = { listKho: [] as KhoPL[], listPhieuNhap: emptyPage<ImportBill>() };

export const ReturnsSlice = featureSlice('Returns', PREFIX, 'IMPORT_AFTER_PRODUCTION', none);
export const ArrivalsSlice = featureSlice('Arrivals', PREFIX, 'IMPORT_FROM_BRANCH', none);
