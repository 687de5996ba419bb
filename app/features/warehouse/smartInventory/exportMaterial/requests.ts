import type { Answer } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { scanToIssue } from '../documents/requests';
import { SMART_INVENTORY } from '../endpoints';
import { issuedRoll, PREFIX, warehouse } from '../types';
import { LenhCapNguyenLieuSlice } from './slice';
import * as T from './types';

const ORDERS = `${SMART_INVENTORY}lenh-cap-nguyen-lieu`;

const { reads, adds, deletes } = requestsOf(PREFIX, LenhCapNguyenLieuSlice);

const at = ({ id_LenhCapNguyenLieu }: T.LenhCapId) => fillUrl(`${ORDERS}/{id}`, { id: id_LenhCapNguyenLieu });

export const askOrders = (query: T.LenhCapFilter & { page: number }) =>
  told({ result: [T.issueOrder], listKho: [warehouse] }, request(ORDERS, 'get', query));

export const getExportMaterialDetail = reads('GET_LENH_CAP_NGUYEN_LIEU_DETAIL_START', (order: T.LenhCapId) =>
  told(
    {
      result: T.issueOrderDetail,
      listLenhCap_ChiTiet: [T.orderLine],
      listLenhCap_TheKhoCuon: [issuedRoll],
    },
    request(at(order), 'get', order),
  ),
);

export const exportMaterialScanQRCode = reads('GET_LENH_CAP_NGUYEN_LIEU_SCAN_QRCODE_START', scanToIssue);

export const postAddTheKhoCuonVaoLenhCapNguyenLieu = adds(
  'POST_ADD_THE_KHO_CUON_VAO_LENH_CAP_NGUYEN_LIEU',
  (added: T.AddedRolls) => request<Answer>(at(added), 'post', added),
);

export const deleteClothRollExportMaterial = deletes(
  'DELETE_CLOTH_ROLL_LENH_CAP_NGUYEN_LIEU',
  (roll: T.RollOnOrder) => request<Answer>(at(roll), 'delete', roll),
);
