import { AppColors } from '@/theme';

import { buttonsOf } from '../../../../tests/buttonsOf';
import { comparisonOf } from './comparison';
import { planDecisions } from './decisions';
import { planColor, planState } from './stages';
import type { OpenPlan } from './types';

const plan = (flags: string, thongTinP2: object | null = null) =>
  ({
    deNghi_HuyDuyet: flags.includes('x'),
    trinhDuyet1: flags.includes('1'),
    giamDocPD: flags.includes('g'),
    pheDuyet2: flags.includes('2'),
    thongTinP2,
  }) as OpenPlan;

test.each([
  ['', AppColors.greyMVA],
  ['x', AppColors.danger],
  ['x1', AppColors.section],
  ['xg', AppColors.mangoTango],
  ['12', AppColors.success],
])('a plan with the flags "%s" is %s', (flags, color) => expect(planColor(plan(flags))).toBe(color));

test.each([
  ['', null, 'Đang lập', ''],
  ['1', null, 'Chờ duyệt 1', 'Huỷ duyệt, Phê duyệt'],
  ['1g', null, 'Chờ duyệt 2', 'Huỷ duyệt, Phê duyệt'],
  ['1g2', { daDuyet: false }, 'Chờ duyệt P2', 'Huỷ duyệt, Phê duyệt'],
  ['1g2', { daDuyet: true }, 'Đã duyệt', 'Huỷ duyệt'],
  ['1g2', null, 'Đã duyệt', 'Huỷ duyệt'],
])('a plan with the flags "%s" and P2 %j: %s, %s', (flags, p2, state, offered) => {
  const open = plan(flags, p2);
  expect(planState(open).name).toBe(state);
  expect(buttonsOf(planDecisions, open)).toBe(offered);
});

test('offers a decision if a plan’s state is unknown, as the back end rejects it if necessary', () =>
  expect(buttonsOf(planDecisions, { maHang_ID: 1 } as OpenPlan)).toBe('Huỷ duyệt, Phê duyệt'));

test('both variants are compared by their share of the selling price', () => {
  const p1 = { giaFOB: 8, giaNPL: 4.5, giaVanChuyen: 0, giaCM: 3.5, chiPhiMay: 4, loiNhuan: -0.5 };
  const [fob, materials, , , , profit] = comparisonOf(p1, undefined);
  const nothing = { price: '', ratio: '', loss: false };
  expect(fob).toEqual({ name: 'Giá FOB', p1: { price: '8.00', ratio: '100.0%', loss: false }, p2: nothing });
  expect(materials.p1.ratio).toBe('56.3%');
  expect(profit.p1).toEqual({ price: '-0.50', ratio: '-6.3%', loss: true });

  const [unpriced] = comparisonOf(p1, { ...p1, giaFOB: 0 });
  expect(unpriced.p2).toEqual({ price: '0.00', ratio: '', loss: false });
});
