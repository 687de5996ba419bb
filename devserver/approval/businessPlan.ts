/*
 * Serves price calculations of items and moves them through their approvals. `plan` builds the
 * material lines, adds up their cost and derives the prices and the flags of the steps done. No
 * stage is stored: `stageOf` reads it from the flags, and both the list filter and `decide` rely
 * on it. `decide` sets the next flag on the stored plan or puts the plan back to the state before
 * submission.
 */
import type * as app from '@/features/approval/businessPlan/requests';

import type { Area, ReplyTo } from '../area';
import { accessoryMakers, branches, fabricMakerOf, items, type Person } from '../company';
import { day, pick, times } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { mayDecide, noRight } from './signers';

/**
 * Results of `stageOf`, which the list compares with the `trangThai` of the query.
 */
const FIRST = 1;
const SECOND = 4;
const P2 = 5;

const materials = [
  'Vải chính',
  'Vải lót',
  'Chỉ may',
  'Dây kéo',
  'Nút dập',
  'Nhãn dệt',
  'Thun lưng',
  'Túi PE',
];

/**
 * Keeps three decimals, which also removes floating-point remainders: 0.1 + 0.2 becomes 0.3.
 */
const round = (value: number) => Math.round(value * 1000) / 1000;

const linesOf = (number: number) =>
  times(6 + (number % 14), line => {
    const dinhMuc_DatHang = round(line === 1 ? 1.2 + (number % 5) / 8 : 1 + (line % 3) / 4);
    const donGia = round(line === 1 ? 2.85 : 0.02 * (1 + ((number + line) % 9)));
    return {
      tenChungLoaiVatTu: pick(materials, line - 1),
      dinhMuc_DatHang,
      donGia,
      thanhTien: round(dinhMuc_DatHang * donGia),
      tenNhaCungCap: line > 2 ? pick(accessoryMakers, line - 2) : fabricMakerOf(pick(items, number).maHang),
    };
  });

/** Prices per piece; some items are made at a loss. */
function prices(giaNPL: number, giaCM: number, chiPhiMay: number) {
  const giaVanChuyen = 0.15;
  // The profit is what remains of `giaCM` after the sewing cost. Plan 6 has 2.5 against 2.6 and so
  // loses 0.1 per piece; plan 1 has 2.75 and gains 0.15.
  return {
    giaFOB: round(giaNPL + giaVanChuyen + giaCM),
    giaNPL: round(giaNPL),
    giaVanChuyen,
    giaCM,
    chiPhiMay,
    loiNhuan: round(giaCM - chiPhiMay),
  };
}

function plan(number: number) {
  /**
   * Number of steps done: submitted, approved by the director, approved by the company, second variant
   * approved.
   */
  const reached = pick([1, 2, 1, 3, 1, 4, 0], number);
  const lines = linesOf(number);
  // Adds the rounded line amounts, so the total agrees with the lines that the client shows.
  const giaNPL = lines.reduce((sum, { thanhTien }) => sum + thanhTien, 0);
  const giaCM = 2.5 + (number % 6) / 4;
  const { maHang: item, tenKieuDangSanPham } = pick(items, number);
  // The flags build on each other: a later one is true only if the earlier ones are. The second
  // variant exists from three steps on, with material 4% cheaper and a sewing cost of 2.7 instead
  // of 2.6.
  return {
    maCN: pick(branches, number).maCN,
    lines,
    thongTinP2: reached > 2 ? { ...prices(giaNPL * 0.96, giaCM, 2.7), daDuyet: reached > 3 } : null,
    sheet: {
      maHang_ID: number,
      maHang: `${item}/${String(number).padStart(2, '0')}`,
      tenKieuDangSanPham,
      ngayLap: day(-Math.floor(number / 2)),
      deNghi_HuyDuyet: number % 11 === 0,
      trinhDuyet1: reached > 0,
      giamDocPD: reached > 1,
      pheDuyet2: reached > 2,
      hinhAnh: number % 9 ? `ma_hang/${item}.png` : null,
      ...prices(giaNPL, giaCM, 2.6),
    },
  };
}
type Plan = ReturnType<typeof plan>;

