import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import type { ChosenKho } from '../../WarehouseField';
import { attachmentItem, cartonItem, type KhoPL, PREFIX, warehouse } from '../types';
import { InspectionsSlice } from './slice';
import { inspection, type InspectionLine, inspectionLine } from './types';

const { KHO_PL } = Endpoints;
const { reads, creates } = requestsOf(PREFIX);
const pages = pagesOf(InspectionsSlice);

const INSPECTIONS = `${KHO_PL}giam-dinh`;
const CARTON = `${KHO_PL}chi-tiet-carton/{id_Carton}`;

/** The query contains all fields of the chosen warehouse. */
export type InspectionFilter = KhoPL & { search: string; nhaCungCap: string; status: number };

export const getListInspection = pages('GET_LIST_INSPECTION', 'listGiamDinhPL', {
  ask: (query: InspectionFilter, page) =>
    responseAs(
      { result: [inspection], listKho: [warehouse] },
      request(INSPECTIONS, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: ({ id_GiamDinhNPL }) => id_GiamDinhNPL,
  keeps: ({ listKho }) => ({ listKho }),
});

interface InspectionId {
  id_GiamDinhNPL: number;
  id_PackingList: number;
}

export const getInspectionDetail = reads(
  'GET_INSPECTION_DETAIL',
  ({ id_GiamDinhNPL, id_PackingList }: InspectionId) =>
    responseAs(
      { result: inspection, listGiamDinhChiTiet: [inspectionLine], listCarton: [cartonItem] },
      request(fillUrl(`${INSPECTIONS}/{id_GiamDinhNPL}`, { id_GiamDinhNPL }), 'get', {
        id_GiamDinhNPL,
        id_PackingList,
      }),
    ),
);

/** Carton to create; `id` is its index among those created together. */
type NewCarton = InspectionId & { id: number; id_Kho: ChosenKho };

export const postCreateCartonWitdPackingList = creates(
  'POST_CREATE_CARTON_WITH_PACKINGLIST',
  (listCarton: NewCarton[]) => request<ServerMessage>(`${KHO_PL}tao-so-kien`, 'post', { listCarton }),
);

export const getListAttachmentInCarton = reads(
  'GET_LIST_ATTACHMENT_IN_CARTON',
  (query: App.Routes['CartonDetail']) =>
    responseAs(
      { result: cartonItem, listItemDetail: [attachmentItem], listGiamDinhChiTiet: [inspectionLine] },
      request(fillUrl(CARTON, { id_Carton: query.id_Carton }), 'get', query),
    ),
);

export const postAddAttachmentToCarton = creates(
  'POST_ADD_ATTACHMENT_TO_CARTON',
  (id_Carton: number, listItemDetail: InspectionLine[]) =>
    request<ServerMessage>(fillUrl(CARTON, { id_Carton }), 'post', { id_Carton, listItemDetail }),
);
