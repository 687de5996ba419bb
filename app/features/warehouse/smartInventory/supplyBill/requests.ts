import type { Answer } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { scanToIssue } from '../documents/requests';
import { SMART_INVENTORY } from '../endpoints';
import { PREFIX, warehouse } from '../types';
import { SupplyBillSlice } from './slice';
import * as T from './types';

const BILLS = `${SMART_INVENTORY}phieu-xuat-kho`;

const { reads, adds, deletes } = requestsOf(PREFIX, SupplyBillSlice);

const at = ({ id_PhieuXuatKho }: T.PhieuXuatKhoId) => fillUrl(`${BILLS}/{id}`, { id: id_PhieuXuatKho });

export const askBills = (query: T.PhieuXuatKhoFilter & { page: number }) =>
  told({ result: [T.supplyBill], listKho: [warehouse] }, request(BILLS, 'get', query));

export const getSupplyBill = reads('GET_SUPPLY_BILL_START', (bill: T.PhieuXuatKhoParams) =>
  told(
    {
      result: T.supplyBill,
      listPhieuXuat_ChiTiet: [T.billLine],
      listPhieuXuat_TheKhoCuon: [T.rollOnBill],
    },
    request(at(bill), 'get', bill),
  ),
);

export const supplyBillScanQRCode = reads('GET_SUPPLY_SCAN_QRCODE_START', scanToIssue);

export const postAddTheKhoCuonToSupplyBill = adds(
  'POST_ADD_THE_KHO_CUON_TO_SUPPLY_BILL',
  (added: T.AddedRolls) => request<Answer>(at(added), 'post', added),
);

export const deletePhieuXuatTheKhoCuon = deletes('DELETE_PHIEU_XUAT_THE_KHO_CUON', (roll: T.RollOnBill) =>
  request<Answer>(at(roll), 'delete', roll),
);
