import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { notesAt } from '../imports/requests';
import { idOfRoll, PREFIX, type TheKhoCuonItem } from '../types';
import { ImportRemnantSlice } from './slice';
import * as T from './types';

const { reads, creates, deletes } = requestsOf(PREFIX, ImportRemnantSlice);
const pages = pagesOf(ImportRemnantSlice);
const notes = notesAt('nhap-lai-sau-xuat');

export const getListImportInventory = pages('GET_LIST_IMPORT_INVENTORY', 'listPhieuNhap', notes.list);

export const getImportInventoryDetail = reads('GET_IMPORT_INVENTORY_DETAIL', notes.askNote);

/** Rolls that production can return. */
export const getDataCreateImportRemmant = pages('GET_DATA_CREATE_IMPORT_REMMANT', 'listLenhCap_TheKhoCuon', {
  ask: (query: T.IssuedFilter, page) =>
    responseAs(
      { result: [T.returnableRoll] },
      request(`${Endpoints.SMART_INVENTORY}the-kho-cuon-da-xuat-san-xuat`, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: idOfRoll,
});

export const postDataCreateImportRemmant = creates(
  'POST_DATA_CREATE_IMPORT_REMMANT',
  (roll: T.ReturnedRoll) => notes.takeIn(roll),
);

export const deleteTheKhoCuonNhapLai = deletes(
  'DELETE_THE_KHO_CUON_NHAP_LAI',
  (roll: TheKhoCuonItem & { id_PhieuNhapKho: number }) => notes.takeOff(roll),
);
