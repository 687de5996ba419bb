/*
 * Sets up the import note endpoints for returns after issue, and a paged query for rolls issued to
 * production.
 */
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import { notesAt } from '../imports/services';
import type * as T from './types';

export const notes = notesAt('nhap-lai-sau-xuat');

export const getIssued = (query: T.IssuedFilter & { page: number }) =>
  request<{ result: T.IssuedRoll[] }>(`${SMART_INVENTORY}the-kho-cuon-da-xuat-san-xuat`, 'get', query);
