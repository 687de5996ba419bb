/*
 * Generates 150 traffic lights and serves the routes to list, inspect, create and update them.
 * `light` derives a whole record from its number, `entered` translates submitted ids into stored
 * fields, and `counted` shortens a record for the list. The records are shared through
 * `trafficLights`, so new and changed lights also reach other users of that list.
 */
import type * as app from '@/features/production/trafficLight/requests';
import type { Loi, NewTrafficLight } from '@/features/production/trafficLight/types';

import { type Area, type ReplyTo, shared, withRight } from '../../area';
import { branches, colleagues, itemsOf, presentOf, sewingTeams } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal } from '../../http';
import { errors } from '../../quality/catalogue';
import { sewersOf } from '../../quality/inspections';
import { matchesSearch, part, passes, records } from '../../records';

/**
 * Filter values that mean "no restriction": '0' is the entry for all branches, and '00' is the
 * team placeholder `noTeam`.
 */
const ALL = ['0', '00'];
const noTeam = { maBoPhan: '00', tenBoPhan: 'Chọn bộ phận', maNghiepVu: '00', phongBanID: 0 };

/**
 * The placeholder must stay first, because the form for a new light removes it with `slice(1)`.
 */
const teamsOf = (branch: string) => [
  noTeam,
  ...sewingTeams
    .filter(({ maDonVi }) => maDonVi === branch)
    .map(({ maBoPhan, tenPhongBan, phongBanID }) => ({
      maBoPhan,
      tenBoPhan: tenPhongBan,
      maNghiepVu: 'MAY',
      phongBanID,
    })),
];

/**
 * The app refers to a step by its position counted from 1, so changing the order here changes what
 * a submitted `id_CongDoan` means.
 */
const steps = [
  'May vai con',
  'Tra tay',
  'Tra cổ',
  'May lai',
  'Đóng nút',
  'Vắt sổ sườn',
  'May túi',
  'Tra dây kéo',
];

const defects: Loi[] = errors.map(error => ({
  ma_Loi: error.maLoi,
  ten_Loi_TV: error.tenLoi,
  isError: false,
  ma_Loi_NguyenNhan: error.maNguyenNhan,
  ten_Loi_NguyenNhan_TV: error.tenNguyenNhan,
}));
// Some defects can have more than one cause.
defects.push({ ...defects[0], ma_Loi_NguyenNhan: 2, ten_Loi_NguyenNhan_TV: 'Máy móc thiết bị' });

/**
 * Different remainders and shifts of the number vary the fields independently, yet repeatably.
 * Number 39 is one day old, has a quantity of 20 + 5 * 4 = 40, and takes up to three defects
 * starting at index 6.
 */
const light = (number: number) => {
  // Shifting by 2 gives four consecutive numbers the same team. As 36 is a multiple of 4, such a
  // group also falls on one day.
  const team = pick(sewingTeams, number >> 2);
  const daysAgo = Math.floor(number / 36);
  const sewer = pick(presentOf(sewersOf(team), daysAgo), number);
  return {
    id_Traffic_Light: number,
    ngay: day(-daysAgo, 8 + (number % 10)),
    maHang: pick(itemsOf(team.phongBanID), number >> 3).maHang,
    maChiNhanh: team.maDonVi,
    maBoPhan: team.maBoPhan,
    tenBoPhan: `${team.tenPhongBan} - ${team.tenTat}`,
    maNS: sewer.maNS,
    hoTen: sewer.hoTen,
    phongBanID: team.phongBanID,
    tenCongDoan: pick(steps, number),
    soLuong_SanPham: 20 + 5 * (number % 7),
    listLoi: defects.slice(number % 11, (number % 11) + [0, 1, 0, 3, 0, 2][number % 6]),
  };
};

const counted = (found: ReturnType<typeof light>) => ({
  ...part(
    found,
    'id_Traffic_Light',
    'ngay',
    'maHang',
    'tenBoPhan',
    'hoTen',
    'tenCongDoan',
    'soLuong_SanPham',
  ),
  soLoi: found.listLoi.length,
});

