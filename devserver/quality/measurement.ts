/*
 * Keeps measurements of garments in memory and judges them against a table of required sizes. A
 * check stores only the sizes that were measured; required sizes, tolerances and the verdict are
 * worked out again on each read. Generated checks and both posting routes go through `store`, so
 * they meet the same validation. The reports narrow the list with `asked` and mostly group it with
 * `counted`. Entry and report routes are guarded by different rights.
 */
import type * as app from '@/features/quality/measurement/requests';
import { isOutOfTolerance } from '@/features/quality/measurement/tolerance';
import type { PointOfMeasure } from '@/features/quality/measurement/types';
import type { submit } from '@/features/quality/measurement/unusedRequests';
import type { quantityTesting } from '@/features/quality/qcLine/requests';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { sewingTeams } from '../company';
import { pick, times, written } from '../demo';
import { Refusal } from '../http';
import { records } from '../records';
import { sewn } from './catalogue';
import { dayOf, minuteOf } from './inspections';
import { ofSeenUnits, sheet } from './reports';
import { reportRights } from './rights';

/**
 * The tolerance is a single number for both directions: `pointsFor` turns 0.5 into +0.5 and -0.5.
 */
type Row = [diemDo: string, size: number, step: number, tolerance: number, ghiChu?: string];

/** Measuring points by style: size of an S, increase per size, and tolerance. */
const pointsOf: Record<string, Row[]> = {
  'Áo khoác gió': [
    ['Vòng ngực', 104, 4, 1, 'Đo ngang dưới nách 2.5 cm, kéo khóa'],
    ['Dài áo sau', 68, 1.5, 1, 'Từ giữa chân cổ đến hết lai'],
    ['Rộng vai', 44, 1, 0.5],
    ['Dài tay', 61.5, 1, 0.7, 'Từ đầu vai đến hết cửa tay'],
    ['Cửa tay', 11, 0.5, 0.3],
    ['Cao nón', 35, 0.5, 0.5],
  ],
  'Quần dài nữ': [
    ['Vòng eo', 66, 4, 1, 'Cài nút, đo êm mặt trên lưng'],
    ['Vòng mông', 90, 4, 1],
    ['Dài giàng', 76, 1, 0.8],
    ['Ngang gối', 19.5, 0.8, 0.4],
    ['Cửa ống', 16, 0.5, 0.3],
  ],
  'Áo thun cổ tròn': [
    ['Chest width', 18.5, 1, 0.5, 'Đo ngang dưới nách 1"'],
    ['Body length', 26.5, 0.75, 0.5, 'Từ điểm cao nhất của vai đến lai'],
    ['Sleeve length', 7.5, 0.25, 0.25],
    ['Neck width', 7, 0.25, 0.125],
  ],
  'Váy liền thân': [
    ['Vòng ngực', 84, 4, 1],
    ['Vòng eo', 66, 4, 1],
    ['Dài váy', 92, 1.5, 1, 'Từ điểm cao nhất của vai đến lai'],
    ['Hạ nách', 18, 0.5, 0.3],
  ],
};

type Sewn = (typeof sewn)[number];

/**
 * Works out the required sizes of a garment from its style's rows. A chest row of 104 with a step
 * of 4 gives 104 for the first size and 104 + 4 * 2 = 112 for the third. Each style in the
 * catalogue needs an entry in `pointsOf`, or the lookup throws. `viTri_ID` is the same for all
 * sizes of an item and stays unique only while a style has at most ten points.
 */
const pointsFor = ({ item }: Sewn, tenCo: string): PointOfMeasure[] => {
  // The position in `item.sizes` is the number of steps added, so the order of that list matters.
  // A size that isn't in it has no points.
  const size = item.sizes.indexOf(tenCo);
  if (size < 0) return [];
  return pointsOf[item.tenKieuDangSanPham].map(([diemDo, least, step, tolerance, ghiChu = ''], index) => ({
    viTri_ID: 10 * item.maHang_ID + index,
    diemDo,
    ghiChu,
    donViTinh: item.tenKieuDangSanPham === 'Áo thun cổ tròn' ? 'inch' : 'cm',
    kichCo: least + step * size,
    saiSoTren: tolerance,
    saiSoDuoi: -tolerance,
  }));
};

/**
 * A measured point as it is posted. The photo is only validated; `store` doesn't keep it in the
 * check.
 */
interface Position {
  viTri_ID: number;
  kichCo: number;
  /** Photo in base64. */
  hinhAnh?: string | null;
}

/**
 * A missing photo is accepted. Otherwise the decoded text must begin with the two bytes that start
 * a JPEG, so base64 with a `data:` prefix is refused.
 */
const isPhoto = (text?: string | null) =>
  !text || Buffer.from(text, 'base64').subarray(0, 2).toString('hex') === 'ffd8';

/**
 * Required sizes aren't stored here, so a change to `pointsOf` also changes the verdict on checks
 * already held.
 */
