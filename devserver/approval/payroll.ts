import { type Part, withRight } from '../company';
import { times, units, written } from '../demo';
import { Refusal } from '../http';

const SETTLED = 6;
const UPDATE = 'nstlPheDuyetLuong2Update';

const offices = ['Phòng Kế toán', 'Phòng Kế hoạch', 'Phòng Kỹ thuật', 'Tổ cắt', 'Tổ hoàn thành', 'Tổ bảo vệ'];

/** The third branch is decided on elsewhere. */
const payers = units.map((unit, place) => ({ ...unit, capNhat: place < 2 }));

const department = (place: number) => offices[place - 1] ?? `Chuyền may ${place - offices.length}`;

/** The payrolls of a branch in a month: most are open, some have been decided on, one is paid already. */
const payrollsOf = (donViID: number, month: number) =>
  times(26, place => ({
    maBangLuong_ID: (month * 1000 + donViID) * 100 + place,
    tenPhongban: department(place),
    tongThuNhap:
      (place > offices.length ? 385_000_000 : 96_000_000) + ((place * 37 + month * 11) % 50) * 912_500,
    trangThai: { 2: 5, 4: 4, 5: SETTLED }[place] ?? 3,
  }));

export function payroll(): Part {
  const held = new Map<string, ReturnType<typeof payrollsOf>>();
  return {
    rights: ['nstlPheDuyetLuong2View', UPDATE],
    routes: {
      'GET /zund/api/salary-approval/branches': () => payers,
      'GET /zund/api/salary-approval/payrolls': ({ query: { donViID, thang, nam } }) => {
        const [, thisMonth, thisYear] = written(Date.now()).split(/[/ ]/).map(Number);
        const month = Number(nam) * 12 + Number(thang);
        if (month > thisYear * 12 + thisMonth) return [];
        const key = `${donViID} ${month}`;
        if (!held.has(key)) held.set(key, payrollsOf(Number(donViID), month));
        return held.get(key);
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
}
