import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import { inKnownWords } from '@/utils/merge';
import { phrase } from '@/utils/phrase';

import { type Place, placeOf } from './states';
import {
  checkLine,
  equipment,
  found,
  type LaborProtectionCheckLine,
  type LaborProtectionItem,
  places,
  regulated,
} from './types';

const EQUIPMENT = `${Endpoints.LABOR_PROTECTION}thietbi`;
const ONE = `${EQUIPMENT}/{id_ThietBi}`;
const TRANSFER = `${Endpoints.LABOR_PROTECTION}dieuchuyen`;
const CHECK = `${Endpoints.LABOR_PROTECTION}kiemtra`;

const { reads, creates, updates } = requestsOf('app/features/device/protection/');

/** The equipment with this code: none, one or several. */
export const laborProtectionScanQRCode = reads('LABOR_PROTECTION_SCAN_QRCODE_START', (maThietBi: string) =>
  responseAs({ listThietBi: [found] }, request(EQUIPMENT, 'get', { maThietBi })),
);

const askEquipment = (id_ThietBi: number) => responseAs(equipment, request(fillUrl(ONE, { id_ThietBi })));
export const getLaborProtectionDetail = reads('GET_LABOR_PROTECTION_DETAIL', askEquipment);

const equipmentNow = async (id_ThietBi: number) => (await askEquipment(id_ThietBi)).data.thietBi;

/** The request includes the whole record, reloaded first as a colleague may have moved the equipment. */
export const putLaborProtectionDetail = updates(
  'PUT_LABOR_PROTECTION_DETAIL',
  (id_ThietBi: number, changes: Pick<LaborProtectionItem, 'tinhTrangSuDung'>) =>
    request<ServerMessage>(
      fillUrl(ONE, { id_ThietBi }),
      'put',
      equipmentNow(id_ThietBi).then(thietBi => ({ ...thietBi, ...changes })),
    ),
);

/** Units, areas and positions that equipment can be moved to. */
export const getDataLaborProtectionTransfer = reads('GET_DATA_LABOR_PROTECTION_TRANSFER', () =>
  responseAs(places, request(TRANSFER)),
);

/** Place that the user chooses; without fields until the equipment's current place is loaded. */
type Chosen = Partial<Place>;
/**
 * Merges the chosen place with colleagues' changes. Unit, area and position count as one choice: otherwise the
 * result could mix two users' choices into a place that nobody has chosen.
 */
const newestPlace = (chosen: Chosen, known: readonly Chosen[], now: Chosen) =>
  resolveConflicts(
    chosen,
    known,
    inKnownWords(now, [chosen, ...known], {
      donVi: unit => unit?.donViID,
      khuVuc: area => area?.id_KhuVuc,
      viTri: position => position?.id_ViTri,
    }),
    {
      donVi: ({ donVi }) => phrase`Đơn vị: ${donVi?.tenDonVi}`,
      khuVuc: ({ khuVuc }) => phrase`Khu vực: ${khuVuc?.ten_KhuVuc}`,
      viTri: ({ viTri }) => phrase`Vị trí: ${viTri?.tenViTri}`,
    },
    [['donVi', 'khuVuc', 'viTri']],
  );
export const putLaborProtectionTransfer = updates(
  'PUT_LABOR_PROTECTION_TRANSFER',
  (id_ThietBi: number, chosen: Chosen, known: readonly Chosen[]) =>
    request<ServerMessage>(
      TRANSFER,
      'put',
      equipmentNow(id_ThietBi)
        .then(thietBi => newestPlace(chosen, known, placeOf(thietBi)))
        .then(({ donVi, khuVuc, viTri }) => ({ id_ThietBi, ...viTri, ...khuVuc, ...donVi })),
    ),
);

/** Lines to check for this type of equipment. */
export const getDataCreateLaborProtectionMaintain = reads(
  'GET_DATA_CREATE_LABOR_PROTECTION_MAINTAIN',
  (id_LoaiThietBi: number) =>
    responseAs({ listNoiDung: [checkLine] }, request(CHECK, 'get', { id_LoaiThietBi })),
);

export const postDataCreateLaborProtectionMaintain = creates(
  'POST_DATA_CREATE_LABOR_PROTECTION_MAINTAIN',
  (check: { id_ThietBi: number; listNoiDung: LaborProtectionCheckLine[] }) =>
    request<ServerMessage>(CHECK, 'post', check),
);

export const onScanQRCode_ThietBi_ATNN = reads('LABOR_PROTECTION_SCAN_QRCODE_ATNN', (qrCode: string) =>
  responseAs(
    { results: [regulated] },
    request(`${Endpoints.LABOR_PROTECTION}scan_qr_atnn`, 'get', { qrCode }),
  ),
);
