import type * as app from '@/features/account/salary/requests';

import { secret } from '../../accounts';
import type { Area, ReplyTo } from '../../area';
import { daysOffIn, type Person } from '../../company';
import { pick, times, today } from '../../demo';
import { sendPage } from '../../http';

const WORKDAYS = 26;

/**
 * True if the month has a payslip: they go back to March of the year before last, and a month is paid in the
 * next one.
 */
function isPaid(month: number, year: number) {
  const [, thisMonth, thisYear] = today();
  const count = year * 12 + month;
  return count >= (thisYear - 2) * 12 + 3 && count < thisYear * 12 + thisMonth;
}

const sum = (amounts: Record<string, number>) =>
  Object.values(amounts).reduce((total, amount) => total + amount, 0);
const rounded = (amount: number) => Math.round(amount / 100) * 100;

/** Returns a month's pay and its parts. Sewers are paid by the piece, everybody else by the day. */
function pay(employee: Person, thang: number, nam: number) {
  const { maNS, maNS_ID, hoTen, maChucVu, maBoPhan, tenPhongBan } = employee;
  const number = maNS_ID + nam * 12 + thang;
  const luongCB = { GD: 1_540_000, KTT: 620_000, KCS: 290_000, TK: 270_000 }[maChucVu] ?? 205_000;
  const ngayPhep = daysOffIn(employee, thang, nam);
  const ngayCong = WORKDAYS - ngayPhep;
  const gioLamThem = maChucVu === 'GD' ? 0 : pick([16, 24, 8, 32, 20, 12, 28], number);
  const time = ngayCong * luongCB;
  const income = {
    ...(maBoPhan.startsWith('CM')
      ? { luongSanPham: rounded(time * pick([1.32, 1.41, 1.27, 1.36], number)) }
      : { luongThoiGian: time }),
    ...(gioLamThem && { luongLamThem: rounded((gioLamThem * luongCB * 1.5) / 8) }),
    ...(ngayPhep && { luongPhep: ngayPhep * luongCB }),
    ...(!ngayPhep && { phuCapChuyenCan: 300_000 }),
    phuCapDiLai: 200_000,
    phuCapTienAn: ngayCong * 25_000,
  };
  const tongThuNhap = sum(income);
  const insured = luongCB * WORKDAYS;
  const insurance = {
    baoHiemXaHoi: rounded(insured * 0.08),
    baoHiemYTe: rounded(insured * 0.015),
    baoHiemThatNghiep: rounded(insured * 0.01),
  };
  const deductions = {
    ...insurance,
    doanPhi: rounded(insured * 0.005),
    thueTNCN: rounded(Math.max(0, tongThuNhap - sum(insurance) - 15_500_000) * 0.05),
  };
  const received = {
    luongKy1: 2_000_000,
    ...(number % 3 === 0 && { ungLuong: 1_000_000 }),
  };
  return {
    parts: { ngayCong, ngayPhep, gioLamThem, ...income, ...deductions, ...received },
    sums: {
      hoTen,
      maNS,
      tenDonVi: tenPhongBan,
      luongCB,
      tongThuNhap,
      tongKhauTru: sum(deductions),
      tongDaNhan: sum(received),
      soTienConNhan: tongThuNhap - sum(deductions) - sum(received),
    },
  };
}

export function slip(...month: Parameters<typeof pay>) {
  const { parts, sums } = pay(...month);
  return { ...parts, ...sums };
}

const paidMonths = (person: Person, year: number) =>
  times(12, month => month)
    .filter(month => isPaid(month, year))
    .map(month => ({ thang: month, nam: year, ...slip(person, month, year) }));

function reward(person: Person, year: number) {
  const months = paidMonths(person, year);
  if (!months.length || year >= today()[2]) return null;
  const mean = months.reduce((total, { tongThuNhap }) => total + tongThuNhap, 0) / months.length;
  const [xepLoai, heSo] = pick([['A', 1.2] as const, ['B', 1] as const], person.maNS_ID);
  const thuongNam = rounded((mean * heSo * months.length) / 12);
  const thuongThamNien = 500_000;
  return {
    xepLoai,
    heSo,
    thuongNam,
    thuongThamNien,
    thucNhan: thuongNam + thuongThamNien,
  };
}

export const salary: Area = () => {
  /** Who may open the salary-advance page, by the one-time key in its address. */
  const visits = new Map<string, Person>();
  return {
    open: {
      'GET /ung-luong/:visit': ({ params, response }) => {
        const person = visits.get(params.visit);
        visits.delete(params.visit);
        return sendPage(
          response,
          'Ứng lương',
          person
            ? `<p>Chào ${person.hoTen},<br>bạn có thể ứng đến <b>2,000,000 đ</b> trong tháng này.`
            : '<p>Phiên truy cập đã hết hạn. Vui lòng mở lại từ ứng dụng.',
        );
      },
    },
    routes: {
      'GET /zund/api/salary': ({ query }, user): ReplyTo<typeof app.getListSalary> =>
        paidMonths(user, Number(query.year)).map(({ thang, nam, luongCB, tongThuNhap, soTienConNhan }) => ({
          thang,
          nam,
          luongCB,
          tongThuNhap,
          soTienConNhan,
        })),
      'GET /zund/api/salary/detail': ({ query }, user): ReplyTo<typeof app.getSalaryMonth> => {
        const [month, year] = [Number(query.month), Number(query.year)];
        return { object: isPaid(month, year) ? pay(user, month, year).parts : null };
      },
      'GET /zund/api/salary/reward': ({ query }, user): ReplyTo<typeof app.getRewardYear> | null =>
        reward(user, Number(query.year)),
      'GET /zund/api/salary/epay': ({ headers }, user) => {
        const visit = secret();
        visits.set(visit, user);
        return { url: `http://${headers.host}/ung-luong/${visit}` };
      },
    },
  };
};
