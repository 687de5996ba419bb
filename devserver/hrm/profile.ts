/*
 * Makes up relatives and former employers for demo people and serves them, with work and personal
 * data, as the sections of a profile. The entries of all people lie in two flat lists in memory,
 * where `maNSID` marks the owner. Reading a profile filters these lists again, so it shows earlier
 * changes. Requests for a profile or its entries pass `check` before anything is returned or
 * changed. One generic function builds the changing routes for both lists.
 */
import type * as app from '@/features/hrm/profile/requests';
import type { FormerEmployer, ProfileSection, Relative } from '@/features/hrm/profile/types';

import type { Area, ReplyTo, UserHandler } from '../area';
import { bornIn, colleagues, hiredIn, type Person } from '../company';
import { pick, times } from '../demo';
import { Refusal } from '../http';
import { records } from '../records';
import { isMan } from './people';

/**
 * Entry with its owner's number, needed because the entries of all people share a list. `heldBy`
 * strips it before sending.
 */
type Of<R> = R & { maNSID: number };

/**
 * Ids are positions counted from 1, and `relativesOf` relies on them as literals: 2 is 'Mẹ' and 5
 * is 'Con'. Reordering the names would change the generated relations.
 */
const kinds = ['Cha', 'Mẹ', 'Vợ', 'Chồng', 'Con', 'Anh', 'Chị', 'Em'].map((tenQuanHe, index) => ({
  id: index + 1,
  tenQuanHe,
}));

const relativesOf = (person: Person): Of<Relative>[] => {
  const { maNSID, hoDem } = person;
  const [family] = hoDem.split(' ');
  // Days run from 10 to 27 and months from 1 to 8, so both have two digits and the date exists in
  // any year. Number 405 gives 19/06.
  const born = (year: number) => `${10 + (maNSID % 18)}/0${1 + (maNSID % 8)}/${year}`;
  // Multiplying by 10 leaves the last digit to the relation, so ids don't clash between people:
  // 405 has 4052 and 4055.
  const one = (quanHeID: number, hoTen: string, year: number, gioiTinh: boolean) => ({
    id: maNSID * 10 + quanHeID,
    maNSID,
    maNS_ID: undefined,
    quanHeID,
    hoTen,
    gioiTinh,
    ngaySinh: born(year),
    dienThoai: `09${String(maNSID * 7).padStart(8, '3')}`,
    diaChi: 'Phường Bình Minh, Vĩnh Long',
    soCMT: '',
  });
  const parent = one(2, 'Nguyễn Thị Sáu', bornIn(person) - 24, false);
  const child = one(5, `${family} Gia Hân`, bornIn(person) + 25, false);
  // Only people born before 1998 have a child, who is 25 years younger, so the latest birth year
  // is 2022.
  return bornIn(person) < 1998 ? [parent, child] : [parent];
};

/** Former employers, since the person came of age. */
const employersOf = (person: Person): Of<FormerEmployer>[] => {
  const { maNSID } = person;
  // Years between turning 18 and being hired.
  const years = hiredIn(person) - bornIn(person) - 18;
  // A job fills two calendar years, so half of the free years limits the count, as does the
  // remainder, at most 2. Somebody born in 1990 and hired in 2013 has 5 years, room for 2 jobs;
  // job 1 runs from March 2011 to November 2012.
  return times(Math.min(maNSID % 3, years >> 1), number => ({
    id: maNSID * 10 + number,
    maNSID,
    tenCongTy: pick(['May Phù Sa', 'Giày Cồn Ấu', 'May mặc Tân Lược'], maNSID + number),
    congViec: pick(['Công nhân may', 'Kiểm hàng', 'Thủ kho'], maNSID + number),
    tuNgay: `01/03/${hiredIn(person) - 2 * number}`,
    denNgay: `30/11/${hiredIn(person) - 2 * number + 1}`,
    lyDoNghi: 'Chuyển nơi ở',
  }));
};

