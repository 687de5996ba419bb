/*
 * Checks the rules for reward runs without a screen or a back end: the tab that opens, the periods
 * that are over, what a run's state allows, how ticks add up and what a correction changes.
 * Several tests share one `run`, so the functions they call must return new objects and leave it
 * as it is.
 */
import dayjs from '@/utils/dates';

import { buttonsOf } from '../../../../tests/buttonsOf';
import { rewardDecisions } from './decisions';
import { getRewardDetailTab } from './getRewardDetailTab';
import { rewardKinds } from './kinds';
import { lastPeriod, LIST_TYPE_PARAM } from './periods';
import { allows, corrected, openRun, totalTicked, withAllTicks, withTick } from './runs';
import type { OpenRun, RewardEntry } from './types';

// Ties are settled by order: 5 persons and 5 departments open the departments. The last row fails
// if counts are compared as texts, where "10" comes before "9".
test.each([
  [[5, 5, 2], 'PHONG_BAN'],
  [[5, 3, 5], 'DON_VI'],
  [[7, 3, 5], 'CA_NHAN'],
  [[0, 0, 0], 'PHONG_BAN'],
  [[undefined, null, 2], 'DON_VI'],
  [['10', '9', '9'], 'CA_NHAN'],
])('of %j persons, departments and units rewarded the tab %s opens', (counts, tab) => {
  expect(getRewardDetailTab(...(counts as [number]))).toBe(`KTTD_DETAIL_${tab}`);
});

// A period counts once its last day has passed. On 2026-05-31 May still runs, so the last month is
// April, the last quarter the first of 2026 and the last half the second of 2025.
test.each([
  ['2026-01-01', { ngay: '2025-12-31' }, [12, 2025], [4, 2025], [2, 2025], 2025],
  ['2026-05-31', { ngay: '2026-05-30' }, [4, 2026], [1, 2026], [2, 2025], 2025],
  ['2026-12-31', { ngay: '2026-12-30' }, [11, 2026], [3, 2026], [1, 2026], 2025],
])('on %s the last periods are those that are over', (today, day, month, quarter, half, nam) => {
  // The expected list follows the order of `LIST_TYPE_PARAM`, so moving a kind there breaks this
  // test.
  const periods = LIST_TYPE_PARAM.map(kind => lastPeriod(kind, dayjs(today)));
  expect(periods).toEqual([
    { loai: 0 },
    { loai: 1, ...day },
    { loai: 2, thang: month[0], nam: month[1] },
    { loai: 3, quy: quarter[0], nam: quarter[1] },
    { loai: 4, banNien: half[0], nam: half[1] },
    { loai: 5, nam },
  ]);
});

/**
 * Amounts come as a number, a text and null, and the third person has no `duyet` at all, which
 * counts as not ticked.
 */
const run = {
  id_Kttd: 7,
  trangThai: 2,
  phienBan: 'x',
  listCaNhan: [
    { id_KTTD_CaNhan: 1, soTien: 500_000, duyet: true, ghiChu: null, heSo: 1.5 },
    { id_KTTD_CaNhan: 2, soTien: '250000', duyet: true },
    { id_KTTD_CaNhan: 3, soTien: 90_000 },
  ],
  listPhongBan: [{ id_KTTD_PhongBan: 1, soTien: 3 }],
  listDonVi: [{ id_KTTD_DonVi: 1, soTien: null }],
} as unknown as OpenRun;

// Only state 2 lets entries be ticked and the run be approved. State 3 still takes corrections,
// and state 4 offers nothing but the cancelling.
test.each([
  [0, '', ''],
  [1, 'add', ''],
  [2, 'add, tick, correct', 'Hủy duyệt, Phê duyệt'],
  [3, 'correct', ''],
  [4, '', 'Hủy duyệt'],
  [5, '', ''],
])('a run in state %i allows "%s" and offers "%s"', (trangThai, steps, offered) => {
  const inState = { ...run, trangThai };
  const allowed = (['add', 'tick', 'correct'] as const).filter(step => allows(inState, step));
  expect([allowed.join(', '), buttonsOf(rewardDecisions(run), inState)]).toEqual([steps, offered]);
});

test('adds up the ticked entries', () => {
  const [persons] = rewardKinds;
  const ticksOf = (entries: RewardEntry[]) => entries.map(({ duyet }) => !!duyet);
  const changed = withTick(run.listCaNhan, persons, run.listCaNhan[0]);
  // 500_000 and the text "250000" make 750_000. As this is read after `withTick`, it also shows
  // that the original list kept its ticks.
  expect(totalTicked(run.listCaNhan)).toBe(750_000);
  expect(ticksOf(changed)).toEqual([false, true, false]);
  // With one of three ticked, `withAllTicks` clears them; with none ticked it sets all three,
  // which gives 500_000 + 250_000 + 90_000 = 840_000.
  const none = withAllTicks(changed);
  expect(ticksOf(none)).toEqual([false, false, false]);
  expect(totalTicked(none)).toBe(0);
  expect(totalTicked(withAllTicks(none))).toBe(840_000);
});

test('a correction changes one entry of its own kind and leaves all else as it came', () => {
  // The first entries of all three lists have the number 1, so a correction that went by the
  // number alone would change a department and a unit as well.
  const [first, ...others] = run.listCaNhan;
  const form = { ghiChu: 'Đủ điều kiện', soTien: '1250000' };
  expect(corrected(run, first, form)).toEqual({
    ...run,
    listCaNhan: [{ ...first, ghiChu: 'Đủ điều kiện', soTien: '1250000' }, ...others],
  });
});

test('only the run asked for is open', () => {
  // The id asked for can be a text: "7" finds the run whose number is 7. For 8 the answer is
  // undefined and not the run that happens to be held.
  const held = { khenThuongDetail: run };
  expect(openRun(held, { id_Kttd: '7' })).toBe(run);
  expect(openRun(held, { id_Kttd: 8 })).toBeUndefined();
});
