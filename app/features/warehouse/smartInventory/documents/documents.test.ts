/*
 * Checks the helpers for suggested rolls and the total of a bill, without rendering anything. Most
 * cases pin down a boundary or a rule about identity, such as a roll that returns as a new object.
 */
import { AppColors } from '@/theme';
import dayjs from '@/utils/dates';

import type { TheKhoCuonItem } from '../types';
import { afterTap, ageColour, daysInStock, inStockNow, issuedWith } from './suggested';
import { totalIssued } from './totals';

/**
 * The cast hides that other fields are absent, so a helper that starts to read one gets undefined
 * here.
 */
const roll = (id_TheKhoCuon: number, soLuong_Ton: number) =>
  ({ id_TheKhoCuon, soLuong_Ton }) as TheKhoCuonItem;

test.each([
  [179, undefined],
  [180, AppColors.yellow2],
  [365, AppColors.yellow2],
  [366, '#ff6347'],
])('a roll %i days in stock is coloured %s', (days, colour) => {
  // The extra 23 hours prove that only whole days count: 179 days and 23 hours are still 179, so
  // the roll has no colour yet.
  const ngay_NhapKho = dayjs().subtract(days, 'day').subtract(23, 'hour').toISOString();
  expect([daysInStock({ ngay_NhapKho }), ageColour({ ngay_NhapKho })]).toEqual([days, colour]);
});

test('shows no age for a roll whose age is unknown', () => {
  expect([daysInStock({ ngay_NhapKho: undefined }), ageColour({ ngay_NhapKho: undefined })]).toEqual([
    undefined,
    undefined,
  ]);
});

test('chosen rolls count on top of what was issued, whatever list they were found in', () => {
  const chosen = [roll(1, 50), roll(2, 75.5)].reduce<TheKhoCuonItem[]>(afterTap, []);
  expect(issuedWith(chosen, 100)).toBe(225.5);
  // After a reload, the same roll is another object.
  expect(issuedWith(afterTap(chosen, roll(1, 50)), 100)).toBe(175.5);
});

test('keeps the chosen rolls that are still in stock, with their current quantity', () => {
  const chosen = [roll(1, 50), roll(2, 75.5), roll(3, 20)];
  // Roll 2 is used up and goes, roll 1 drops from 50 to 30, and roll 3, absent from the answer,
  // keeps its 20.
  expect(inStockNow(chosen, [roll(2, 0), roll(1, 30)])).toEqual([roll(1, 30), roll(3, 20)]);
});

test('a bill adds up what its rolls issue', () => {
  expect(totalIssued([{ soLuong_Xuat: 12.5 }, { soLuong_Xuat: 30 }])).toBe(42.5);
  expect(totalIssued([])).toBe(0);
});
