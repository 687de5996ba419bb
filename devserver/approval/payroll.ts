import type * as app from '@/features/approval/payroll/requests';

import { type Area, type ReplyTo, withRight } from '../area';
import { departmentsOf, units } from '../company';
import { today } from '../demo';
import { Refusal } from '../http';

const SETTLED = 6;
const UPDATE = 'nstlPheDuyetLuong2Update';

/** Branches that pay wages. The third one's payrolls are read-only here. */
const payers = units.map(({ donViID, tenDonVi }, index) => ({ donViID, tenDonVi, capNhat: index < 2 }));

/** True if a payroll is settled: the finishing teams are paid first, and older months are done. */
export const isSettled = (maBoPhan: string, month: number, year: number) => {
  const [, thisMonth, thisYear] = today();
  return maBoPhan === 'HT' || year * 12 + month < thisYear * 12 + thisMonth - 1;
};

/** The payrolls of a branch in a month: most of the last ones are open, some have been decided on. */
const payrollsOf = (donViID: number, thang: number, nam: number) =>
  departmentsOf(donViID).map(({ phongBanID, maBoPhan, tenPhongBan }, index) => ({
    maBangLuong_ID: ((12 * nam + thang) * 1000 + donViID) * 1000 + phongBanID,
    tenPhongban: tenPhongBan,
    tongThuNhap:
      (maBoPhan.startsWith('CM') ? 385_000_000 : 96_000_000) + ((index * 37 + thang * 11) % 50) * 912_500,
    trangThai: isSettled(maBoPhan, thang, nam) ? SETTLED : ({ QC: 5, KT: 4 }[maBoPhan] ?? 3),
  }));

export const payroll: Area = () => {
  const held = new Map<string, ReturnType<typeof payrollsOf>>();
  return {
    holders: { QEL000506: [UPDATE] },
    routes: {
      'GET /zund/api/salary-approval/branches': (): ReplyTo<typeof app.getListSalaryBranch> => payers,
      'GET /zund/api/salary-approval/payrolls': ({
        query: { donViID, thang, nam },
      }): ReplyTo<typeof app.getListSalaryPayroll> => {
        const [, thisMonth, thisYear] = today();
        const month = Number(nam) * 12 + Number(thang);
        if (month > thisYear * 12 + thisMonth) return [];
        const key = `${donViID} ${month}`;
        if (!held.has(key)) held.set(key, payrollsOf(Number(donViID), Number(thang), Number(nam)));
        return held.get(key)!;
      },
      'PUT /zund/api/salary-approval/status': withRight(UPDATE, ({ body: { ids, trangThai } }) => {
        const rows = [...held.values()].flat().filter(({ maBangLuong_ID }) => ids.includes(maBangLuong_ID));
        if (rows.some(row => row.trangThai === SETTLED || row.trangThai === trangThai)) {
          throw new Refusal(409, 'BL_409', 'Có bảng lương đã được xử lý, vui lòng tải lại');
        }
        for (const row of rows) row.trangThai = trangThai;
      }),
    },
  };
};
