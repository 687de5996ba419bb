/*
 * Computes two reports from the current stock of one warehouse: its packages with their age, and a
 * summary of ages, used locations and expected fill level. Nothing is stored here. Every request
 * filters the shared stock again, so rolls that were issued, moved or returned in the meantime are
 * counted as they are now.
 */
import type * as app from '@/features/warehouse/smartInventory/stock/requests';
import { sectionsBy } from '@/utils/sectionsBy';

import type { Area, ReplyTo } from '../../area';
import { times } from '../../demo';
import { type Roll, stockOf, warehouses } from './stock';

const DAY = 86_400_000;
/**
 * Each number is an exclusive upper limit, and the entry before it supplies the lower limit, so
 * the entries must stay in ascending order. A roll aged exactly 90 days belongs to the second
 * group. Infinity lets the last group take all the rest.
 */
const ages: [name: string, days: number][] = [
  ['Dưới 90 ngày', 90],
  ['90 - 180 ngày', 180],
  ['180 - 365 ngày', 365],
  ['Trên 365 ngày', Infinity],
];

/**
 * Counts full days: a roll that arrived 36 hours ago is 1 day old.
 */
const ageOf = (roll: Roll) => Math.floor((Date.now() - Date.parse(roll.ngay_NhapKho!)) / DAY);
const lengthOf = (rolls: Roll[]) => rolls.reduce((sum, roll) => sum + roll.soLuong_Ton, 0);

/** This week's number, from 1. */
const week = () => {
  const now = new Date();
  // Weeks are counted in blocks of seven days from 1 January, UTC. Noon on 9 January is 8.5 days
  // in, and 8.5 / 7 rounds up to 2. At the very first millisecond of the year the result is 0,
  // which `|| 1` turns into 1.
  return Math.ceil((now.getTime() - Date.UTC(now.getUTCFullYear(), 0, 1)) / (7 * DAY)) || 1;
};

/** Report on a warehouse's stock, its age, and the expected fill level. */
export const stockReport: Area = accounts => {
  const stock = stockOf(accounts);
  // The warehouse in the query is text, so the roll's number is converted before the strict
  // comparison.
  const rollsOf = (id_Kho: string) => stock.inStock().filter(roll => String(roll.id_Kho) === id_Kho);

  return {
    routes: {
      'GET /zund/api/smart-inventory/the-kho-cuon-stock': ({
        query,
      }): ReplyTo<typeof app.getPackingListStock> => {
        // The key joins material and package number, because the same package number occurs with
        // many materials. The rolls of a section therefore agree in the fields that are read from
        // `rolls[0]`, while the age shown is that of the oldest roll.
        const packages = sectionsBy(rollsOf(query.id_Kho), ({ id_NPL, soKien }) => `${id_NPL} ${soKien}`);
        return {
          listKho: warehouses,
          result: packages.map(({ data: rolls }) => ({
            maHang: rolls[0].maHang,
            chungLoai: rolls[0].tenChungLoaiVatTu,
            tenMau: rolls[0].tenMau_VatTu,
            soKien: rolls[0].soKien,
            soCuon: rolls.length,
            soLuong: lengthOf(rolls),
            tuoiTon: Math.max(...rolls.map(ageOf)),
          })),
        };
      },
      'GET /zund/api/smart-inventory/bao-cao-tong-quan': ({
        query,
      }): ReplyTo<typeof app.getInfomationReport> => {
        const rolls = rollsOf(query.id_Kho);
        const bins = stock.locations.all.filter(bin => String(bin.id_Kho) === query.id_Kho);
        const used = new Set(rolls.map(roll => roll.id_ViTriKho));
        // Percentage of the total capacity in rolls: 1728 rolls in 144 bins of 48 give 1728 / 6912
        // = 25 %. Without bins this divides by 0, but then the forecast below is an empty list and
        // the value isn't used.
        const fill = (rolls.length / bins.reduce((sum, bin) => sum + bin.sucChua, 0)) * 100;
        return {
          listKho: warehouses,
          stockTime: rolls.length
            ? ages.map(([thoiGian, end], index) => {
                // The first group has no lower limit, so a roll whose arrival date lies slightly
                // ahead, with a negative age, is still counted.
                const start = index ? ages[index - 1][1] : -Infinity;
                const those = rolls.filter(roll => ageOf(roll) >= start && ageOf(roll) < end);
                return { thoiGian, soCuon: those.length, soLuong: lengthOf(those) };
              })
            : [],
          listViTriSuDung: sectionsBy(bins, bin => bin.day).map(({ title: day, data: those }) => ({
            day,
            tongViTri: those.length,
            daSuDung: those.filter(bin => used.has(bin.id_ViTriKho)).length,
          })),
          duBaoKho: bins.length
            ? times(8, number => ({
                tuan: `Tuần ${((week() + number - 2) % 52) + 1}`,
                sucChua: `${Math.round(fill * 0.3 + ((number * 37) % 70))}%`,
              }))
            : [],
        };
      },
    },
  };
};