interface Check {
  idKiem: number;
  thoiGianTao: string;
  garment: Sewn;
  loaiKiem: number;
  tenMau: string;
  tenCo: string;
  /** Measured sizes by `viTri_ID`. A missing point has exactly the required size. */
  sizes: Record<string, number>;
}

/**
 * The `!` relies on every garment in `sewn` belonging to a department in `sewingTeams`.
 */
const teamOf = ({ phongBanID }: Sewn) => sewingTeams.find(team => team.phongBanID === phongBanID)!;

/**
 * Joins required and measured sizes. `??` keeps a measured 0, which `||` would replace with the
 * required size. Measured IDs that don't belong to the garment are ignored.
 */
const pointsIn = ({ garment, tenCo, sizes }: Check) =>
  pointsFor(garment, tenCo).map(point => ({
    ...point,
    kichCoThucTe: sizes[point.viTri_ID] ?? Number(point.kichCo),
  }));

/**
 * One point out of tolerance is enough to fail the whole check.
 */
const failed = (check: Check) => pointsIn(check).some(isOutOfTolerance);

/**
 * An absent or empty filter matches everything. Values are compared as text because queries carry
 * text: '1' matches the number 1.
 */
const same = (wanted: string | undefined, value: unknown) => !wanted || wanted === String(value);

/** Groups checks, and counts how many passed and failed in each group. */
function counted<Group extends object>(checks: Check[], groupOf: (check: Check) => Group) {
  // A `Map` keeps insertion order, so groups come out in the order of their first check.
  const groups = new Map<string, Group & { dat: number; khongDat: number }>();
  for (const check of checks) {
    const group = groupOf(check);
    // Equal groups are separate objects, so their JSON serves as the key. `groupOf` must therefore
    // always list its properties in the same order.
    const key = JSON.stringify(group);
    const held = groups.get(key) ?? { ...group, dat: 0, khongDat: 0 };
    held[failed(check) ? 'khongDat' : 'dat']++;
    groups.set(key, held);
  }
  return [...groups.values()];
}

const colourAndSize = ({ tenMau, tenCo }: Check) => ({ tenMau, tenCo });

