import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import {
  type Area,
  checkLine,
  type Equipment,
  equipment,
  found,
  type LaborProtectionCheckLine,
  places,
  type Position,
  PREFIX,
  regulated,
  type Unit,
} from './types';

const EQUIPMENT = `${Endpoints.LABOR_PROTECTION}thietbi`;
const ONE = `${EQUIPMENT}/{id_ThietBi}`;
const TRANSFER = `${Endpoints.LABOR_PROTECTION}dieuchuyen`;
const CHECK = `${Endpoints.LABOR_PROTECTION}kiemtra`;

const { reads, adds, sets } = requestsOf(PREFIX);

/** The equipment with this code: none, one or several. */
export const laborProtectionScanQRCode = reads('LABOR_PROTECTION_SCAN_QRCODE_START', (maThietBi: string) =>
  told({ listThietBi: [found] }, request(EQUIPMENT, 'get', { maThietBi })),
);

export const getLaborProtectionDetail = reads('GET_LABOR_PROTECTION_DETAIL', (id_ThietBi: number) =>
  told(equipment, request(fillUrl(ONE, { id_ThietBi }))),
);

export const putLaborProtectionDetail = sets('PUT_LABOR_PROTECTION_DETAIL', (changed: Equipment) =>
  request<Answer>(fillUrl(ONE, { id_ThietBi: changed.id_ThietBi }), 'put', changed),
);

/** Where equipment can be moved to. */
export const getDataLaborProtectionTransfer = reads('GET_DATA_LABOR_PROTECTION_TRANSFER', () =>
  told(places, request(TRANSFER)),
);

export const putLaborProtectionTransfer = sets(
  'PUT_LABOR_PROTECTION_TRANSFER',
  (moved: { id_ThietBi: number } & Position & Area & Unit) => request<Answer>(TRANSFER, 'put', moved),
);

/** What is checked of such equipment. */
export const getDataCreateLaborProtectionMaintain = reads(
  'GET_DATA_CREATE_LABOR_PROTECTION_MAINTAIN',
  (id_LoaiThietBi: number) => told({ listNoiDung: [checkLine] }, request(CHECK, 'get', { id_LoaiThietBi })),
);

export const postDataCreateLaborProtectionMaintain = adds(
  'POST_DATA_CREATE_LABOR_PROTECTION_MAINTAIN',
  (check: { id_ThietBi: number; listNoiDung: LaborProtectionCheckLine[] }) =>
    request<Answer>(CHECK, 'post', check),
);

export const onScanQRCode_ThietBi_ATNN = reads('LABOR_PROTECTION_SCAN_QRCODE_ATNN', (qrCode: string) =>
  told({ results: [regulated] }, request(`${Endpoints.LABOR_PROTECTION}scan_qr_atnn`, 'get', { qrCode })),
);
