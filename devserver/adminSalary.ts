/*
 * Serves salary tables and payslips to administrators. The people of the company and some further
 * sample staff form one list, each with a unit, and both routes that show salaries go through the
 * same function to see whether the caller may see that unit. The figures come from `slip`, asked
 * for the month in the request; nothing is stored here. A payslip is sent as a whole HTML page in
 * a text field.
 */
import { type Company, type Part, type Person, withRight } from './company';
import { pick } from './demo';
import { Refusal } from './http';
import { type Employee, slip, today } from './salary';

/** The salary tables' units. The demo people all belong to the first. */
const units = [
  { maDonVi: 'BGD', tenDonVi: 'Xưởng may Bình Minh' },
  { maDonVi: 'SH', tenDonVi: 'Xưởng may Sông Hậu' },
  { maDonVi: 'DX', tenDonVi: 'Xưởng may Đồng Xanh' },
];

const departments: Record<string, string> = {
  CM1: 'Chuyền may 1',
  CM2: 'Chuyền may 2',
  CM5: 'Chuyền may 5',
  KHO: 'Kho nguyên phụ liệu',
  TC: 'Tổ cắt',
};

/**
 * Numbers the names in order from `first`: 811 and place 2 give QEL000813 with the id 813.
 * `maDonVi` holds the department here, so the unit has a field of its own.
 */
const staff = (unit: string, first: number, names: [hoDem: string, ten: string, department: string][]) =>
  names.map(([hoDem, ten, maDonVi], place) => ({
    unit,
    maNS: `QEL${String(first + place).padStart(6, '0')}`,
    maNS_ID: first + place,
    hoDem,
    ten,
    maDonVi,
    tenDonVi: departments[maDonVi],
  }));

const others = [
  ...staff('BGD', 411, [
    ['Nguyễn Thị Kim', 'Ngân', 'CM5'],
    ['Trần Văn', 'Lộc', 'CM5'],
    ['Lý Thu', 'Sương', 'CM5'],
    ['Phan Hữu', 'Tài', 'KHO'],
  ]),
  ...staff('SH', 811, [
    ['Đặng Mỹ', 'Linh', 'CM1'],
    ['Bùi Thị', 'Thanh', 'CM1'],
    ['Hồ Minh', 'Châu', 'CM2'],
    ['Trương Gia', 'Huy', 'TC'],
  ]),
  ...staff('DX', 911, [
    ['Phan Quốc', 'Việt', 'TC'],
    ['Mai Thị', 'Diễm', 'CM1'],
  ]),
];

/**
 * Groups by thousands with commas, so 1250000 becomes 1,250,000 whatever the server's language is.
 */
const money = (amount: unknown) => Number(amount).toLocaleString('en-US');

/** Totals with what they are made of, by the names of their fields. */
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

/** The payslip as the office prints it; its script is for that alone. */
function page({ unit, ...employee }: Employee & { unit: string }, thang: number, nam: number) {
  const pay: Record<string, string | number | undefined> = slip(employee, thang, nam);
  // An amount that is 0 or absent gets no row. The field's name is also the row's class, and the
  // style sheet picks out totals by its beginning 'tong', so renaming such a field changes the
  // look.
  const lines = groups.flatMap(group =>
    Object.entries(group)
      .filter(([field]) => pay[field])
      .map(([field, name]) => `<tr class="${field}"><th>${name}<td>${money(pay[field])}`),
  );
  // The end tags of rows and cells may be left out in HTML. The script at the end replaces the
  // whole body with a short text, so the payslip only stays visible where scripts don't run.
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
  <b>${units.find(({ maDonVi }) => maDonVi === unit)!.tenDonVi.toUpperCase()}</b>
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

export function adminSalary(company: Company): Part {
  // Built anew at each call from the company's current people, with the fixed sample staff after
  // them.
  const employees = () => [...company.people.map(person => ({ ...person, unit: 'BGD' })), ...others];

  /** Those of a unit, which without the right to all is the administrator's own. */
  const employeesOf = (unit: string | undefined, { maDonVi, permissions }: Person) => {
    // A missing unit is refused too for those without the right to all; with that right it leads
    // to an empty list.
    if (unit !== maDonVi && !permissions.includes('salaryAdminAll')) {
      throw new Refusal(403, 'NO_RIGHT', 'Bạn chỉ được xem bảng lương của đơn vị mình');
    }
    return employees().filter(employee => employee.unit === unit);
  };

  return {
    rights: ['salaryAdminAll'],
    routes: {
      'GET /zund/api/admin/salary/units': withRight('salaryAdminAll', () => units),
      'GET /zund/api/admin/salary': withRight('salaryAdmin', ({ query }, user) => {
        const [thang, nam] = [Number(query.thang), Number(query.nam)];
        const [thisMonth, thisYear] = today();
        // Counts months across years: 11/2025 asked for in 2/2026 gives 12 + 2 - 11 = 3. Zero is
        // the running month, and a negative number is a month to come, which has no table.
        const monthsAgo = (thisYear - nam) * 12 + thisMonth - thang;
        if (monthsAgo < 0) return [];
        return employeesOf(query.maChiNhanh, user).map(employee => {
          const { maNS, hoTen, luongCB, tongThuNhap, soTienConNhan } = slip(employee, thang, nam);
          return {
            maNS_ID: employee.maNS_ID,
            maNS,
            hoTen,
            tenPhongban: employee.tenDonVi,
            luongCB,
            tongThuNhap,
            soTienConNhan,
            // This month's is still being worked out.
            trangThai: monthsAgo ? 5 : pick([0, 1, 2, 3, 4], employee.maNS_ID),
          };
        });
      }),
      'GET /zund/api/admin/salary/detail': withRight('salaryAdmin', ({ query }, user) => {
        const asked = employees().find(({ maNS_ID }) => String(maNS_ID) === query.maNS_ID);
        // Looks the person up again among those the caller may see. An unknown id has no unit, so
        // it ends in 403 for a unit's administrator and in 404 for one with the right to all.
        const employee = employeesOf(asked?.unit, user).find(({ maNS_ID }) => maNS_ID === asked?.maNS_ID);
        if (!employee) throw new Refusal(404, 'EMPLOYEE_UNKNOWN', 'Không tìm thấy nhân sự');
        return { detail: page(employee, Number(query.thang), Number(query.nam)) };
      }),
    },
  };
}
