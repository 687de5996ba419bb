import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';

import { branch } from '../types';
import { ProductStockSlice } from './slice';
import { type StockFilter, stockItem } from './types';

export const getDataProductStock = pagesOf(ProductStockSlice)('GET_DATA_PRODUCT_STOCK', 'listStock', {
  ask: (query: StockFilter) =>
    responseAs(
      { listChiNhanh: [branch], listStock: [stockItem] },
      request(`${Endpoints.PRODUCT_INVENTORY}stock`, 'get', query),
    ),
  rowsOf: ({ listStock }) => listStock,
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
  isWhole: true,
});
