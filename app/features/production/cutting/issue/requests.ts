/*
 * Holds the requests for issuing cut parts to sewing lines, registered under the shared `PREFIX`
 * as reads, one create and one delete. The reads narrow down step by step: branches and lines,
 * then the products of a line, its colours and sizes, the items to issue, and finally baskets and
 * their contents. Most replies pass through `responseAs` with a sample object from `types.ts` that
 * gives the expected shape, so a changed field has to be changed there too.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { strictlyEncoded } from '@/services/strictlyEncoded';
import { requestsOf } from '@/store/requests';

import { branchItem, PREFIX } from '../types';
import type { CapBTPItem } from './quantities';
import {
  capItem,
  danChuyenItem,
  gioChiTiet,
  gioPhoiKienItem,
  type MauCoItem,
  mauCoItem,
  toMayItem,
} from './types';

const { reads, creates, deletes } = requestsOf(PREFIX);
export const loadBranchAndLines = reads('CUTTING_CAP_BTP_LOAD_BRANCH_LINES', () =>
  responseAs(
    { listChiNhanh: [branchItem], listToMay: [toMayItem] },
    request(Endpoints.CUTTING_CAP_BTP_BRANCH_LINES),
  ),
);
/** `ngay` here and below as "DD/MM/YYYY". */
export const loadProducts = reads('CUTTING_CAP_BTP_LOAD_PRODUCTS', (maBoPhan: string, ngay: string) =>
  responseAs([danChuyenItem], request(Endpoints.CUTTING_CAP_BTP_PRODUCTS, 'get', { maBoPhan, ngay })),
);
export const loadSizeColor = reads(
  'CUTTING_CAP_BTP_LOAD_SIZE_COLORS',
  (maBoPhan: string, id_DanChuyen: number) =>
    responseAs(
      [mauCoItem],
      request(Endpoints.CUTTING_CAP_BTP_SIZES_COLORS, 'get', { maBoPhan, id_DanChuyen }),
    ),
);

/**
 * Takes the colour and size names out of the item so that `line` carries just `maBoPhan` and
 * `id_DanChuyen`; the names are added again in their encoded form.
 */
const askSize = ({ tenMau_SanPham, tenCo_SanPham, ...line }: MauCoItem, ngay: string) =>
  responseAs(
    { items: [capItem] },
    request(Endpoints.CUTTING_CAP_BTP_SIZES_COLORS_DETAIL, 'get', {
      ...line,
      tenMau_SanPham: strictlyEncoded(tenMau_SanPham),
      tenCo_SanPham: strictlyEncoded(tenCo_SanPham),
      ngay,
    }),
  );
/** Loads the items to issue for all chosen colours and sizes, in the order of `sizes`. */
export const loadMauCoChiTiet = reads(
  'CUTTING_CAP_BTP_LOAD_SIZE_COLORS_DETAIL',
  async (sizes: MauCoItem[], ngay: string) => {
    // Requests go out together and the replies keep the order of `sizes`. If one fails, the whole
    // load fails, so no partial list is returned.
    const replies = await Promise.all(sizes.map(size => askSize(size, ngay)));
    // The first reply supplies the fields around `data`. Two sizes with 2 and 3 items give one
    // list of 5; with no sizes the result is just an empty `data`.
    return { ...replies[0], data: replies.flatMap(({ data }) => data.items) };
  },
);

/**
 * Also the base of `Withdrawn`, so a field added here becomes part of the delete call's argument
 * as well.
 */
interface BasketsQuery {
  id_DanChuyen: number;
  maHang: string;
  maQuyCach_VatTu: number;
  tenMau: string;
  tenCo: string;
}
export const loadPhoiKienVatTuGop = reads(
  'CUTTING_CAP_BTP_LOAD_BASKETS',
  ({ tenMau, tenCo, ...query }: BasketsQuery) =>
    responseAs(
      [gioPhoiKienItem],
      request(Endpoints.CUTTING_CAP_BTP_BASKETS, 'get', {
        ...query,
        tenMau: strictlyEncoded(tenMau),
        tenCo: strictlyEncoded(tenCo),
      }),
    ),
);
/**
 * The basket ID fills the `id_GioPK` placeholder of the URL, while `id_ThuTuTrai` travels as a
 * parameter.
 */
export const loadGioPhoiKien = reads(
  'CUTTING_CAP_BTP_LOAD_BASKET_DETAIL',
  (id_GioPhoiKien: number, id_ThuTuTrai: number) =>
    responseAs(
      gioChiTiet,
      request(fillUrl(Endpoints.CUTTING_CAP_BTP_BASKET_DETAIL, { id_GioPK: id_GioPhoiKien }), 'get', {
        id_ThuTuTrai,
      }),
    ),
);

/** `ngay` includes the time: "DD/MM/YYYY HH:mm:ss". */
export const saveCapBTP = creates(
  'CUTTING_CAP_BTP_SAVE',
  (maBoPhan: string, id_DanChuyen: number, items: CapBTPItem[], ngay: string) =>
    request<void>(Endpoints.CUTTING_CAP_BTP_SAVE, 'post', { maBoPhan, id_DanChuyen, items, ngay }),
);

/**
 * A withdrawal names the line and the day of issue but no `maHang`. Each field here has a
 * placeholder of the same name in the URL below.
 */
type Withdrawn = Omit<BasketsQuery, 'maHang'> & { maBoPhan: string; ngayCap: string };
/** Withdraws what was issued to a line on a day; returns the quantity that stays issued. */
export const xoaCapBTP = deletes('CUTTING_CAP_BTP_DELETE', (of: Withdrawn) =>
  responseAs(
    { soLuong_CapNgay: 0 },
    request(
      fillUrl(
        `${Endpoints.CUTTING_CAP_BTP_DELETE}?maBoPhan={maBoPhan}&id_DanChuyen={id_DanChuyen}&ngayCap={ngayCap}&maQuyCach_VatTu={maQuyCach_VatTu}&tenMau={tenMau}&tenCo={tenCo}`,
        { ...of },
      ),
      'delete',
    ),
  ),
);