export const profile: Area = accounts => {
  const missing = 'Không tìm thấy thông tin';
  const relatives = records(accounts.people.flatMap(relativesOf), 'id', 'RELATIVE_404', missing);
  const employers = records(accounts.people.flatMap(employersOf), 'id', 'EMPLOYER_404', missing);
  // Compares as text, since ids from a query are strings while `maNSID` is a number.
  const personOf = (id: unknown) => {
    const person = accounts.people.find(({ maNSID }) => String(maNSID) === String(id));
    if (!person) throw new Refusal(404, 'PROFILE_404', 'Không tìm thấy nhân sự');
    return person;
  };
  // Lets people at their own profile, and holders of `hrmAdmin` at any. Callers that take the id
  // from the query run this before `personOf`, so others get 403 even for an unknown id.
  const check = (id: unknown, { maNSID, permissions }: Person) => {
    if (String(id) !== String(maNSID) && !permissions.includes('hrmAdmin'))
      throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền xem hồ sơ này');
  };

  /** Endpoints to add, change and delete the entries of a section. A refusal has status 200 and is in `message`. */
  const changes = <R extends { id: number }>(
    path: string,
    { all, find, remove, newId }: ReturnType<typeof records<Of<R>>>,
    nameOf: (record: R) => string | undefined,
  ): Record<string, UserHandler> => {
    // Returns the reason to refuse a record, or a falsy value if it may be saved. `id` is the
    // entry being changed, left out so that it doesn't clash with its own name; a new entry has
    // none.
    const refusalOf = (record: R, owner: number, id?: number) => {
      const name = nameOf(record)?.trim();
      if (!name) return 'Thiếu tên';
      const others = all.filter(held => held.maNSID === owner && held.id !== id);
      return others.some(held => nameOf(held) === name) && `${name} đã có trong hồ sơ`;
    };
    return {
      [`POST /zund/api/hrm/${path}`]: ({ query, body }, user): ReplyTo<typeof app.onAddHrm_Relative> => {
        check(query.maNS_ID, user);
        const { maNSID } = personOf(query.maNS_ID);
        const refusal = refusalOf(body, maNSID);
        if (refusal) return { message: refusal };
        // The id and owner come after the body, so values sent for them are overridden.
        all.push({ ...body, id: newId(), maNSID });
        return { message: 'SUCCESS' };
      },
      [`PUT /zund/api/hrm/${path}/:id`]: ({ params, body }, user) => {
        // The owner comes from the stored entry, not from the request, so the right is checked
        // against the person whose data would change.
        const held = find(params.id);
        check(held.maNSID, user);
        const refusal = refusalOf(body, held.maNSID, held.id);
        if (refusal) return { message: refusal };
        // Changes the held object in place, so the list needs no update. Fields that the body
        // lacks keep their values, and the last argument restores id and owner.
        Object.assign(held, body, { id: held.id, maNSID: held.maNSID });
        return { message: 'SUCCESS' };
      },
      [`DELETE /zund/api/hrm/${path}/:id`]: ({ params }, user) => {
        // Must come before the removal, as the owner is only known from the entry.
        check(find(params.id).maNSID, user);
        remove(params.id);
        return { message: 'SUCCESS' };
      },
    };
  };

  const heldBy = <R extends object>(person: Person, all: Of<R>[]) =>
    all.filter(({ maNSID }) => maNSID === person.maNSID).map(({ maNSID, ...entry }) => entry);
  const sectionsOf = (person: Person): ProfileSection[] => [
    {
      type: 'work',
      title: 'Công việc',
      data: [
        { label: 'Mã nhân sự', value: person.maNS },
        { label: 'Chức vụ', value: person.tenChucVu },
        { label: 'Phòng ban', value: person.tenPhongBan },
        { label: 'Đơn vị', value: person.tenDonVi },
      ],
    },
    {
      type: 'personal',
      title: 'Thông tin cá nhân',
      data: [
        { label: 'Họ tên', value: person.hoTen },
        { label: 'Ngày sinh', value: person.ngaySinh },
        { label: 'Số CCCD', value: person.soCMT },
        { label: 'Điện thoại', value: person.phoneNumber },
        { label: 'Email', value: person.email },
      ],
    },
    {
      type: 'family',
      title: 'Nhân thân',
      data: heldBy(person, relatives.all),
    },
    {
      type: 'companies',
      title: 'Công ty cũ',
      data: heldBy(person, employers.all),
    },
  ];

  return {
    routes: {
      'GET /zund/api/hrm/profile': ({ query }, user): ReplyTo<typeof app.getHrm_Detail> => {
        check(query.maNS_ID, user);
        return sectionsOf(personOf(query.maNS_ID));
      },
      'GET /zund/api/hrm/relation-kinds': (): ReplyTo<typeof app.getHrm_Relatives> => kinds,
      'GET /zund/api/hrm/relatives/search': ({ query }): ReplyTo<typeof app.onSearchRelativeHrm> =>
        colleagues
          .filter(({ maNS }) => query.maNS && maNS.includes(query.maNS.trim().toUpperCase()))
          .slice(0, 20)
          .map(person => {
            const { maNS_ID, maNS, hoDem, ten, ngaySinh, phoneNumber, soCMT } = person;
            const diaChi = 'Phường Bình Minh, Vĩnh Long';
            const gioiTinh = isMan(person);
            return { maNS_ID, maNS, hoDem, ten, ngaySinh, soCMT, diaChi, gioiTinh, dienThoai: phoneNumber };
          }),
      ...changes<Relative>('relatives', relatives, ({ hoTen }) => hoTen),
      ...changes<FormerEmployer>('former-employers', employers, ({ tenCongTy }) => tenCongTy),
    },
  };
};
