import { emptyPage } from '@/store/pagedList';

import type { KhoItem } from '../types';
import type { PhieuNhapItem } from './types';

/** Initial state of the slices for both kinds of notes. */
export const noNotes = { listPhieuNhap: emptyPage<PhieuNhapItem>(), listKho: [] as KhoItem[] };
