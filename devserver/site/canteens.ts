import type { MonAnItem, ThucDonItem } from '@/features/site/meal/types';

import { shared } from '../area';
import { colleagues, headOffice, people, presentOf, units } from '../company';
import { day, pick, times, written } from '../demo';

/** A person's choice for a meal; `thucDonID` is null if they don't eat. */
interface Choice {
  maNS_ID: number;
  thucDonID: number | null;
  time: string;
  /** Rating that the person gave the meal afterwards, from 1 to 5. */
  diem?: number;
}

export interface Meal {
  donViID: number;
  /** DD/MM/YYYY. */
  ngay: string;
  thoiGianChot: string;
  ghiChu: string;
  menus: ThucDonItem[];
  choices: Choice[];
}

/** Kitchens, with one entry for each unit they cook for. The first one also cooks for the head office. */
export const cooks = [
  ...units.map(({ donViID, maDonVi, tenTat }) => ({ donViID, maDonVi, tenTat })),
  { ...units[0], maDonVi: headOffice.maDonVi },
].map(({ donViID, maDonVi, tenTat }) => ({
  donViID,
  tenDonVi: `Bếp ăn ${tenTat}`,
  maDonVi_May: maDonVi,
}));

const offers = [
  ['Cơm gà rim gừng', 'Ga-rim', ['Gà rim gừng', 'Rau muống xào tỏi', 'Canh bí đỏ']],
  ['Cơm cá basa chiên', 'Ca-basa', ['Cá basa chiên', 'Bắp cải luộc', 'Canh chua cá lóc']],
  ['Cơm thịt kho trứng', 'Thit-kho', ['Thịt heo kho trứng', 'Dưa cải', 'Canh rau ngót']],
] as const;
const vegetarian = ['Cơm chay', 'Com-chay', ['Đậu hũ sốt cà', 'Nấm kho tiêu', 'Canh rong biển']] as const;

/** Names of all dishes. */
export const dishes = [...offers, vegetarian].flatMap(([, , names]) => names);

const CLOSES_AT = 9;
const PAST = 60;
/** Number of days that are planned ahead. */
const AHEAD = 2;

/** Typical ratings of each kitchen. */
const tastes = [
  [5, 4, 5, 4, 3],
  [4, 3, 4, 5, 3],
  [4, 3, 3, 4, 2],
];

/** Past and planned meals of the canteens, with people's choices and ratings. */
export const canteens = shared(() => {
  let lastID = 0;
  const newId = () => ++lastID;
  const menuOf = ([tenThucDon, picture, dishes]:
    (typeof offers)[number] | typeof vegetarian): ThucDonItem => {
    const thucDonID = newId();
    const foods = dishes.map((tenMonAn): MonAnItem => ({
      monAnID: newId(),
      tenMonAn,
      donGiaMonAn: 0,
    }));
    const hinhAnhThucDon = `ma_hang/${picture}.png`;
    return { thucDonID, tenThucDon, ghiChu: '', donGia: 20_000, hinhAnhThucDon, foods };
  };
  const planned = (kitchen: number, offset: number): Meal => {
    const { donViID, maDonVi } = units[kitchen];
    const at = PAST + offset + kitchen;
    const menus = [menuOf(pick(offers, at)), menuOf(vegetarian)];
    const choices = presentOf(offset < 0 ? people : colleagues, -offset)
      .filter(person => person.maDonVi === maDonVi && (person.maNS_ID + at) % 7 > 0)
      .map(({ maNS_ID }): Choice => {
        const number = maNS_ID + at;
        const thucDonID = number % 11 ? menus[Number(number % 5 === 0)].thucDonID : null;
        const diem = offset <= 0 && thucDonID ? pick(tastes[kitchen], number) : undefined;
        return { maNS_ID, thucDonID, time: day(Math.min(offset, 0) - 1, 8 + (number % 9)), diem };
      });
    return {
      donViID,
      ngay: written(day(offset)).slice(0, 10),
      thoiGianChot: day(offset, CLOSES_AT),
      ghiChu: offset % 7 ? '' : 'Có sữa chua tráng miệng',
      menus,
      // People choose on the day before, so the meals after tomorrow have no choices yet.
      choices: offset > 1 ? [] : choices,
    };
  };
  const meals = units.flatMap((_, kitchen) =>
    times(PAST + 1 + AHEAD, number => planned(kitchen, number - 1 - PAST)),
  );
  return { meals, newId };
});
