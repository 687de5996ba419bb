import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import { notesAt } from '../imports/services';
import type { PhieuNhapId } from '../imports/types';
import type { TheKhoCuonItem } from '../types';

export const notes = notesAt('nhap-chuyen-noi-bo');

export const getIssued = (query: PhieuNhapId) =>
  request<{ result: TheKhoCuonItem[] }>(`${SMART_INVENTORY}the-kho-cuon-da-xuat-noi-bo`, 'get', query);
