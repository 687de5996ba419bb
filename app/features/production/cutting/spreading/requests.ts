import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { strictlyEncoded } from '@/services/strictlyEncoded';
import { requestsOf } from '@/store/requests';

import {
  cayVaiItem,
  cayVaiTraiItem,
  type KeHoachCatItem,
  PREFIX,
  type ThuTuTraiItem,
  thuTuTraiItem,
} from '../types';
import { fieldsOfLay, type LayForm, layForm, laysOf, newestLay } from './lay';
import { newestRoll } from './roll';
import { SpreadingDetailSlice, SpreadingFabricSlice, SpreadingSlice } from './slice';
import { dauTamItem, nhanSuItem, type PictureKind, vatTuGocItem } from './types';

export interface LaysQuery {
  id_SoDo: number;
  id_GhepCo_KeHoach: number;
  /** "DD/MM/YYYY"; `null` returns the lays of all days. */
  ngay: string | null;
  tenMau: string;
  tenMau_VatTu: string;
  dauBan: string;
}

const askLays = ({ tenMau, tenMau_VatTu, ...query }: LaysQuery) =>
  responseAs(
    [thuTuTraiItem],
    request(Endpoints.CUTTING_LIST_SPREADING_DATE, 'get', {
      ...query,
      tenMau: strictlyEncoded(tenMau),
      tenMau_VatTu: strictlyEncoded(tenMau_VatTu),
    }),
  );
const list = requestsOf(PREFIX, SpreadingSlice);
export const getListSpreading = list.reads('SPREADING_GET_LIST', askLays);
/** Deletes a lay with its rolls, unless a colleague has laid another one or passed the lay on meanwhile. */
export const deleteSpreading = list.deletes(
  'SPREADING_ON_DELETE',
  ({ idThuTuTrai: id }: ThuTuTraiItem, _: LaysQuery) =>
    request<void>(fillUrl(Endpoints.SPREADING_ON_DELETE, { id }), 'delete'),
  {
    staleCheck: {
      read: async ({ idThuTuTrai }, query) =>
        (await askLays(query)).data.find(lay => lay.idThuTuTrai === idThuTuTrai),
      compareBy: ({ trangThai, soCay }) => [trangThai, soCay],
    },
  },
);

const { reads, readsInBackground, creates, transitions, deletes } = requestsOf(PREFIX, SpreadingDetailSlice);
/** Loads the newest state of an open lay, without covering the screen. */
export const getLaysNow = readsInBackground('SPREADING_DETAIL_GET_LAYS', askLays);
export const getEmployees = reads('SPREADING_DETAIL_GET_EMPLOYEES', (maChiNhanh: string) =>
  responseAs([nhanSuItem], request(Endpoints.CUTTING_EMPLOYEES, 'get', { maChiNhanh })),
);
export const getOriginItems = reads(
  'SPREADING_DETAIL_GET_ORIGIN_ITEMS',
  (data: { ID_SoDo: number; ngay: string }) =>
    responseAs([vatTuGocItem], request(Endpoints.CUTTING_SODO_ORIGIN_ITEMS, 'get', data)),
);
const askCutters = (idThuTuTrai: number) =>
  responseAs([nhanSuItem], request(fillUrl(Endpoints.SPREADING_LOAD_NS_CAT, { id: idThuTuTrai })));
/** Saves a lay; without an `id` it is a new one. Colleagues' changes to a saved lay are merged in. */
export const saveSpreadingDetail = creates(
  'SPREADING_DETAIL_SAVE_DETAIL',
  (plan: KeHoachCatItem, id: number | undefined, lay: LayForm, known: readonly LayForm[]) => {
    const newest = async (stored: number) => {
      const [{ data: lays }, { data: cutters }] = await Promise.all([
        askLays(laysOf(plan)),
        askCutters(stored),
      ]);
      const held = lays.find(({ idThuTuTrai }) => idThuTuTrai === stored);
      return formBody(await newestLay(lay, known, held ? layForm(held, cutters) : known[0], plan, stored));
    };
    return responseAs(
      { idThuTuTrai: 0 },
      request(
        Endpoints.CUTTING_SAVE_SPREADING,
        'post',
        id ? newest(id) : formBody(fieldsOfLay(lay, plan, id)),
      ),
    );
  },
  { isNew: (_, id) => !id },
);
/** Passes the lay on to the inspectors, unless its state has changed meanwhile. */
export const updateSpreadingStatus = transitions(
  'SPREADING_DETAIL_ON_ACCEPT',
  (
    { idThuTuTrai: id }: Pick<ThuTuTraiItem, 'idThuTuTrai' | 'trangThai'>,
    _: App.Routes['SpreadingList'],
    status: number,
  ) => request<void>(fillUrl(`${Endpoints.SPREADING_ON_ACCEPT}?status={status}`, { id, status }), 'post'),
  {
    staleCheck: {
      read: async ({ idThuTuTrai }, plan) =>
        (await askLays(laysOf(plan))).data.find(lay => lay.idThuTuTrai === idThuTuTrai),
      compareBy: ({ trangThai }) => trangThai,
    },
  },
);
export const loadNSCat = reads('SPREADING_DETAIL_LOAD_NS_CAT', askCutters);
const askLaid = (idThuTuTrai: number) =>
  responseAs([cayVaiTraiItem], request(Endpoints.CUTTING_LIST_FABRICS, 'get', { idThuTuTrai }));
