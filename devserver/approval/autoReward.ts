/*
 * Keeps reward runs in memory, each with a status, a period and three lists of entries, for
 * people, departments and branches. The runs are made up from past days and periods, sorted and
 * numbered when the area is created. Requests then find a run by its number, add recipients to it,
 * or save its entries while moving it between statuses. Lists and counts are worked out from the
 * entries at each request, so a change shows at once.
 */
import type { Area, Served } from '../area';
import { colleagues, departments, type Person, units } from '../company';
import { day, pick, times, today, written } from '../demo';
import { Refusal } from '../http';
import { passes, records } from '../records';
import { mayDecide, noRight } from './signers';

const PAGE = 30;
/**
 * A draft takes new entries, but neither approving, saving nor cancelling works on it. Approving
 * leads from waiting to approved; cancelling goes one step back, from approved to waiting or from
 * waiting to returned.
 */
const DRAFT = 1;
const WAITING = 2;
const RETURNED = 3;
const APPROVED = 4;

/** Returns the last `count` completed periods of `months` months, newest first. */
function periods(
  loai: number,
  months: number,
  count: number,
  nameOf: (number: number, year: number) => string,
) {
  const [, month, year] = today();
  const field = { 1: 'thang', 3: 'quy', 6: 'banNien' }[months];
  return times(count, ago => {
    // Counts in months since year 0, so going back crosses years by itself. For quarters in August
    // 2026, (24312 + 7) / 3 rounds down to 8106; one back, times 3, is 24315, which is month 3
    // counted from 0 in 2026, so quarter 2, drawn up on 1 July.
    const start = (Math.floor((12 * year + month - 1) / months) - ago) * months;
    const nam = Math.floor(start / 12);
    const number = (start % 12) / months + 1;
    return {
      tenKhenThuong: `Khen thưởng ${nameOf(number, nam)}`,
      drawnUp: new Date(Date.UTC(nam, (start % 12) + months, 1, 1)).toISOString(),
      period: { loai, nam, ...(field && { [field]: number }) } as Record<string, unknown>,
    };
  });
}

const days = times(6, ago => ({
  tenKhenThuong: `Khen thưởng ngày ${written(day(-ago)).slice(0, 10)}`,
  drawnUp: day(1 - ago, 7),
  period: { loai: 1, ngay: day(-ago).slice(0, 10) } as Record<string, unknown>,
}));

/** Criteria for a reward. */
const criteria = (number: number) => {
  const keHoach = 1_000 + 50 * (number % 9);
  // Runs from 96% to 114% of the plan. Number 2 plans 1100 and reaches 1122, so it meets the
  // condition; number 7 plans 1350 and reaches 1296, so it doesn't.
  const thucHien = Math.round(keHoach * (0.96 + 0.03 * (number % 7)));
  return {
    tieuChi: pick(['Sản lượng', 'Tỷ lệ hàng đạt lần đầu', 'Tiết kiệm vật tư'], number),
    keHoach,
    thucHien,
    namTruoc: keHoach - 80,
    tyLeThucHien: (100 * thucHien) / keHoach,
    ngayHoanThanh: number % 4 ? day(-number) : null,
    soTienCanCuThuong: 2_000_000,
    isDatDieuKien: number % 5 ? thucHien >= keHoach : null,
  };
};

const staff = colleagues.map(({ maNS, hoTen, tenPhongBan, tenDonVi }) => ({
  maNS,
  hoTen,
  tenPhongBan,
  tenDonVi,
}));

type Fields = Record<string, unknown>;
type Entry = Fields & { soTien: number; duyet: boolean };

const offices = departments.map(({ phongBanID, tenPhongBan, tenDonVi }) => ({
  phongBanID,
  tenPhongBan,
  tenDonVi,
}));
const payers = units.map(({ donViID, tenDonVi }) => ({ donViID, tenDonVi }));

/** The three kinds of reward entries, with the people, departments or branches that can get them. */
const kinds: { name: string; path: string; key: string; pool: Fields[] }[] = [
  { name: 'CaNhan', path: 'ca-nhan', key: 'maNS', pool: staff },
  { name: 'PhongBan', path: 'phong-ban', key: 'phongBanID', pool: offices },
  { name: 'DonVi', path: 'don-vi', key: 'donViID', pool: payers },
];

const entry = (name: string, id: number, whom: object, more: object): Entry => ({
  [`id_KTTD_${name}`]: id,
  ...whom,
  ghiChu: null,
  soTien: 0,
  duyet: false,
  ...more,
});

function run({ period, tenKhenThuong }: (typeof days)[number], index: number) {
  // Most runs reward mainly people; every third one rewards mainly departments.
  const counts = index % 3 === 1 ? [2, 6, 1] : [9 + (index % 8), 4, 2];
  // Only the first six runs, the newest ones, have a status of their own here; older ones are
  // approved.
  const trangThai = [WAITING, WAITING, DRAFT, RETURNED, APPROVED, WAITING][index] ?? APPROVED;
  const duyet = trangThai === APPROVED;
  const id_Kttd = index + 1;
  return {
    header: { id_Kttd, tenKhenThuong, trangThai },
    period,
    entries: kinds.map(({ name, pool }, kind) =>
      times(counts[kind], number => {
        // In the run with index 1, department number 2 gets 100,000 * (3 + 3) * 2 = 1,200,000.
        const soTien = 100_000 * (3 + ((index + number) % 8)) * (kind + 1);
        const more = { ...criteria(index + number), soTien, duyet };
        return entry(name, 1000 * id_Kttd + number, pick(pool, index + number), more);
      }),
    ),
  };
}
type Run = ReturnType<typeof run>;

