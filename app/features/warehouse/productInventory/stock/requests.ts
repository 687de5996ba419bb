import { request } from '@/services/request';
import { told } from '@/store/told';

import { PRODUCT_INVENTORY } from '../endpoints';
import { branch } from '../types';
import { type StockFilter, stockItem } from './types';

export const askStock = (query: StockFilter) =>
  told(
    { listChiNhanh: [branch], listStock: [stockItem] },
    request(`${PRODUCT_INVENTORY}stock`, 'get', query),
  );
