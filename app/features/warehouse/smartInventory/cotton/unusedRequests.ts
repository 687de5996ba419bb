/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { CottonDiagramSlice } from './slice';
import { stockRoll } from './types';

const { reads } = requestsOf('app/features/smartInventory/CottonRoom/', CottonDiagramSlice);

/** All rolls in stock, from the records of the warehouse. */
export const getDetailStock_Kho = reads('COTTON_GET_LIST_STOCK_KHO', () =>
  responseAs([stockRoll], request(fillUrl(Endpoints.COTTON_LIST_CAYBONG_KHO, { check: 'true' }))),
);
