import { emptyPage } from '@/store/pagedList';

import type { KhoItem } from '../types';
import type { PhieuNhapItem } from './types';

/** What the slices of both kinds of notes hold. */
export const noNotes = { listPhieuNhap: emptyPage<PhieuNhapItem>(), listKho: [] as KhoItem[] };