export const measurement: Area = () => {
  const found = records(sewn, 'id', 'QC_404', 'Chuyền không còn may mã hàng này');
  const checks = records<Check>([], 'idKiem', 'QC_404', 'Không tìm thấy lần đo này');

  // Both validations come before the push, so a refused measurement leaves no trace. Generated
  // checks pass a `date`; the posting routes leave it out and get the current time.
  const store = (body: any, positions: Position[], date = new Date()) => {
    // Numbers sent as text, such as '104', are refused too, since later sums and comparisons need
    // real numbers.
    if (positions.some(({ kichCo }) => typeof kichCo !== 'number'))
      throw new Refusal(400, 'QC_400', 'Kích cỡ đo không hợp lệ');
    if (!positions.every(({ hinhAnh }) => isPhoto(hinhAnh)))
      throw new Refusal(400, 'QC_400', 'Không đọc được ảnh');
    checks.all.push({
      idKiem: checks.newId(),
      thoiGianTao: date.toISOString(),
      garment: found.find(body.danChuyenID),
      loaiKiem: Number(body.loaiKiem),
      tenMau: body.tenMau,
      tenCo: body.tenCo,
      sizes: Object.fromEntries(positions.map(({ viTri_ID, kichCo }) => [viTri_ID, kichCo])),
    });
  };

  for (const [index, garment] of sewn.entries())
    times(8, number => {
      const tenCo = pick(garment.item.sizes, number);
      const point = pick(pointsFor(garment, tenCo), number);
      // Only one point per check is given a size, and the others count as exact, so this flag
      // decides whether the check fails.
      const isOff = (index + number) % 5 === 0;
      // With a required 104 and a tolerance of 1, this gives 105.5 when off and 104.5 otherwise.
      const kichCo = Number(point.kichCo) + (isOff ? 1.5 : 0.5) * point.saiSoTren;
      // Numbers 2 and 3 share a colour index but differ in `loaiKiem`, so both kinds occur for a
      // colour. For number 2 and index 1 the minutes are 460 + 110 + 3 = 573, and every fourth
      // number moves one day further back.
      store(
        {
          danChuyenID: garment.id,
          loaiKiem: number % 2,
          tenMau: pick(garment.item.colours, number >> 1),
          tenCo,
        },
        [{ viTri_ID: point.viTri_ID, kichCo }],
        new Date(minuteOf(dayOf(Date.now()) - (number >> 2), 460 + 55 * number + 3 * index)),
      );
    });

  // The filters add up, and an empty query returns all checks. `ngay` wins over `ngayKiem`, which
  // is read only if `ngay` is absent.
  const asked = (query: Record<string, string>) =>
    checks.all.filter(
      ({ garment, loaiKiem, thoiGianTao, tenMau, tenCo }) =>
        same(query.donViID, teamOf(garment).donViID) &&
        same(query.phongBanID, garment.phongBanID) &&
        same(query.danChuyenID, garment.id) &&
        same(query.maHang, garment.item.maHang) &&
        same(query.loaiKiem, loaiKiem) &&
        same(query.tenMau, tenMau) &&
        same(query.tenCo, tenCo) &&
        same(query.ngay ?? query.ngayKiem, written(thoiGianTao).slice(0, 10)),
    );

  // In the quantities, `khongDat` changes from a count to a flag: 3 passed and 1 failed give
  // `soLuong` 4 and `khongDat` true. The form route parses twice because `poms` is a JSON array
  // whose entries are JSON texts themselves.
  const entry: Record<string, UserHandler> = {
    'GET /zund/api/qc/measure/points': ({ query }): ReplyTo<typeof app.getListViTriDo> =>
      pointsFor(found.find(query.danChuyenID), query.tenCo),
    'GET /zund/api/qc/measure/quantities': ({ query }): ReplyTo<typeof quantityTesting> =>
      counted(asked({ danChuyenID: query.danChuyenID }), colourAndSize).map(
        ({ dat, khongDat, ...garment }) => ({
          ...garment,
          soLuongDat: dat,
          soLuongKhongDat: khongDat,
          soLuong: dat + khongDat,
          khongDat: khongDat > 0,
        }),
      ),
    'POST /zund/api/qc/measure/results': ({ body }): ReplyTo<typeof app.submitMeasurement> =>
      store(body, body.positions),
    'POST /zund/api/qc/measure/results/form': ({ body }): ReplyTo<typeof submit> =>
      store(
        body,
        JSON.parse(body.poms).map((point: string) => JSON.parse(point)),
      ),
  };

  // For the items, the `Map` leaves one row per `maHang`, with the `danChuyenID` of its last
  // matching check. In `sizes-colours`, `daKiem` also groups by team, so a colour and size can
  // have several rows there but only one in `results`.
  const reports: Record<string, UserHandler> = {
    'GET /zund/api/qc/measure/statistics': ({ query }): ReplyTo<typeof app.loadThongKe> =>
      counted(asked(query), ({ garment }) => ({
        phongBanID: garment.phongBanID,
        tenBoPhan: teamOf(garment).tenPhongBan,
        maHang: garment.item.maHang,
      })),
    'GET /zund/api/qc/measure/checks': ({ query }): ReplyTo<typeof app.loadQCMEData> =>
      asked(query).map(check => ({
        idKiem: check.idKiem,
        thoiGianTao: check.thoiGianTao,
        tenBoPhan: teamOf(check.garment).tenPhongBan,
        maHang: check.garment.item.maHang,
        ...colourAndSize(check),
        khongDat: failed(check),
      })),
    'GET /zund/api/qc/measure/checks/:idKiem': ({ params }): ReplyTo<typeof app.loadQCMEDetail> =>
      pointsIn(checks.find(params.idKiem)).map(
        ({ diemDo, donViTinh, kichCo, kichCoThucTe, saiSoTren, saiSoDuoi }) => ({
          diemDo,
          donViTinh,
          kichCoChuan: Number(kichCo),
          kichCoThucTe,
          saiSoTren,
          saiSoDuoi,
        }),
      ),
    'GET /zund/api/qc/measure/items': ({ query }): ReplyTo<typeof app.getQCMRMaHang> =>
      [...new Map(asked(query).map(({ garment }) => [garment.item.maHang, garment.id]))].map(
        ([maHang, danChuyenID]) => ({ maHang, danChuyenID }),
      ),
    'GET /zund/api/qc/measure/sizes-colours': ({ query }): ReplyTo<typeof app.getQCMRMauCo> => ({
      results: counted(asked(query), colourAndSize),
      daKiem: counted(asked(query), check => ({
        ...colourAndSize(check),
        tenBoPhan: teamOf(check.garment).tenPhongBan,
      })).map(({ dat, khongDat, ...group }) => ({ ...group, daKiem: dat + khongDat })),
    }),
    'GET /zund/api/qc/measure/excel': ({ query, response }) =>
      sheet(response, [
        ['Màu', 'Cỡ', 'Điểm đo', 'Chuẩn', 'Thực tế'],
        ...asked(query).flatMap(check =>
          pointsIn(check).map(({ diemDo, kichCo, kichCoThucTe }) => [
            ...[check.tenMau, check.tenCo, diemDo],
            ...[Number(kichCo), kichCoThucTe],
          ]),
        ),
      ]),
  };

  const guarded = (routes: Record<string, UserHandler>, rights: Parameters<typeof withRight>[0]) =>
    Object.entries(routes).map(([name, handler]) => [name, withRight(rights, handler)]);
  // A route gets its protection from the table it stands in. Reports are wrapped in `ofSeenUnits`
  // first and in the rights check outside it; entry routes have only the rights check.
  return {
    routes: Object.fromEntries([
      ...guarded(entry, ['qcInEndLine']),
      ...guarded(
        Object.fromEntries(Object.entries(reports).map(([name, handler]) => [name, ofSeenUnits(handler)])),
        reportRights,
      ),
    ]),
  };
};
