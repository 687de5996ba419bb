/*
 * Requests behind the diagram: the list of locations, one location with its cartons, splitting an
 * item, and moving items to another carton. The two that read describe the expected answer to
 * `responseAs` by a sample of its shape, while the two that change something get a `ServerMessage`
 * back. Only the list is tied to `AccessoryDiagramSlice` here.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { cartonItem, PREFIX, warehouse } from '../types';
import { AccessoryDiagramSlice } from './slice';
import { location } from './types';

const { reads, creates, updates } = requestsOf(PREFIX);
const pages = pagesOf(AccessoryDiagramSlice);

export interface DiagramFilter {
  id_Kho: number;
  search: string;
}

/**
 * The rows go to `listDiagram` of the slice, and `keeps` picks `listKho` out of the same answer,
 * so the warehouses to choose from arrive together with the locations.
 */
export const getListDiagramAttachment = pages('GET_LIST_DIAGRAM_ATTACHMENT', 'listDiagram', {
  ask: (query: DiagramFilter) =>
    responseAs(
      { listDiagram: [location], listKho: [warehouse] },
      request(Endpoints.KHO_PL_TRUC_QUAN, 'get', query),
    ),
  rowsOf: ({ listDiagram }) => listDiagram,
  idOf: ({ id_ViTriKho }) => id_ViTriKho,
  keeps: ({ listKho }) => ({ listKho }),
  isWhole: true,
});

/**
 * The ID may be a text as well as a number, as it only has to fill a place in the URL.
 */
export const getDiagramAttachmentDetail = reads(
  'GET_DIAGRAM_ATTACHMENT_DETAIL',
  (id_ViTriKho: number | string) =>
    responseAs(
      { diagramDetail: location, listCarton: [cartonItem] },
      request(fillUrl(Endpoints.KHO_PL_TRUC_QUAN_VI_TRI, { id_ViTriKho }), 'get'),
    ),
);

/** Splits off a part of an item, which becomes an item of its own in the same carton. */
export const postDetachedAttachmentInCarton = creates(
  'POST_DETACHED_ATTACHMENT_IN_CARTON',
  (part: { id_ItemDetail: number; soLuong_Tach: string }) =>
    request<ServerMessage>(Endpoints.KHO_PL_TACH_PHU_LIEU, 'post', part),
);

/** Moves items to the carton with this label. */
export const postUpdateCartonForAttachment = updates(
  'POST_UPDATE_CARTON_FOR_ATTACHMENT',
  (move: { qrcode: string; id_ItemDetail: number[] }) =>
    request<ServerMessage>(Endpoints.KHO_PL_CHUYEN_THUNG, 'post', move),
);