function countsOf({ header, entries }: Run) {
  // Entries may be ticked before the run is approved, but they count only while it is: after a
  // cancelled approval the number is 0 again.
  const approved = (list: Entry[]) =>
    header.trangThai === APPROVED ? list.filter(({ duyet }) => duyet).length : 0;
  const counts = kinds.flatMap(({ name }, kind) => [
    [`soLuong_${name}`, entries[kind].length],
    [`soLuong_${name}_DaDuyet`, approved(entries[kind])],
  ]);
  return Object.fromEntries(counts) as Fields;
}

/** The recipient's ID is left out, as the back end only returns the name. */
const lists = ({ entries }: Run) =>
  Object.fromEntries(
    kinds.map(({ name, key }, kind) => [`list${name}`, entries[kind].map(({ [key]: _, ...entry }) => entry)]),
  );

const settled = new Refusal(409, 'KT_409', 'Đợt khen thưởng đã thay đổi, vui lòng tải lại');

/** Saves the entries as they are sent. */
function save({ entries }: Run, body: any) {
  kinds.forEach(({ name }, kind) => {
    const id = `id_KTTD_${name}`;
    for (const held of entries[kind]) {
      // Finds entries by id, since the lists sent out lack the recipient's. The request has to
      // hold all three lists with every entry of the run; others in it are ignored.
      const sent = body[`list${name}`].find((other: Entry) => other[id] === held[id]);
      Object.assign(held, { ghiChu: sent.ghiChu, soTien: Number(sent.soTien), duyet: sent.duyet });
    }
  });
}

function approve(run: Run, body: any, user: Person) {
  const { header } = run;
  const approves = body.trangThai === APPROVED;
  // Approving needs a waiting run, while a plain save also takes a returned one. Only approving
  // needs the right to decide, which is checked before anything is saved.
  if (header.trangThai !== WAITING && (approves || header.trangThai !== RETURNED)) throw settled;
  if (approves && !mayDecide(user, 2)) return noRight;
  save(run, body);
  header.trangThai = body.trangThai;
  return { code: 200, message: approves ? 'Đã duyệt khen thưởng' : 'Đã cập nhật khen thưởng' };
}

function cancel(run: Run, body: any, user: Person) {
  const { header } = run;
  // The request names the status that the caller saw; if the run has moved on since, nothing is
  // saved.
  if (header.trangThai !== body.trangThai || ![WAITING, APPROVED].includes(header.trangThai)) throw settled;
  if (!mayDecide(user, 2)) return noRight;
  save(run, body);
  // An approved run waits for approval again; a waiting one is returned for correction.
  header.trangThai = header.trangThai === APPROVED ? WAITING : RETURNED;
  return { code: 200, message: 'Đã hủy duyệt khen thưởng' };
}

export const autoRewards: Area = () => {
  // Sorting has to come before `run`, which makes the number and status from the place: the newest
  // run gets 1.
  const list = [
    ...days,
    ...periods(2, 1, 24, (month, year) => `tháng ${month}/${year}`),
    ...periods(3, 3, 8, (quarter, year) => `quý ${quarter}/${year}`),
    ...periods(4, 6, 4, (half, year) => `6 tháng ${half === 1 ? 'đầu' : 'cuối'} năm ${year}`),
    ...periods(5, 12, 2, (_, year) => `năm ${year}`),
  ]
    .sort((a, b) => b.drawnUp.localeCompare(a.drawnUp))
    .map(run);
  const runs = records(list, ({ header }) => header.id_Kttd, 'KT_404', 'Không tìm thấy đợt khen thưởng');
  const url = '/zund/api/khen-thuong-tu-dong';
  const routes: Served['routes'] = {
    [`GET ${url}/danh-sach`]: ({ query }) => ({
      result: runs
        .page(query, PAGE, ({ period }) => [
          passes(query.loai, period.loai, '0'),
          ['ngay', 'thang', 'quy', 'banNien', 'nam'].every(field => passes(query[field], period[field])),
        ])
        .map(run => ({ ...run.header, ...countsOf(run) })),
    }),
    [`GET ${url}/danh-sach/:id`]: ({ params }) => {
      const run = runs.find(params.id);
      return { result: { trangThai: run.header.trangThai, ...countsOf(run) }, ...lists(run) };
    },
    [`PUT ${url}/phe-duyet-khen-thuong`]: ({ body }, user) => approve(runs.find(body.id_Kttd), body, user),
    [`PUT ${url}/huy-duyet-khen-thuong`]: ({ body }, user) => cancel(runs.find(body.id_Kttd), body, user),
  };
  kinds.forEach(({ name, path, key, pool }, kind) => {
    // Those of the pool who aren't in this run yet; adding looks in the same list, so nobody is
    // entered twice.
    const offered = ({ entries }: Run) =>
      pool.filter(whom => entries[kind].every(held => held[key] !== whom[key]));
    routes[`GET ${url}/danh-sach-${path}`] = ({ query }) => ({
      result: offered(runs.find(query.id_Kttd)),
    });
    routes[`POST ${url}/them-${path}-khen-thuong`] = ({ body }) => {
      const run = runs.find(body.id_Kttd);
      const whom = offered(run).find(whom => whom[key] === body[key]);
      if (![DRAFT, WAITING].includes(run.header.trangThai)) throw settled;
      if (!whom) throw new Refusal(409, 'KT_TRUNG', 'Đã có trong đợt khen thưởng này');
      // Entries are never removed, so the length only grows and the id stays unique within its
      // kind: run 2 with 6 departments gives 2007 to the next.
      const id = 1000 * run.header.id_Kttd + run.entries[kind].length + 1;
      run.entries[kind].push(entry(name, id, whom, { ghiChu: body.ghiChu, soTien: Number(body.soTien) }));
    };
  });
  return { routes };
};
