/*
 * Lets leaders list and grade the people below them in their own branch, month by month. Both
 * routes rely on the same ranking, so the people a leader sees are the people that leader can
 * grade. Entered scores are kept in a map by month and person; a paid month without an entered
 * score shows a calculated grade. Once a month is paid, the POST route refuses new scores for it.
 */
import type * as app from '@/features/office/kpi/requests';
import type { KpiManualItem, KpiScores } from '@/features/office/kpi/types';

import { isSettled } from '../../approval/payroll';
import type { Area, ReplyTo } from '../../area';
import { daysOffIn, people, type Person } from '../../company';
import { Refusal } from '../../http';

/** Hierarchy within a branch (0 is the top), and the job groups (`nhomChucDanh`) in which people are graded. */
const ranks: Record<string, { rank: number; nhomChucDanh: number } | undefined> = {
  GD: { rank: 0, nhomChucDanh: 1 },
  QD: { rank: 1, nhomChucDanh: 1 },
  KTT: { rank: 1, nhomChucDanh: 1 },
  TT: { rank: 2, nhomChucDanh: 2 },
  KCS: { rank: 2, nhomChucDanh: 2 },
  NV: { rank: 2, nhomChucDanh: 2 },
};
/**
 * Applies to any position code that isn't in ranks, which puts such people at the bottom.
 */
const worker = { rank: 3, nhomChucDanh: 3 };
const rankOf = ({ maChucVu }: Person) => ranks[maChucVu] ?? worker;

/**
 * The comparison is strict, so equals can't grade each other and nobody can grade themselves. A TT
 * (2) can grade a worker (3) but not a KCS (2) or anyone in another branch.
 */
const isBelow = (person: Person, leader: Person) =>
  person.donviID === leader.donviID && rankOf(person).rank > rankOf(leader).rank;

/**
 * Strings when they come from the query, so the functions below convert them with Number.
 */
type Month = Record<'month' | 'year', number | string>;

/** Monthly grades, which people get from those above them. */
export const kpi: Area = () => {
  const scores = new Map<string, number>();
  // The conversion makes '06' and 6 the same key, so a score saved from a body is found again by a
  // query.
  const keyOf = ({ month, year }: Month, { maNS_ID }: Person) =>
    `${Number(year)}-${Number(month)} ${maNS_ID}`;

  /** Grades can't be changed once the month is paid. */
  const isPaid = ({ month, year }: Month, { maBoPhan }: Person) =>
    isSettled(maBoPhan, Number(month), Number(year));

  /** Grade of a paid month: 110, minus 5 for each day off. */
  const paidFor = ({ month, year }: Month, person: Person) =>
    110 - 5 * daysOffIn(person, Number(month), Number(year));

  // An entered score comes first, even 0, because ?? only skips missing values. Next comes the
  // calculated grade of a paid month; an unpaid month without a score stays undefined.
  const gradeOf = (month: Month, person: Person, leader: Person): KpiManualItem => ({
    maNS_ID: person.maNS_ID,
    maNS: person.maNS,
    hoTen: person.hoTen,
    tenPhongban: person.tenPhongBan,
    tenDonVi: person.tenDonVi,
    donViID: person.donviID,
    iD_ChucDanh: person.chucVuID,
    ten_ChucDanh: person.tenChucVu,
    nhomChucDanh: rankOf(person).nhomChucDanh,
    trongSo: rankOf(person).rank === 1 ? 40 : 30,
    diem_ThucHien:
      scores.get(keyOf(month, person)) ?? (isPaid(month, person) ? paidFor(month, person) : undefined),
    daTinhLuong: isPaid(month, person),
    iD_ChucDanh_DanhGia: leader.chucVuID,
    maNS_ID_DanhGia: leader.maNS_ID,
  });

  return {
    routes: {
      'GET /zund/api/kpi/manual': ({ query }, user): ReplyTo<typeof app.getList> => ({
        results: people
          .filter(person => isBelow(person, user))
          .map(person => gradeOf(query as unknown as Month, person, user)),
      }),
      'POST /zund/api/kpi/manual': ({ body }, user) => {
        // What remains after taking out data and the grader's id is the month and year.
        const { data, maNS_ID_DanhGia, ...month } = body as KpiScores;
        // Checks each entry before any score is stored, so a single refusal leaves all the grades
        // unchanged.
        const graded = data.map(({ maNS_ID, diem_ThucHien }) => {
          const person = people.find(held => held.maNS_ID === maNS_ID);
          if (!person || !isBelow(person, user) || maNS_ID_DanhGia !== user.maNS_ID)
            throw new Refusal(403, 'KPI_403', 'Bạn không được đánh giá nhân sự này');
          if (isPaid(month, person))
            throw new Refusal(409, 'KPI_409', `Lương tháng này của ${person.hoTen} đã được tính`);
          return [keyOf(month, person), diem_ThucHien] as const;
        });
        // Reached only when no entry was refused. A later score for the same person and month
        // replaces the earlier one.
        for (const [key, score] of graded) scores.set(key, score);
        return { results: graded.length };
      },
    },
  };
};