/** Reads the submitted fields. Missing ones stay unchanged in an update. */
const entered = ({ phongBanID, maNS_ID, id_CongDoan, maHang, listLoi }: Partial<NewTrafficLight>) => {
  const team = sewingTeams.find(held => held.phongBanID === phongBanID);
  const sewer = colleagues.find(held => held.maNS_ID === maNS_ID);
  // Spreading undefined adds nothing, so an unknown team or person leaves those fields out instead
  // of blanking them. An empty `listLoi` does count as submitted and clears the defects.
  return {
    ...(team && {
      maChiNhanh: team.maDonVi,
      maBoPhan: team.maBoPhan,
      tenBoPhan: `${team.tenPhongBan} - ${team.tenTat}`,
      phongBanID: team.phongBanID,
    }),
    ...(sewer && { maNS: sewer.maNS, hoTen: sewer.hoTen }),
    ...(id_CongDoan && { tenCongDoan: steps[id_CongDoan - 1] }),
    ...(maHang && { maHang }),
    ...(listLoi && { listLoi }),
  };
};

/** Traffic lights, which the quality reports share. */
export const trafficLights = shared(() =>
  records(times(150, light), 'id_Traffic_Light', 'TL_404', 'Không tìm thấy đèn tín hiệu'),
);

export const trafficLight: Area = accounts => {
  // This is the shared list itself, so the changes made by the routes below are visible outside
  // this area.
  const lights = trafficLights(accounts);
  return {
    routes: {
      'GET /zund/api/traffic-light/list_traffic': ({
        query,
      }): ReplyTo<typeof app.getListTrafficLightStart> => ({
        result: lights
          .page(query, 30, light => [
            passes(query.maChiNhanh, light.maChiNhanh, ...ALL),
            passes(query.maBoPhan, light.maBoPhan, ...ALL),
            matchesSearch(query.search, light.maHang, light.hoTen, light.tenCongDoan),
            light.ngay.slice(0, 10) >= query.tuNgay && light.ngay.slice(0, 10) <= query.denNgay,
          ])
          .map(counted),
        listChiNhanh: [{ maCN: '0', tenCN: 'Tất cả chi nhánh' }, ...branches],
        listBoPhan: teamsOf(query.maChiNhanh),
      }),
      'GET /zund/api/traffic-light/list_traffic/:id': ({
        params,
      }): ReplyTo<typeof app.getTrafficLightDetail> => {
        const held = lights.find(params.id);
        return {
          trafficLightChiTiet: held.listLoi.map(found => part(found, 'ten_Loi_TV', 'ten_Loi_NguyenNhan_TV')),
        };
      },
      'GET /zund/api/traffic-light/traffic_create': ({
        query,
      }): ReplyTo<typeof app.getDataCreateTrafficLight> => {
        const team = sewingTeams.find(({ phongBanID }) => String(phongBanID) === query.phongBanID);
        // The lists open up as the user chooses: items need a team, and steps need both a team and
        // an `id_DanChuyen` other than '0'.
        return {
          listChiNhanh: branches,
          listBoPhan: teamsOf(query.maChiNhanh).slice(1),
          listMaHang: team
            ? itemsOf(team.phongBanID).map(({ id_danChuyen, maHang, tenKieuDangSanPham }) => ({
                id_danChuyen,
                maHang,
                tenMaHang: `${maHang} - ${tenKieuDangSanPham}`,
              }))
            : [],
          listNhanSu: colleagues
            .filter(({ donviID }) => donviID === team?.donViID)
            .map(person => part(person, 'maNS_ID', 'maNS', 'hoTen')),
          listCongDoan:
            query.id_DanChuyen !== '0' && team
              ? steps.map((tenCongDoan, id) => ({ id_CongDoan: id + 1, tenCongDoan }))
              : [],
          listLoi: defects,
        };
      },
      'POST /zund/api/traffic-light/traffic_create': withRight('importProduct', ({ body }) => {
        const made = entered(body);
        // Also catches ids that match nothing. Step 9, for example, is past the eight known steps,
        // so `tenCongDoan` is undefined and the light is refused.
        if (!made.phongBanID || !made.maNS || !made.tenCongDoan)
          throw new Refusal(400, 'TL_400', 'Chưa chọn đủ thông tin');
        const ngay = new Date().toISOString();
        // Later spreads win: a generated light supplies the base, then come the current time and a
        // quantity of 1, and the submitted fields go on top. The new light is put at the front of
        // the list.
        lights.all.unshift({ ...light(lights.newId()), ngay, soLuong_SanPham: 1, ...made });
      }),
      'PUT /zund/api/traffic-light/list_traffic/:id': withRight('importProduct', ({ params, body }) => {
        // Changes the stored record in place, so fields that `entered` leaves out keep their
        // values.
        Object.assign(lights.find(params.id), entered(body));
      }),
    },
    holders: { QEL000102: ['importProduct'] },
  };
};
