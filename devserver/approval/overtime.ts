/*
 * Keeps overtime requests in memory and serves the endpoints that list, edit, sign and refuse
 * them. Content from a request body passes through `contentOf` and `department`, which check it
 * before anything is stored. The handlers share one list and change its objects in place, so the
 * next reply shows an edit. Control splits by role: `asAuthor` guards edits up to the first
 * signature, and `sign` guards signatures and refusals after submission. A request goes from draft
 * 0 to waiting 1, then up one status per signature until 4, or to 5 when refused.
 */
import { type Area, type UserHandler, withRight } from '../area';
import { colleagues, departments, departmentsOf, type Person, presentOf, units } from '../company';
import { day, pick, times, written } from '../demo';
import { Refusal } from '../http';
import { part, passes, records } from '../records';
import { mayDecide, noRight } from './signers';

/**
 * Statuses 2 and 3 are used without a name: one or two levels have signed. The numeric order
 * matters, because the checks below compare with `<`, `>` and `>=`.
 */
const [DRAFT, WAITING, APPROVED, REFUSED] = [0, 1, 4, 5];
const UPDATE = 'overtimeUpdate';

const unitOf = ({ donViID, tenDonVi }: (typeof units)[number]) => ({ donViID, tenDonVi });
const teamsOf = (donViID: number) =>
  departmentsOf(donViID).map(({ phongBanID, tenPhongBan }) => ({ phongBanID, tenPhongBan }));
const reasons = [
  'Kịp ngày xuất hàng',
  'Bù sản lượng hôm mất điện',
  'Đơn gấp của khách',
  'Kiểm kê cuối tháng',
];

/** Converts the app's "DD/MM/YYYY HH:mm" or "DD/MM/YYYY" in Vietnamese time to an ISO date. */
const moment = (text: string) => {
  // The time is optional. "05/03/2025 17:30" becomes 2025-03-05T17:30:00+07:00 and so
  // "2025-03-05T10:30:00.000Z"; without a time, the day's start is used.
  const [date, time = '00:00'] = text.split(' ');
  return new Date(`${date.split('/').reverse().join('-')}T${time}:00+07:00`).toISOString();
};
/**
 * Turns a leading "DD/MM/YYYY" into "YYYY-MM-DD", so that days compare correctly as strings and
 * the first seven characters identify the month.
 */
const dayOf = (date: string | number) => written(date).slice(0, 10).split('/').reverse().join('-');

interface Change {
  soNguoi: number;
  lyDo: string;
  thoiGianBatDau: string;
  thoiGianKetThuc: string;
}

function department(phongBanID: number, { soNguoi, lyDo, thoiGianBatDau, thoiGianKetThuc }: Change) {
  const [start, end] = [moment(thoiGianBatDau), moment(thoiGianKetThuc)];
  // The negated comparisons also reject a missing or non-numeric head count. Start and end are ISO
  // strings in UTC, so comparing them as text compares the times; equal times are refused.
  if (!(soNguoi > 0) || !(start < end)) throw new Refusal(400, 'TG_400', 'Số người hoặc giờ không hợp lệ');
  const { tenPhongBan } = departments.find(team => team.phongBanID === phongBanID)!;
  return { phongBanID, tenPhongBan, soNguoi, lyDo, thoiGianBatDau: start, thoiGianKetThuc: end };
}

interface Body {
  donViID: number;
  ngayApDung: string;
  thanhPhanTruc: string;
  departments: (Change & { phongBanID: number })[];
}

/**
 * Builds the whole content before a caller stores any of it, so one invalid department refuses the
 * change and leaves the list as it was. ID, author and status aren't included, so they survive an
 * edit.
 */
const contentOf = ({ donViID, ngayApDung, thanhPhanTruc, departments }: Body) => ({
  ...unitOf(units.find(unit => unit.donViID === donViID)!),
  ngayApDung: moment(ngayApDung),
  thanhPhanTruc,
  departments: departments.map(row => department(row.phongBanID, row)),
});

const authors = ['QEL000203', 'QEL000001'];

