/*
 * Runs the accounts of a fund that people pay into for violations. Contributions start as pending
 * and can be edited or deleted until a closing gives them its id, after which they are fixed. They
 * come from the entry form or from confirmed debts, and both ways use add(). Closings store no
 * sums: totals and rankings are computed from the contributions on each request, limited to what
 * the user may see. Changing routes are wrapped in keeps(), which asks for the right to update.
 */
import type * as app from '@/features/engagement/pi/requests';
import {
  type BangXepHangPiItem,
  type ChotNuoiPiItem,
  type LoiChuaNuoiItem,
  type LoiThuongGapItem,
  type NewCategory,
  type NewContribution,
  PENDING,
} from '@/features/engagement/pi/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { colleagues, departmentsOf, headOffice, type Person, units } from '../company';
import { day, pick, times } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, page, part, records } from '../records';

const PAGE = 50;

/** Manager of the fund. */
const treasurer = 'QEL000506';

/**
 * thu is money coming in, chi money paid out.
 */
const category = (name: string, thu: number, chi = 0) => ({ name, thu, chi });
/**
 * The expense has to stay last, because the debts below leave out the last entry.
 */
const categories = [
  category('Đi làm trễ giờ', 20_000),
  category('Không đeo thẻ nhân viên', 10_000),
  category('Không tắt máy khi ra về', 30_000),
  category('Dùng điện thoại trong giờ làm việc', 50_000),
  category('Để hàng sai khu vực quy định', 20_000),
  category('Họp trễ, không báo trước', 50_000),
  category('Chi thăm hỏi nhân viên ốm đau', 0, 100_000),
];

/**
 * id_Chot is PENDING until a closing takes the row in. hoTen is empty when the contribution was
 * made for a department or a whole unit.
 */
interface Contribution {
  id_NuoiPi: number;
  ngay_NuoiPi: string;
  hoTen: string;
  tenChucVu: string;
  tenPhongBan: string;
  tenDonVi: string;
  ten_LoiThuongGap: string;
  soTien_Thu: number;
  soTien_Chi: number;
  ghiChu: string;
  hoTen_NguoiLap: string;
  thoiGian_Lap: string;
  id_Chot: number;
}

/** Contributions of the last months. */
const demoContribution = (number: number): Contribution => {
  const { hoTen, tenChucVu, tenPhongBan, tenDonVi } = pick(colleagues, number * 3);
  const { name, thu, chi } = pick(categories, number);
  // Three contributions fall on each day: numbers 1 to 3 are one day old, 4 is two days old, and
  // 220 is 74 days old.
  const daysAgo = Math.ceil(number / 3);
  // Ids count down from 999, so newer rows have higher ones. The limits of 25 and 50 days match
  // the dates of the two demo closings: a row 30 days old belongs to closing 2, one 60 days old to
  // closing 1.
  return {
    id_NuoiPi: 1000 - number,
    hoTen,
    tenChucVu,
    tenPhongBan,
    tenDonVi,
    ten_LoiThuongGap: name,
    ngay_NuoiPi: day(-daysAgo, 9),
    soTien_Thu: thu,
    soTien_Chi: chi,
    ghiChu: number % 5 ? '' : 'Nhắc nhở lần 2',
    hoTen_NguoiLap: 'Ngô Bích Thủy',
    thoiGian_Lap: day(-daysAgo, 16),
    id_Chot: daysAgo < 25 ? PENDING : daysAgo < 50 ? 2 : 1,
  };
};

/**
 * The id lets the confirmation route recognise a debt. It reaches the app inside dsLoi, which
 * holds the debts as JSON.
 */
type Debt = LoiChuaNuoiItem & { id: number };

