/*
 * Serves the routes for planning a day's cutting: branches, order data with its markers and size
 * plans, pictures, and the plans themselves. Markers and size plans are fixed lists that a new
 * plan only refers to by id, while plans and pictures are kept in the room of the accounts. A plan
 * is saved only if its marker and size plan belong to the same item.
 */
import type * as app from '@/features/production/cutting/plans/requests';
import type { sendPicture } from '@/features/production/cutting/spreading/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { branchesSewing, items, lastLeavesIn, orderedOf, sewnSince } from '../../company';
import { day, moment } from '../../demo';
import { Refusal } from '../../http';
import { part } from '../../records';
import { keep } from '../../uploads';
import { branchItems, markers, pictureKey, roomOf, sizePlans } from './room';

const VIEW = 'cuttingProgressView';

/** Order of an item at a branch; `undefined` if none of the branch's teams sews it. */
function orderOf(code: string, maChiNhanh: string) {
  const item = items.find(({ maHang }) => maHang === code);
  if (!item || !branchesSewing(code).some(({ maCN }) => maCN === maChiNhanh)) return undefined;
  const { maHang_ID, tenKhachHang, pos } = item;
  // The month comes from the item's id: 14 gives 1 + 14 % 12 = 3, so T3 of the current year. The
  // ordered quantity is split evenly among the branches that sew the item, so 1000 at three
  // branches gives 333.
  return {
    tenKhachHang,
    buyDate: `T${1 + (maHang_ID % 12)}/${new Date().getFullYear()}`,
    ngayXuatHang_KeHoach: day(lastLeavesIn(pos[1])),
    ngayVaoChuyen: day(sewnSince({ maHang_ID })),
    ngayKetThucSX: day(lastLeavesIn(pos[1]) - 3),
    soLuong_KeHoach: Math.round(orderedOf(code) / branchesSewing(code).length),
    listGhepCo: sizePlans
      .filter(held => held.maHang === code && held.maChiNhanh === maChiNhanh)
      .map(held => part(held, 'id_GhepCo_KeHoach', 'lanCat')),
    listSoDo: markers
      .filter(({ maHang }) => maHang === code)
      .map(({ maHang: _item, sizes: _sizes, ...marker }) => marker),
  };
}

export const plans: Area = accounts => {
  const { plans, planRow, pictures } = roomOf(accounts);
  return {
    routes: {
      'GET /zund/api/cutting/branches': (): ReplyTo<typeof app.getListChiNhanh> => branchItems,
      'GET /zund/api/cutting/markers': ({ query }): ReplyTo<typeof app.loadSoDoGhepCo> =>
        orderOf(query.maHang, query.maChiNhanh) ?? {
          listGhepCo: [],
          listSoDo: [],
          buyDate: '',
          tenKhachHang: '',
          ngayXuatHang_KeHoach: null,
          ngayVaoChuyen: null,
          ngayKetThucSX: null,
          soLuong_KeHoach: null,
        },
      'GET /zund/api/cutting/plans': ({ query }): ReplyTo<typeof app.askPlans> =>
        plans.all
          .filter(({ maChiNhanh, ngay }) => maChiNhanh === query.maChiNhanh && ngay === query.ngay)
          .map(planRow),
      'GET /zund/api/cutting/pictures': ({ query }): ReplyTo<typeof app.askPictures> =>
        pictures.get(pictureKey(query as Record<'id_SoDo' | 'id_GhepCo_KeHoach', string>)) ?? {
          hinhAnhSoDo: undefined,
          hinhAnhLenhCat: undefined,
        },
      'POST /zund/api/cutting/pictures': ({ body }): ReplyTo<typeof sendPicture> => {
        // The key is built in the same way as for reading, so a picture is found again by the ids
        // of its marker and size plan.
        const key = pictureKey(body);
        const hinhAnh = keep(body.hinhAnh);
        // Any kind other than SoDo is stored as hinhAnhLenhCat.
        const kind = body.loaiHinhAnh === 'SoDo' ? 'hinhAnhSoDo' : 'hinhAnhLenhCat';
        // The order matters: empty defaults, then what is held, then the new picture. So sending
        // one picture keeps the other.
        pictures.set(key, {
          hinhAnhSoDo: undefined,
          hinhAnhLenhCat: undefined,
          ...pictures.get(key),
          [kind]: hinhAnh,
        });
        return { hinhAnh };
      },
      'POST /zund/api/cutting/plans': withRight(VIEW, ({ body }) => {
        // The form sends ids as text, so the numbers held here are turned into text to compare
        // them.
        const marker = markers.find(({ id_SoDo }) => String(id_SoDo) === body.id_SoDo);
        const sizes = sizePlans.find(
          ({ id_GhepCo_KeHoach }) => String(id_GhepCo_KeHoach) === body.id_GhepCo_KeHoach,
        );
        const time = moment(body.ngay);
        const soLaKeHoach_Ngay = Number(body.soLa_KeHoach);
        // A missing size plan is caught by the comparison of items, as its item is then undefined.
        // Text that isn't a number becomes NaN, which fails the check for more than 0.
        if (!marker || marker.maHang !== sizes?.maHang || !time || !(soLaKeHoach_Ngay > 0)) {
          throw new Refusal(400, 'KH_400', 'Kế hoạch cắt không hợp lệ');
        }
        // The same marker and size plan can be planned once per table and day.
        const isPlanned = plans.all.some(
          held =>
            held.id_GhepCo_KeHoach === sizes.id_GhepCo_KeHoach &&
            held.id_SoDo === marker.id_SoDo &&
            held.ngay === body.ngay &&
            held.dauBan === body.dauBan,
        );
        if (isPlanned) throw new Refusal(409, 'KH_409', `Đầu bàn ${body.dauBan} đã có sơ đồ này trong ngày`);
        // The branch is taken from the size plan and not from the request. The confirmation
        // arrives as text, so it is compared with 'true'; the text 'false' would count as true by
        // itself.
        plans.all.push({
          id_KeHoachCat: plans.newId(),
          id_GhepCo_KeHoach: sizes.id_GhepCo_KeHoach,
          id_SoDo: marker.id_SoDo,
          ngay: body.ngay,
          ngayKeHoach: new Date(time).toISOString(),
          dauBan: body.dauBan,
          maChiNhanh: sizes.maChiNhanh,
          tenMau_SanPham: decodeURIComponent(body.tenMau_SanPham),
          soLaKeHoach_Ngay,
          trangThai: 'Đang cắt',
          xacNhan: body.xacNhan === 'true',
        });
      }),
    },
  };
};
