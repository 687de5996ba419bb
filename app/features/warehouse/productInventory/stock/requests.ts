import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { branch } from '../types';
import { type StockFilter, stockItem } from './types';

export const askStock = (query: StockFilter) =>
  told(
    { listChiNhanh: [branch], listStock: [stockItem] },
    request(`${Endpoints.PRODUCT_INVENTORY}stock`, 'get', query),
  );