/** The "Nuôi Pi" fund: violations cost a contribution, and the fund keeps its own accounts. */
export const pi: Area = () => {
  // The catalogue for this instance, with ids from 1 in the order of categories. Categories added
  // later go in here and leave the constant untouched.
  const violations = records<LoiThuongGapItem>(
    categories.map(({ name, thu, chi }, index) => ({
      id_LoiThuongGap: index + 1,
      ten_LoiThuongGap: name,
      soTien_Thu: thu,
      soTien_Chi: chi,
    })),
    'id_LoiThuongGap',
    'PI_404',
    'Không tìm thấy lỗi vi phạm',
  );
  const contributions = records(
    times(220, demoContribution),
    'id_NuoiPi',
    'PI_404',
    'Không tìm thấy khoản đóng góp',
  );
  // Newest first, as new closings are put at the front. The id is the link to the contributions;
  // the sums are added when the list is requested.
  const closings: Pick<ChotNuoiPiItem, 'id_Chot' | 'tenChot' | 'hoTen_NguoiChot' | 'ngay_Chot'>[] = [
    { id_Chot: 2, tenChot: 'Chốt quỹ đợt 2', hoTen_NguoiChot: 'Ngô Bích Thủy', ngay_Chot: day(-25, 17) },
    { id_Chot: 1, tenChot: 'Chốt quỹ đợt 1', hoTen_NguoiChot: 'Ngô Bích Thủy', ngay_Chot: day(-50, 17) },
  ];
  // Twelve colleagues owe one to three debts each. Ids are ten times the index plus the number, so
  // the third debtor has 21, 22 and 23, and ids stay unique across debtors. The expense category
  // is left out because nobody can owe it.
  const debtors = colleagues.slice(3, 15).map((person, index) => ({
    person,
    debts: times(1 + (index % 3), (number): Debt => {
      const { name, thu } = pick(categories.slice(0, -1), index + number);
      return {
        id: 10 * index + number,
        Ten_Loai: name,
        SoTien: thu,
        Ngay: day(-index - number).slice(0, 10),
      };
    }),
  }));

  /** Users who don't manage the fund only see their own unit. */
  const seenBy = ({ permissions, tenDonVi }: Person) => {
    // The returned test needs nothing but tenDonVi, so it fits both contributions and the people
    // among the debtors.
    const seesAll = permissions.includes('viewListContributor');
    return (place: { tenDonVi: string }) => seesAll || place.tenDonVi === tenDonVi;
  };
  // Also works for open rows when PENDING is passed as the id. The result depends on the user, so
  // two users can see different totals for the same closing.
  const inClosing = (id_Chot: number, user: Person) =>
    contributions.all.filter(row => row.id_Chot === id_Chot).filter(seenBy(user));
  // The app gets chot as a yes or no instead of the closing's id.
  const listed = (row: Contribution) => ({
    ...part(row, 'id_NuoiPi', 'hoTen', 'tenPhongBan', 'tenDonVi', 'ghiChu'),
    ...part(row, 'ngay_NuoiPi', 'soTien_Thu', 'soTien_Chi'),
    chot: row.id_Chot !== PENDING,
  });
  const detailOf = (row: Contribution) => ({
    ...listed(row),
    ...part(row, 'tenChucVu', 'ten_LoiThuongGap', 'hoTen_NguoiLap', 'thoiGian_Lap'),
  });
  // Without rows both sums are 0.
  const totals = (rows: Contribution[]) => ({
    tong_SoTien_Thu: rows.reduce((sum, { soTien_Thu }) => sum + soTien_Thu, 0),
    tong_SoTien_Chi: rows.reduce((sum, { soTien_Chi }) => sum + soTien_Chi, 0),
  });
  // The id, author, time and pending state are set after the spread, so a caller can't choose
  // them. New rows go to the front.
  const add = (
    row: Omit<Contribution, 'id_NuoiPi' | 'thoiGian_Lap' | 'hoTen_NguoiLap' | 'id_Chot'>,
    by: Person,
  ) =>
    contributions.all.unshift({
      ...row,
      id_NuoiPi: contributions.newId(),
      hoTen_NguoiLap: by.hoTen,
      thoiGian_Lap: new Date().toISOString(),
      id_Chot: PENDING,
    });
  // The outcome is told by the code: some failures below are returned as ordinary answers with
  // 'Không thành công' instead of being thrown.
  const stored = (message: string) => ({ code: 'Thành công', message });
  const keeps = (handler: Parameters<typeof withRight>[1]) => withRight('updateListContributor', handler);

  // The danh-sach route compares and sorts dates as strings, which works because they are stored
  // in ISO form. Its sort runs on the filtered copy, so contributions.all keeps its own order.
  return {
    holders: { [treasurer]: ['viewListContributor', 'updateListContributor'] },
    routes: {
      'GET /zund/api/nuoi-pi/danh-sach': ({ query }, user): ReplyTo<typeof app.getListNuoiPi> => ({
        result: page(
          contributions.all
            .filter(seenBy(user))
            .filter(
              ({ ngay_NuoiPi, hoTen, tenPhongBan, tenDonVi, ghiChu }) =>
                ngay_NuoiPi >= query.tuNgay &&
                ngay_NuoiPi <= query.denNgay &&
                matchesSearch(query.search, hoTen, tenPhongBan, tenDonVi, ghiChu),
            )
            .sort((a, b) => b.ngay_NuoiPi.localeCompare(a.ngay_NuoiPi)),
          query,
          PAGE,
        ).map(listed),
      }),
      'GET /zund/api/nuoi-pi/danh-sach/:id': ({ params }): ReplyTo<typeof app.getNuoiPiDetail> => ({
        result: detailOf(contributions.find(params.id)),
      }),
      'PUT /zund/api/nuoi-pi/danh-sach/:id': keeps(({ params, body }) => {
        const held = contributions.find(params.id);
        // Closing totals are computed from the rows, so editing a closed one would change a
        // closing afterwards.
        if (held.id_Chot !== PENDING)
          throw new Refusal(409, 'PI_409', 'Khoản đóng góp đã chốt, không thể sửa');
        // These three fields are the editable ones; a field missing from the body keeps its value.
        const { soTien_Thu = held.soTien_Thu, soTien_Chi = held.soTien_Chi, ghiChu = held.ghiChu } = body;
        Object.assign(held, { soTien_Thu, soTien_Chi, ghiChu });
        return stored('Đã cập nhật khoản đóng góp');
      }),
      'DELETE /zund/api/nuoi-pi/danh-sach/:id': keeps(({ params }) => {
        // Checked before the removal for the same reason as in the edit route: a closed row must
        // stay in its totals.
        if (contributions.find(params.id).id_Chot !== PENDING)
          throw new Refusal(409, 'PI_409', 'Khoản đóng góp đã chốt, không thể xóa');
        contributions.remove(params.id);
        return stored('Đã xóa khoản đóng góp');
      }),

      'GET /zund/api/nuoi-pi/them-moi': ({ query }): ReplyTo<typeof app.getDataCreateListNuoiPi> => {
        // Without a valid unit id this is NaN, which matches no colleague, so the list of people
        // is empty.
        const donViID = Number(query.donViID);
        return {
          listDonVi: [headOffice, ...units].map(unit => part(unit, 'donViID', 'maDonVi', 'tenDonVi')),
          listPhongBan: departmentsOf(donViID).map(team => part(team, 'phongBanID', 'tenPhongBan')),
          listThongTinNhanSu: colleagues
            .filter(({ donviID }) => donviID === donViID)
            .map(person => part(person, 'maNS', 'hoTen')),
          listLoiThuongGap: violations.all,
        };
      },
      'POST /zund/api/nuoi-pi/them-nhieu-nguoi': keeps(({ body }, user) => {
        const { ngay_NuoiPi, listNhanSu, phongBanID, tenPhongBan, tenDonVi, ...entry } =
          body as NewContribution;
        // The name is copied from the catalogue, while the amounts come from the form and may
        // differ from the category's.
        const { ten_LoiThuongGap } = violations.find(entry.id_LoiThuongGap);
        // Converting the date to ISO keeps it comparable with the stored rows, which the list
        // filters and sorts as strings.
        const row = {
          ngay_NuoiPi: new Date(ngay_NuoiPi).toISOString(),
          ten_LoiThuongGap,
          tenDonVi,
          ghiChu: entry.ghiChu,
          soTien_Thu: Number(entry.soTien_Thu),
          soTien_Chi: Number(entry.soTien_Chi),
        };
        // Starts from the colleagues, so an unknown maNS is dropped and one sent twice still gives
        // a single row.
        const people = colleagues.filter(({ maNS }) => listNhanSu.some(chosen => chosen.maNS === maNS));
        for (const person of people) {
          const { hoTen, tenChucVu } = person;
          // The person's own department and unit override those chosen in the form.
          add({ ...row, hoTen, tenChucVu, tenPhongBan: person.tenPhongBan, tenDonVi: person.tenDonVi }, user);
        }
        // With nobody matched, one row is stored for the department, or for the unit if no
        // department was chosen. That is why the message counts at least 1. Three matched people
        // give three rows, each with the full amount.
        if (!people.length)
          add({ ...row, hoTen: '', tenChucVu: '', tenPhongBan: phongBanID ? tenPhongBan : '' }, user);
        return stored(`Đã lưu ${people.length || 1} khoản đóng góp`);
      }),

      'GET /zund/api/nuoi-pi/list-loi-thuong-gap': (): ReplyTo<typeof app.getListLoiThuongGap> => ({
        result: violations.all,
      }),
      'POST /zund/api/nuoi-pi/list-loi-thuong-gap': keeps(({ body }) => {
        const { ten_LoiThuongGap, soTien_Thu, soTien_Chi } = body as NewCategory;
        const name = ten_LoiThuongGap.trim();
        // Compared without regard to case and outer spaces, so " họp trễ, KHÔNG báo trước " counts
        // as a duplicate.
        if (violations.all.some(held => held.ten_LoiThuongGap.toLowerCase() === name.toLowerCase()))
          return { code: 'Không thành công', message: 'Lỗi vi phạm này đã có trong danh mục' };
        violations.all.push({
          id_LoiThuongGap: violations.newId(),
          ten_LoiThuongGap: name,
          soTien_Thu: Number(soTien_Thu),
          soTien_Chi: Number(soTien_Chi),
        });
        return stored('Đã thêm lỗi vi phạm');
      }),

      'GET /zund/api/nuoi-pi-chua-nop': (_, user): ReplyTo<typeof app.getListChuaNuoiPi> =>
        debtors
          .filter(({ person, debts }) => debts.length && seenBy(user)(person))
          .map(({ person, debts }) => ({
            hoTen: person.hoTen,
            tenDonVi: person.tenDonVi,
            tenPhongban: person.tenPhongBan,
            tenLoi: debts.map(({ Ten_Loai }) => Ten_Loai).join(', '),
            soTien: debts.reduce((sum, { SoTien }) => sum + Number(SoTien), 0),
            ngay: debts[0].Ngay ?? '',
            dsLoi: JSON.stringify(debts),
          })),
      'POST /zund/api/nuoi-pi-xac-nhan': keeps(({ body }, user) => {
        // Just the ids are taken from the body; names and amounts come from the debts held here.
        const ids = (body as Debt[]).map(({ id }) => id);
        let count = 0;
        for (const debtor of debtors) {
          // Collected before the next line removes them from the debtor. Someone left without
          // debts disappears from the list of debtors.
          const paid = debtor.debts.filter(({ id }) => ids.includes(id));
          debtor.debts = debtor.debts.filter(({ id }) => !ids.includes(id));
          count += paid.length;
          const { hoTen, tenChucVu, tenPhongBan, tenDonVi } = debtor.person;
          // Each paid debt becomes a pending contribution dated now, with the user as its author,
          // and so goes into the next closing.
          for (const { Ten_Loai, SoTien } of paid)
            add(
              {
                hoTen,
                tenChucVu,
                tenPhongBan,
                tenDonVi,
                ghiChu: '',
                soTien_Chi: 0,
                ngay_NuoiPi: new Date().toISOString(),
                ten_LoiThuongGap: String(Ten_Loai),
                soTien_Thu: Number(SoTien),
              },
              user,
            );
        }
        // Confirming the same debts again finds none, since they were removed the first time; the
        // count of 0 then leads to the failure message and no second contribution.
        return count
          ? stored(`Đã xác nhận ${count} lỗi`)
          : { code: 'Không thành công', message: 'Các lỗi này đã được xác nhận trước đó' };
      }),

      'GET /zund/api/nuoi-pi/danh-sach-chot': ({ query }, user): ReplyTo<typeof app.getListChotNuoiPi> => ({
        result: page(
          closings.filter(({ tenChot, hoTen_NguoiChot }) =>
            matchesSearch(query.search, tenChot, hoTen_NguoiChot),
          ),
          query,
          PAGE,
        ).map(closing => ({ ...closing, ...totals(inClosing(closing.id_Chot, user)) })),
        choChot: {
          id_Chot: PENDING,
          tenChot: 'Danh sách chờ chốt',
          hoTen_NguoiChot: '',
          ngay_Chot: '',
          ...totals(inClosing(PENDING, user)),
        },
      }),
      'GET /zund/api/nuoi-pi/danh-sach-chot/:id': (
        { params },
        user,
      ): ReplyTo<typeof app.getListNuoiPiWithChot> => ({
        result: inClosing(Number(params.id), user).map(listed),
      }),
      'POST /zund/api/nuoi-pi/danh-sach-chot': keeps(({ body }, user) => {
        // Takes pending rows of every unit, without the seenBy filter that the lists use.
        const pending = contributions.all.filter(({ id_Chot }) => id_Chot === PENDING);
        // Prevents a closing without contributions.
        if (!pending.length) return { code: 'Không thành công', message: 'Không có khoản nào chờ chốt' };
        // Closings are never removed and two exist from the start, so there is always a maximum:
        // after 2 and 1 comes 3.
        const id_Chot = Math.max(...closings.map(closing => closing.id_Chot)) + 1;
        // Giving the rows the new id moves them out of the pending list and blocks further edits
        // and deletion.
        for (const contribution of pending) contribution.id_Chot = id_Chot;
        closings.unshift({
          id_Chot,
          tenChot: (body as { ten_Chot: string }).ten_Chot.trim(),
          hoTen_NguoiChot: user.hoTen,
          ngay_Chot: new Date().toISOString(),
        });
        return stored(`Đã chốt ${pending.length} khoản đóng góp`);
      }),
      'GET /zund/api/nuoi-pi/bang-xep-hang': (
        { query },
        user,
      ): ReplyTo<typeof app.getListBangXepHangCaNhan> => {
        // Collects one entry per name in the chosen closing, with its sums growing row by row.
        const ranks = new Map<string, BangXepHangPiItem>();
        for (const row of inClosing(Number(query.id_Chot), user)) {
          const { hoTen, tenPhongBan, tenDonVi, ghiChu } = row;
          // Rows without a person count for their department, and those without a department for
          // the unit.
          const name = hoTen || tenPhongBan || tenDonVi;
          // The first row of a name supplies the department, unit and note. The id of 0 is a
          // placeholder until the ranking is sorted.
          const held = ranks.get(name) ?? {
            id_BangXepHang: 0,
            hoTen,
            tenPhongBan,
            tenDonVi,
            ghiChu,
            tong_SoTien_Thu: 0,
            tong_SoTien_Chi: 0,
          };
          // Two rows of 20,000 and 50,000 under one name add up to 70,000.
          held.tong_SoTien_Thu += row.soTien_Thu;
          held.tong_SoTien_Chi += row.soTien_Chi;
          ranks.set(name, held);
        }
        // Ranks follow the money paid in, highest first; money paid out doesn't count. Equal sums
        // keep the order in which the names were met and still get different ranks.
        return {
          result: [...ranks.values()]
            .sort((a, b) => b.tong_SoTien_Thu - a.tong_SoTien_Thu)
            .map((rank, index) => ({ ...rank, id_BangXepHang: index + 1 })),
        };
      },
    },
  };
};
