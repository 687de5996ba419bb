/*
 * Answers requests for the salary list of a unit and for one employee's payslip as an HTML page.
 * Both work out their figures with `slip` for the given employee, month and year when they are
 * asked. Each first passes the unit through `check`, which throws if the user may not see it: the
 * list checks the unit in the query, while the payslip checks the unit of the employee it has
 * looked up.
 */
import type * as app from '@/features/office/admin/salary/requests';

import { slip } from '../../account/salary';
import { type Area, type ReplyTo, withRight } from '../../area';
import { type Person, units } from '../../company';
import { pick, today } from '../../demo';
import { Refusal } from '../../http';
import { part, records } from '../../records';

/**
 * Groups digits with commas, so 1234567 becomes 1,234,567. A missing amount would print as NaN,
 * which is why `payslip` drops empty fields before it formats its lines.
 */
const money = (amount: unknown) => Number(amount).toLocaleString('en-US');

/** Names of the fields on a payslip: each total, followed by its parts. */
const groups = [
  {
    tongThuNhap: 'Tổng thu nhập',
    luongThoiGian: 'Lương thời gian',
    luongSanPham: 'Lương sản phẩm',
    luongLamThem: 'Lương làm thêm giờ',
    luongPhep: 'Lương nghỉ phép',
    phuCapChuyenCan: 'Phụ cấp chuyên cần',
    phuCapDiLai: 'Phụ cấp đi lại',
    phuCapTienAn: 'Phụ cấp tiền ăn',
  },
  {
    tongKhauTru: 'Khấu trừ',
    baoHiemXaHoi: 'Bảo hiểm xã hội',
    baoHiemYTe: 'Bảo hiểm y tế',
    baoHiemThatNghiep: 'Bảo hiểm thất nghiệp',
    doanPhi: 'Đoàn phí công đoàn',
    thueTNCN: 'Thuế thu nhập cá nhân',
  },
  { tongDaNhan: 'Đã nhận', luongKy1: 'Lương kỳ 1', ungLuong: 'Ứng lương' },
];

/** Returns the payslip as the HTML page that the office prints. Its script is only for printing. */
function payslip(employee: Person, thang: number, nam: number) {
  // The wider type lets the field names in `groups` be used as keys on the slip.
  const pay: Record<string, string | number | undefined> = slip(employee, thang, nam);
  // Totals and parts that are zero or missing get no line. The field name becomes the row's class,
  // and the style sheet uses that to highlight the rows whose name starts with "tong". Renaming a
  // total without that prefix would lose its highlight.
  const lines = groups.flatMap(group =>
    Object.entries(group)
      .filter(([field]) => pay[field])
      .map(([field, name]) => `<tr class="${field}"><th>${name}<td>${money(pay[field])}`),
  );
  // Many cells and rows have no closing tag. HTML allows this, and the browser ends each one where
  // the next begins.
  return `<!doctype html><html lang="vi"><head><meta charset="utf-8"><style>
    body { color: #222; font: 15px/1.45 Arial, sans-serif; margin: 0; padding: 32px 36px }
    h1 { font-size: 24px; margin: 22px 0 2px; text-align: center }
    h2 { font-size: 16px; font-weight: normal; margin: 0 0 20px; text-align: center }
    table { border-collapse: collapse; margin-top: 18px; width: 100% }
    th, td { border: 1px solid #bbb; padding: 6px 10px }
    th { font-weight: normal; text-align: left }
    td { text-align: right }
    [class^="tong"] > * { background: #eef4fb; font-weight: bold }
    .rest > * { background: #2085ef; color: #fff; font-size: 18px; font-weight: bold }
    .person th { border: 0; padding: 2px 0; width: 50% }
    .signed { display: flex; justify-content: space-between; margin: 34px 30px 0 }
  </style></head><body>
  <b>${employee.tenDonVi.toUpperCase()}</b>
  <h1>PHIẾU LƯƠNG</h1><h2>Tháng ${thang} năm ${nam}</h2>
  <table class="person">
    <tr><th>Họ tên: <b>${pay.hoTen}</b><th>Mã nhân sự: <b>${pay.maNS}</b>
    <tr><th>Bộ phận: ${pay.tenDonVi}<th>Lương cơ bản/8h: ${money(pay.luongCB)}
    <tr><th>Ngày công: ${pay.ngayCong}<th>Giờ làm thêm: ${pay.gioLamThem}
  </table>
  <table>
    ${lines.join('')}
    <tr class="rest"><th>Còn nhận<td>${money(pay.soTienConNhan)}
  </table>
  <div class="signed"><span>Người lập</span><span>Người nhận</span></div>
  <script>document.body.textContent = 'Đang in...'</script></body></html>`;
}

export const adminSalary: Area = accounts => {
  const employees = records(accounts.people, 'maNS_ID', 'EMPLOYEE_UNKNOWN', 'Không tìm thấy nhân sự');

  /** Administrators may only see their own unit, unless they have the right to all units. */
  const check = (unit: string, { maDonVi, permissions }: Person) => {
    // Nothing is returned to test: a refusal is thrown, so callers only need to call this before
    // they work out any salary.
    if (unit !== maDonVi && !permissions.includes('salaryAdminAll')) {
      throw new Refusal(403, 'NO_RIGHT', 'Bạn chỉ được xem bảng lương của đơn vị mình');
    }
  };

  return {
    routes: {
      'GET /zund/api/admin/salary/units': withRight(
        'salaryAdminAll',
        (): ReplyTo<typeof app.getDSDonViForSalary> => units.map(unit => part(unit, 'maDonVi', 'tenDonVi')),
      ),
      'GET /zund/api/admin/salary': withRight(
        'salaryAdmin',
        ({ query }, user): ReplyTo<typeof app.getListSalaryDonVi> => {
          check(query.maChiNhanh, user);
          const [thang, nam] = [Number(query.thang), Number(query.nam)];
          const [, thisMonth, thisYear] = today();
          // Counts whole months back from the current one. If it's March 2025, a request for
          // December 2024 gives (2025 - 2024) * 12 + 3 - 12 = 3. The result 0 means the current
          // month, and below it decides between the fixed status 5 and a varying one.
          const monthsAgo = (thisYear - nam) * 12 + thisMonth - thang;
          // A month that hasn't begun has no salaries, so the list is empty rather than refused.
          if (monthsAgo < 0) return [];
          return employees.all
            .filter(({ maDonVi }) => maDonVi === query.maChiNhanh)
            .map(employee => {
              // Only these fields of the slip go into the list; the breakdown is left to the
              // payslip.
              const { maNS, hoTen, luongCB, tongThuNhap, soTienConNhan } = slip(employee, thang, nam);
              return {
                maNS_ID: employee.maNS_ID,
                maNS,
                hoTen,
                tenPhongban: employee.tenPhongBan,
                luongCB,
                tongThuNhap,
                soTienConNhan,
                // This month's salary is still being calculated.
                trangThai: monthsAgo ? 5 : pick([0, 1, 2, 3, 4], employee.maNS_ID),
              };
            });
        },
      ),
      'GET /zund/api/admin/salary/detail': withRight(
        'salaryAdmin',
        ({ query }, user): ReplyTo<typeof app.getSalaryDetail> => {
          // The query names only the employee, so their unit is known after this lookup. The check
          // has to stay between the lookup and the payslip.
          const employee = employees.find(query.maNS_ID);
          check(employee.maDonVi, user);
          return { detail: payslip(employee, Number(query.thang), Number(query.nam)) };
        },
      ),
    },
  };
};