/** Two requests a day, from next week back into the past; most past ones are settled. */
function request(number: number) {
  // Numbers 2 and 3 give 5 days ahead, 12 and 13 give today, 14 gives yesterday. Today's requests
  // still take a status from the open list, since only a negative offset selects the settled one.
  const offset = 6 - Math.floor(number / 2);
  const trangThai = pick(
    offset < 0 ? [APPROVED, APPROVED, REFUSED] : [WAITING, 2, DRAFT, 3, WAITING],
    number,
  );
  const unit = pick(units, number);
  // The head counts below come from these people, and teams with nobody present drop out before
  // the slice. For number 7 that is slice(1, 5): skip one team, then take up to four.
  const present = presentOf(colleagues, -offset).filter(({ donviID }) => donviID === unit.donViID);
  return {
    idThemGio: number,
    ...unitOf(unit),
    author: pick(authors, Math.floor(number / 2)),
    ngayApDung: day(offset, 0),
    trangThai,
    thanhPhanTruc: `${pick(present, number).hoTen} (trực điện), ${pick(present, number + 1).hoTen} (y tế)`,
    departments: teamsOf(unit.donViID)
      .map(team => ({
        ...team,
        soNguoi: present.filter(({ phongBanID }) => phongBanID === team.phongBanID).length,
      }))
      .filter(({ soNguoi }) => soNguoi > 0)
      .slice(number % 3, (number % 3) + 1 + (number % 4))
      .map((team, index) => ({
        ...team,
        lyDo: pick(reasons, number + index),
        thoiGianBatDau: day(offset, 17),
        thoiGianKetThuc: day(offset, 19 + (index % 2)),
      })),
  };
}