/** Returns the approval that a plan waits for; `undefined` if there is none. */
function stageOf({ sheet, thongTinP2 }: Plan): number | undefined {
  // Flags are tested from the last to the first, because earlier ones stay true: asking for
  // `trinhDuyet1` first would report `FIRST` for a plan that is long approved. A plan without a
  // second variant is finished at this point.
  if (sheet.pheDuyet2) return thongTinP2 && !thongTinP2.daDuyet ? P2 : undefined;
  if (sheet.giamDocPD) return SECOND;
  return sheet.trinhDuyet1 ? FIRST : undefined;
}

function decide(plan: Plan, { loaiPheDuyet }: Record<string, unknown>, user: Person) {
  const stage = stageOf(plan);
  const cancels = loaiPheDuyet === 'huyDuyet';
  if (!cancels && loaiPheDuyet !== 'pheDuyet')
    throw new Refusal(400, 'PA_400', 'Loại phê duyệt không hợp lệ');
  // A cancellation needs just a submitted plan, so a fully approved one can be cancelled as well.
  // An approval also needs a stage that is still open.
  if (!plan.sheet.trinhDuyet1 || (!cancels && !stage))
    throw new Refusal(409, 'PA_409', 'Phương án đã được xử lý, vui lòng tải lại');
  // The same level signs at all three stages. The refusal is thrown as a 403, since this function
  // has no reply to return.
  if (!mayDecide(user, 2)) throw new Refusal(403, noRight.code, noRight.message);
  if (cancels) {
    // The flags and the second variant are reset together. If `giamDocPD` stayed true, `stageOf`
    // would still offer the plan for approval; after the reset, both decisions answer 409.
    const drawnUpAgain = { deNghi_HuyDuyet: false, trinhDuyet1: false, giamDocPD: false, pheDuyet2: false };
    Object.assign(plan.sheet, drawnUpAgain);
    plan.thongTinP2 = null;
  } else if (stage === P2) plan.thongTinP2!.daDuyet = true;
  else plan.sheet[stage === FIRST ? 'giamDocPD' : 'pheDuyet2'] = true;
}

export const businessPlans: Area = () => {
  // The id lies inside `sheet`, so the record set gets a function as its key and not a field name.
  const plans = records(
    times(110, plan),
    ({ sheet }) => sheet.maHang_ID,
    'PA_404',
    'Không tìm thấy phương án',
  );
  return {
    routes: {
      'GET /zund/api/approval/btgt': ({ query }): ReplyTo<typeof app.getListBusinessPlanStart> => ({
        listChiNhanh: [{ maCN: '00', tenCN: 'Tất cả' }, ...branches],
        listBangTinh: plans
          .page(query, 30, plan => [
            passes(query.maCN, plan.maCN, '00'),
            passes(query.trangThai, stageOf(plan), '0'),
            matchesSearch(query.search, plan.sheet.maHang, plan.sheet.tenKieuDangSanPham),
          ])
          .map(({ sheet }) => ({
            maHang_ID: sheet.maHang_ID,
            maHang: sheet.maHang,
            tenKieuDangSanPham: sheet.tenKieuDangSanPham,
            giaCM: sheet.giaCM,
            ngayLap: sheet.ngayLap,
            deNghi_HuyDuyet: sheet.deNghi_HuyDuyet,
            trinhDuyet1: sheet.trinhDuyet1,
            giamDocPD: sheet.giamDocPD,
            pheDuyet2: sheet.pheDuyet2,
          })),
      }),
      'GET /zund/api/approval/btgt/:id': ({ params }): ReplyTo<typeof app.askPlan> => {
        const { sheet, thongTinP2, lines } = plans.find(params.id);
        return { bangTinh: sheet, thongTinP2, bangTinhGiaThanh_ChiTiet: lines };
      },
      'PUT /zund/api/approval/btgt/:id': ({ params, body }, user) =>
        decide(plans.find(params.id), body, user),
    },
  };
};
