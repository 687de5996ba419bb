import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { branch, PREFIX } from '../types';
import { ProductDiagramSlice } from './slice';
import * as T from './types';

const DIAGRAM = `${Endpoints.PRODUCT_INVENTORY}diagram`;

const { reads, creates } = requestsOf(PREFIX, ProductDiagramSlice);

const at = ({ id_ViTriKho }: T.LocationId) => fillUrl(`${DIAGRAM}/{id}`, { id: id_ViTriKho });

export const getListProductDiagram = pagesOf(ProductDiagramSlice)(
  'GET_LIST_PRODUCT_DIAGRAM',
  'listTrucQuan',
  {
    ask: (query: T.DiagramFilter) =>
      responseAs({ listChiNhanh: [branch], result: [T.storedAt] }, request(DIAGRAM, 'get', query)),
    rowsOf: ({ result }) => result,
    idOf: ({ id_ViTriKho }) => id_ViTriKho,
    keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
    isWhole: true,
  },
);

/** Goods on a location, and the locations that they can be moved to. */
export const getProductDiagramDetail = reads('GET_PRODUCT_DIAGRAM_DETAIL', (query: T.LocationId) =>
  responseAs(
    {
      result: T.storedAt,
      listViTri: [T.target],
      listTrucQuan_MauCo: [T.storedPieces],
      listTrucQuan_Carton: [T.storedCartons],
    },
    request(at(query), 'get', query),
  ),
);

export const putProductDiagramDetail = creates('PUT_PRODUCT_DIAGRAM_DETAIL', (move: T.LocationMoveRequest) =>
  request<ServerMessage>(at(move), 'put', move),
);