export const overtime: Area = () => {
  const requests = records(times(26, request), 'idThemGio', 'TG_404', 'Không tìm thấy đề nghị làm thêm giờ');
  // Handlers push to `all` and modify what `find` returns, so both must give the stored objects
  // and not copies.
  const { all, find } = requests;
  type Request = (typeof all)[number];

  /** Days of the month on which the unit works overtime. */
  const daysOf = ({ donViID, ngayApDung }: Request) =>
    new Set(
      all
        .filter(held => held.donViID === donViID && held.trangThai !== REFUSED)
        .map(held => dayOf(held.ngayApDung))
        .filter(date => date.startsWith(dayOf(ngayApDung).slice(0, 7))),
    ).size;
  // Condenses the departments into one row: the sum of people, each reason once, the earliest
  // start and the latest end. Sorting works because the times are ISO strings. Two requests of a
  // unit for the same day count as one day of overtime.
  const summary = (held: Request) => {
    const { idThemGio, donViID, tenDonVi, ngayApDung, trangThai, departments } = held;
    return {
      idThemGio,
      donViID,
      tenDonVi,
      ngayApDung,
      trangThai,
      soNgayThemGio: daysOf(held),
      soNguoi: departments.reduce((sum, { soNguoi }) => sum + soNguoi, 0),
      lyDo: [...new Set(departments.map(({ lyDo }) => lyDo))].join(', '),
      thoiGianBatDau: departments.map(({ thoiGianBatDau }) => thoiGianBatDau).sort()[0],
      thoiGianKetThuc: departments
        .map(({ thoiGianKetThuc }) => thoiGianKetThuc)
        .sort()
        .at(-1),
    };
  };
  const settled = new Refusal(409, 'TG_409', 'Đề nghị đã được xử lý, vui lòng tải lại');
  /** Wraps a change that only the author may make, and only before the first signature. */
  const asAuthor = (change: (held: Request, call: Parameters<UserHandler>[0]) => void): UserHandler =>
    withRight(UPDATE, (call, user) => {
      const held = find(call.params.id);
      if (held.author !== user.maNS) throw new Refusal(403, 'TG_403', 'Chỉ người lập được sửa đề nghị');
      // Drafts and submitted requests can still be edited. From status 2 on somebody has signed,
      // and a change would alter what they signed.
      if (held.trangThai > WAITING) throw settled;
      change(held, call);
    });
  // Shared by accepting and refusing. All checks come before the assignment, so a rejected call
  // leaves the status alone.
  const sign = (held: Request, user: Person, trangThai: number) => {
    if (held.trangThai < WAITING || held.trangThai >= APPROVED) throw settled;
    // The status minus 1 is the level to sign. At status 2 that is level 1, which a chief
    // accountant may sign; at status 3 it is level 2, which needs the director.
    if (!mayDecide(user, held.trangThai - 1)) throw new Refusal(403, noRight.code, noRight.message);
    held.trangThai = trangThai;
  };

  const path = '/zund/api/overtime';
  const departmentPath = `${path}/:id/departments/:phongBanID`;
  return {
    holders: { QEL000506: ['overtimeView'] },
    routes: {
      [`GET ${path}/branches`]: () => units.map(unitOf),
      [`GET ${path}/departments`]: ({ query }) => teamsOf(Number(query.donViID)),
      [`GET ${path}`]: ({ query: { donViID, tuNgay, denNgay } }) =>
        all
          .filter(held => passes(donViID, held.donViID))
          .filter(({ ngayApDung }) => {
            const date = dayOf(ngayApDung);
            // Both ends are included, because whole days are compared and not points in time.
            return date >= dayOf(moment(tuNgay)) && date <= dayOf(moment(denNgay));
          })
          .sort((a, b) => b.ngayApDung.localeCompare(a.ngayApDung))
          .map(summary),
      [`GET ${path}/:id`]: ({ params }) =>
        part(find(params.id), 'donViID', 'ngayApDung', 'trangThai', 'thanhPhanTruc', 'departments'),
      [`POST ${path}`]: withRight(UPDATE, ({ body }, user) => {
        const content = contentOf(body);
        // Compares days, since a date without a time means midnight: comparing moments would
        // refuse a request for today.
        if (dayOf(content.ngayApDung) < dayOf(Date.now())) {
          throw new Refusal(400, 'TG_400', 'Ngày áp dụng đã qua');
        }
        const idThemGio = requests.newId();
        // The author is the signed-in user, whatever the body says; `asAuthor` later relies on
        // this.
        all.push({ idThemGio, ...content, author: user.maNS, trangThai: DRAFT });
        return { idThemGio };
      }),
      [`PUT ${path}/:id`]: asAuthor((held, { body }) => void Object.assign(held, contentOf(body))),
      [`PUT ${path}/:id/status`]: (call, user) => {
        const { trangThai } = call.body;
        // Refusing is a signer's decision, so it must branch off before `asAuthor`, which would
        // demand that the user wrote the request.
        if (trangThai === REFUSED) return sign(find(call.params.id), user, REFUSED);
        // Builds the guarded handler and calls it at once. The only other status accepted is
        // WAITING, which submits a draft and changes nothing on a request that is already waiting.
        return asAuthor(held => {
          if (trangThai !== WAITING) throw settled;
          held.trangThai = WAITING;
        })(call, user);
      },
      [`PUT ${path}/:id/accept`]: ({ params }, user) => {
        const held = find(params.id);
        // The third signature turns 3 into 4, which is APPROVED, so no separate step completes the
        // approval.
        sign(held, user, held.trangThai + 1);
      },
      [`POST ${departmentPath}`]: asAuthor(({ departments }, { params, body }) => {
        const added = department(Number(params.phongBanID), body);
        // A department may occur once per request, because the routes below address a row by its
        // department ID alone.
        if (departments.some(({ phongBanID }) => phongBanID === added.phongBanID)) {
          throw new Refusal(409, 'TG_409', 'Phòng ban đã có trong đề nghị');
        }
        departments.push(added);
      }),
      [`PUT ${departmentPath}`]: asAuthor((held, { params, body }) => {
        const changed = department(Number(params.phongBanID), body);
        held.departments = held.departments.map(row =>
          row.phongBanID === changed.phongBanID ? changed : row,
        );
      }),
      [`DELETE ${departmentPath}`]: asAuthor((held, { params }) => {
        const left = held.departments.filter(({ phongBanID }) => String(phongBanID) !== params.phongBanID);
        if (!left.length) throw new Refusal(409, 'TG_409', 'Đề nghị phải có ít nhất 1 phòng ban');
        held.departments = left;
      }),
    },
  };
};