export const loadDanhSachCayVai = reads('SPREADING_DETAIL_GET_FABRICS', askLaid);
export const deleteFabric = deletes('SPREADING_DETAIL_DELETE_FABRIC', (idTienDoCat: number) =>
  request<void>(Endpoints.CUTTING_DELETE_FABRIC, 'delete', { idTienDoCat }),
);
export const loadFabricsCanAdd = reads('SPREADING_DETAIL_FABRICS_CAN_ADD', (id_ThuTuTrai: number) =>
  responseAs([cayVaiItem], request(Endpoints.CUTTING_FABRICS_CAN_ADD, 'get', { id_ThuTuTrai })),
);

const scan = (qrcode: string, maHang: string) =>
  responseAs(cayVaiItem, request(Endpoints.CUTTING_SCAN_QRCODE, 'get', { qrcode, maHang }));
export const onScanQrCode = reads('SPREADING_DETAIL_SCAN_QRCODE', scan);

const fabric = requestsOf(PREFIX, SpreadingFabricSlice);
/** Scans a roll from the form of another one, which shows errors itself. */
export const scanOtherRoll = fabric.reads('SPREADING_FABRIC_SCAN_QRCODE', scan);
export const loadSoLotDauTam = fabric.reads('SPREADING_DETAIL_LOAD_LOT_NO', (idThuTuTrai: number) =>
  responseAs([dauTamItem], request(Endpoints.SPREADING_LOAD_DAUTAM, 'get', { idThuTuTrai })),
);

export interface FabricBody {
  idTienDoCat?: number;
  idThuTuTrai: number;
  id_VatTu: number;
  id_ItemDetail: number;
  cayVai: string;
  soLot: string;
  anhMau: string;
  khoVai: string;
  soYds: number;
  soMet: number;
  soLaThucTe: number;
  chieuDai_SoDoMau: number;
  cayCon: number;
  dauTam: number;
  thieuTrongCay: number;
  vaiLoi: number;
  ghiChu: string;
}
/** Saves a roll. Colleagues' changes to a saved roll are merged in. */
export const saveSpreadingFabric = fabric.creates(
  'SPREADING_FABRIC_SAVE_FABRIC',
  (data: FabricBody, known: readonly FabricBody[]) => {
    const newest = async () => {
      const laid = (await askLaid(data.idThuTuTrai)).data;
      return newestRoll(data, known, laid);
    };
    return responseAs(
      { idTienDoCat: 0 },
      request(Endpoints.CUTTING_SAVE_FABRIC, 'post', data.idTienDoCat ? newest() : data),
    );
  },
  { isNew: ({ idTienDoCat }) => !idTienDoCat },
);

export const askLayOrder = (id_SoDo: number) =>
  responseAs({ thuTuTrai: 0 }, request(Endpoints.SPREADING_GOI_Y_THU_TU, 'get', { id_SoDo }));

/** Uploads a picture and returns its URL. */
export const sendPicture = (
  picture: { uri: string; name?: string; type?: string },
  loaiHinhAnh: PictureKind,
  id_SoDo: number,
  id_GhepCo_KeHoach: number,
) =>
  responseAs(
    { hinhAnh: '' },
    request(
      Endpoints.SPREADING_UPLOAD_IMAGE,
      'post',
      formBody([
        ['loaiHinhAnh', loaiHinhAnh],
        ['id_SoDo', id_SoDo],
        ['id_GhepCo_KeHoach', id_GhepCo_KeHoach],
        ['hinhAnh', picture],
      ]),
    ),
  );
