import { base64Of } from '@/platform/files';
import dayjs, { type Day } from '@/utils/dates';
import { randomID } from '@/utils/ids';
import { asNumber, type Numeric } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';

import type { MealDayDetail, MonAnItem, ThucDonItem } from './types';

/** A dish being edited; `monAnID` is 0 until it is saved. */
export interface FoodDraft extends Pick<MonAnItem, 'monAnID' | 'tenMonAn'> {
  localID: string;
  donGiaMonAn: Numeric;
}

export interface MenuDraft extends Omit<ThucDonItem, 'donGia' | 'foods'> {
  localID: string;
  donGia: Numeric;
  /** A new picture. Without it the stored one stays. */
  hinhAnh?: Photo;
  foods: FoodDraft[];
}

export interface MealDraft {
  thoiGianChot: Day;
  ghiChu: string;
  menus: MenuDraft[];
}

/** The hour at which kitchens begin to cook. */
const CLOSES_AT = 9;

export const newFood = (): FoodDraft => ({ localID: randomID(), monAnID: 0, tenMonAn: '', donGiaMonAn: '' });

export const newMenu = (): MenuDraft => ({
  localID: randomID(),
  thucDonID: 0,
  tenThucDon: '',
  ghiChu: '',
  donGia: '',
  hinhAnhThucDon: '',
  foods: [newFood()],
});

const closingOf = (day: MealDayDetail | undefined, date: string) => {
  const stored = dayjs(day?.meal.thoiGianChot ?? null);
  return stored.isValid() ? stored : dayjs(date).hour(CLOSES_AT);
};

/** Saved rows use their ID, so `localID` stays the same after a reload. */
const localIdOf = (id: number) => (id > 0 ? String(id) : randomID());

/** Initial values of the form: the saved day, or an empty one. */
export const draftOf = (day: MealDayDetail | undefined, date: string): MealDraft => ({
  thoiGianChot: closingOf(day, date),
  ghiChu: day?.meal.ghiChu ?? '',
  menus: (day?.menus ?? []).map(menu => ({
    ...menu,
    localID: localIdOf(menu.thucDonID),
    foods: menu.foods.map(food => ({ ...food, localID: localIdOf(food.monAnID) })),
  })),
});

const named = ({ tenMonAn, monAnID }: FoodDraft) => monAnID > 0 || tenMonAn.trim() !== '';

/** A new menu in which nothing has been entered. */
export const isBlank = (menu: MenuDraft) =>
  menu.thucDonID <= 0 &&
  ![menu.tenThucDon.trim(), menu.ghiChu.trim(), menu.donGia, menu.hinhAnh].some(Boolean) &&
  !menu.foods.some(named);

export const NO_NAME = 'Nhập tên cho thực đơn và các món ăn';

/** The menu can't be saved, as it or one of its dishes has no name. */
export const lacksName = ({ tenThucDon, foods }: MenuDraft) =>
  !tenThucDon.trim() || foods.some(food => named(food) && !food.tenMonAn.trim());

/**
 * Request body for a day. The picture is null if the saved one stays, and new dishes without a name are left
 * out.
 */
export const mealToSend = async (
  donViID: number,
  ngay: string,
  { thoiGianChot, ghiChu, menus }: MealDraft,
) => ({
  donViID_Bep: donViID,
  ngay,
  thoiGianChot: thoiGianChot.toISOString(),
  ghiChu,
  thucDon: await Promise.all(
    menus.map(async ({ thucDonID, tenThucDon, ghiChu: note, donGia, hinhAnh, foods }) => ({
      thucDonID,
      tenThucDon,
      ghiChu: note,
      donGia: asNumber(donGia) ?? 0,
      hinhAnh: hinhAnh ? await base64Of(hinhAnh.uri) : null,
      ...(hinhAnh && { tenFile: hinhAnh.name }),
      foods: foods.filter(named).map(({ monAnID, tenMonAn, donGiaMonAn }) => ({
        monAnID,
        tenMonAn,
        donGia: asNumber(donGiaMonAn) ?? 0,
      })),
    })),
  ),
});
