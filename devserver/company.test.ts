/*
 * Checks that the generated demo data agrees with itself: codes keep their names across areas,
 * absent people do no work, and quantities never exceed what they derive from. The first test
 * calls the list handlers directly, without a server, while the others read records from the
 * generators. One `Accounts` is shared by the areas and by the generators that take it.
 */
import { Accounts } from './accounts';
import { areas } from './areas';
import { items, people, presentOf } from './company';
import { day, written } from './demo';
import { findingsOf } from './engagement/gemba';
import type { Call } from './http';
import { Outside } from './outside';
import { roomOf } from './production/cutting/room';
import { outputOf } from './production/output';
import { trafficLights } from './production/trafficLight';
import { sewn } from './quality/catalogue';
import { hourMarks } from './quality/qaLeader/catalogue';
import { endLineOf, qaRecords } from './quality/qaLeader/findings';
import { PLAN } from './quality/reports';
import { shipmentsOf } from './quality/shipments';
import { piecesOf, stockOf } from './warehouse/productInventory/stock';

const accounts = new Accounts();
const parts = areas.map(area => area(accounts, new Outside()));

/** Responses of all list endpoints for the manager, over the last month. */
function* lists() {
  const manager = accounts.of('QEL000001')!.person;
  const [from, to] = [day(-30), day(10)];
  const common = {
    maCN: '01',
    maChiNhanh: '01',
    id_Kho: '1',
    donViID: '101',
    phongBanID: '45',
    phongban: '45',
  };
  // Endpoints differ in the date format they read, so each is asked once with ISO dates and once
  // with those of `written`.
  const dates = [
    { tuNgay: from.slice(0, 10), denNgay: to.slice(0, 10) },
    { tuNgay: written(from).slice(0, 10), denNgay: written(to).slice(0, 10) },
  ];
  // The pattern below admits only GET routes without a path parameter: `GET /zund/api/iqa/plans`
  // fits, `GET /zund/api/iqa/plans/:id` doesn't.
  for (const [name, handler] of parts.flatMap(({ routes = {} }) => Object.entries(routes)))
    for (const query of dates.map(span => ({ ...common, ...span })))
      if (/^GET [^:]+$/.test(name))
        try {
          yield handler({ params: {}, query, headers: {} } as unknown as Call, manager);
        } catch {
          // The endpoint needs other params.
        }
}

/** Returns all records in a response, at any depth. */
const recordsIn = (told: unknown): Record<string, unknown>[] =>
  typeof told === 'object' && told
    ? [
        ...(Array.isArray(told) ? [] : [told as Record<string, unknown>]),
        ...Object.values(told).flatMap(recordsIn),
      ]
    : [];

test('people, teams, items and orders are the same in all areas', () => {
  const told = [...lists()];
  // Handlers that throw are skipped silently in `lists`, so without this minimum the test could
  // pass on hardly any data.
  expect(told.length).toBeGreaterThan(300);
  const all = told.flatMap(recordsIn);
  const codes = people.map(({ maNS }) => maNS);
  const named = all.map(({ maNS }) => String(maNS)).filter(maNS => maNS.startsWith('QEL'));
  expect(named.filter(maNS => !codes.includes(maNS))).toEqual([]);
  // The code on the left determines the name on the right, not the reverse: AK-2201 has both
  // PO-7100 and PO-7200.
  for (const [code, name] of [
    ['maNS', 'hoTen'],
    ['maNS', 'tenChucVu'],
    ['maHang', 'tenKhachHang'],
    ['po_No', 'maHang'],
    ['phongBanID', 'tenPhongBan'],
  ]) {
    const named = all.filter(record => record[code] && record[name]);
    expect(named.length).toBeGreaterThan(10);
    // The map keeps the last name for each code, so if a code has two names, the records with the
    // other one are reported below.
    const names = new Map(named.map(record => [record[code], record[name]]));
    expect(named.filter(record => names.get(record[code]) !== record[name])).toEqual([]);
  }
});

test('records no work for people on days when they are absent', () => {
  const { lays } = roomOf(accounts);
  const deeds = [
    ...trafficLights(accounts).all.map(({ maNS, ngay }) => [maNS, ngay]),
    ...qaRecords(accounts).checks.all.map(({ by, ngayKiemTra }) => [by.maNS, ngayKiemTra]),
    ...lays.all.flatMap(({ nguoiCat, ngayTrai }) => nguoiCat.map(({ maNS }) => [maNS, ngayTrai])),
    ...findingsOf(accounts).all.map(({ by, thoiGian_Tao }) => [by.maNS, thoiGian_Tao]),
  ];
  // Both dates are cut to the day, which parses as UTC midnight, so the result is a whole number
  // whatever the time of the record.
  const daysAgo = (date: string) =>
    (Date.parse(day(0).slice(0, 10)) - Date.parse(date.slice(0, 10))) / 86_400_000;
  // Number 411 is absent 15 days ago, as (411 + 4 * 15) % 23 is 11. A code that isn't in `people`
  // fails too.
  const isThere = ([maNS, date]: string[]) =>
    presentOf(people, daysAgo(date)).some(person => person.maNS === maNS);
  expect(deeds.filter(deed => !isThere(deed))).toEqual([]);
});

test('the end of a line counts no more than it is to sew, and its sample is taken from that', () => {
  const counted = sewn.flatMap(({ phongBanID, item }) =>
    hourMarks.flatMap(({ id_MocGio }) => endLineOf(phongBanID, id_MocGio, item.maHang) ?? []),
  );
  expect(counted.length).toBeGreaterThan(50);
  // A triple that equals its sorted self is in ascending order: sample, counted, plan. The
  // comparator is needed because `sort` compares as text by default.
  for (const { sl_Endline, so_SanPhamMau } of counted)
    expect([so_SanPhamMau, sl_Endline, PLAN]).toEqual(
      [so_SanPhamMau, sl_Endline, PLAN].sort((a, b) => a - b),
    );
});

test('no more leaves than has passed, and no more is packed than was sewn and ordered', () => {
  const { exports } = stockOf(accounts);
  const { released } = shipmentsOf(accounts);
  const { ofKind } = outputOf(accounts);
  for (const { maHang, pos, colours, sizes } of items) {
    for (const po of pos) {
      const left = exports.all.filter(({ order }) => order.po_No === po).flatMap(({ lines }) => lines);
      expect(piecesOf(left)).toBeLessThanOrEqual(released(po));
    }
    // Checks each colour and size by itself, as a sum could hide an excess: 20 in stock, 50 sewn
    // and 40 ordered sorts to 20, 40, 50 and fails.
    for (const { ordered, sewn, inStock } of colours.flatMap(colour =>
      sizes.map(size => ofKind(maHang, colour, size)),
    ))
      expect([inStock, sewn, ordered]).toEqual([inStock, sewn, ordered].sort((a, b) => a - b));
  }
});
