import { differs } from '@/components/unsaved/differs';
import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { dialogs } from '@/notices/dialogs';
import { formatDate } from '@/utils/dates';
import { asNumber } from '@/utils/numbers';

import { type FoodDraft, type MealDraft, type MenuDraft, newFood, newMenu } from './draft';

/** How to merge a list of menus, or of the dishes in a menu. */
interface Rows<R> {
  isNew: (row: R) => boolean;
  nameOf: (row: R) => string;
  blank: () => R;
  /** Merges the user's version of a row with the saved one. */
  merge: (own: R, known: readonly R[], now: R) => Promise<R>;
}

/**
 * Merges the user's list with the saved one: rows that colleagues have added stay, and rows that they have
 * deleted go. New rows whose save got no response are matched with saved ones by name.
 */
async function onStored<R extends { localID: string }>(
  own: readonly R[],
  known: readonly (readonly R[])[],
  stored: readonly R[],
  { isNew, nameOf, blank, merge }: Rows<R>,
): Promise<R[]> {
  const isStoredAs = (row: R, now: R) =>
    row.localID === now.localID || (isNew(row) && nameOf(row).trim() === nameOf(now).trim());
  const left = [...stored];
  const merged: R[] = [];
  // In sequence, as each merge may ask the user a question.
  for (const row of own) {
    const versions = known.flatMap(rows => rows.filter(({ localID }) => localID === row.localID));
    const index = left.findIndex(now => versions.some(version => isStoredAs(version, now)));
    if (index >= 0) {
      const [now] = left.splice(index, 1);
      merged.push(await merge(row, isNew(row) ? [blank(), ...versions] : versions, now));
    } else if (isNew(row)) merged.push(row);
    else if (versions.some(version => differs(row, version)))
      await dialogs.tell('', `Đồng nghiệp đã xóa “${nameOf(row)}”, nên phần bạn sửa ở đó không được lưu.`);
  }
  const isOthers = (now: R) => !known.flat().some(row => isStoredAs(row, now));
  return [...merged, ...left.filter(isOthers)];
}

const dishTexts: ConflictLabels<FoodDraft> = {
  localID: null,
  monAnID: null,
  tenMonAn: 'Món ăn',
  donGiaMonAn: ({ tenMonAn, donGiaMonAn }) => `Giá ${tenMonAn}: ${donGiaMonAn}`,
};
const dishes: Rows<FoodDraft> = {
  isNew: ({ monAnID }) => monAnID <= 0,
  nameOf: ({ tenMonAn }) => tenMonAn,
  blank: newFood,
  merge: (own, known, now) => resolveConflicts(own, known, now, dishTexts),
};

const menuTexts: ConflictLabels<MenuDraft> = {
  localID: null,
  thucDonID: null,
  tenThucDon: 'Thực đơn',
  donGia: ({ tenThucDon, donGia }) => `Giá ${tenThucDon}: ${donGia}`,
  ghiChu: ({ tenThucDon, ghiChu }) => `Ghi chú ${tenThucDon}: ${ghiChu}`,
  hinhAnhThucDon: null,
  hinhAnh: null,
  foods: null,
};
const menus: Rows<MenuDraft> = {
  isNew: ({ thucDonID }) => thucDonID <= 0,
  nameOf: ({ tenThucDon }) => tenThucDon,
  blank: newMenu,
  merge: async (own, known, now) => ({
    ...(await resolveConflicts(own, known, now, menuTexts)),
    foods: await onStored(
      own.foods,
      known.map(({ foods }) => foods),
      now.foods,
      dishes,
    ),
  }),
};

const dayTexts: ConflictLabels<MealDraft> = {
  thoiGianChot: ({ thoiGianChot }) => `Hạn đăng ký: ${formatDate(thoiGianChot, 'HH:mm DD/MM/YYYY')}`,
  ghiChu: 'Ghi chú',
  menus: null,
};

/** Converts prices for comparison: they are typed as text, but returned as numbers. */
const priced = (draft: MealDraft): MealDraft => ({
  ...draft,
  menus: draft.menus.map(menu => ({
    ...menu,
    donGia: asNumber(menu.donGia) ?? 0,
    foods: menu.foods.map(food => ({ ...food, donGiaMonAn: asNumber(food.donGiaMonAn) ?? 0 })),
  })),
});

/** Merges the user's input into the current day: changes by other cooks stay. */
export async function newestDraft(
  entered: MealDraft,
  versions: readonly MealDraft[],
  stored: MealDraft,
): Promise<MealDraft> {
  const [own, now, ...known] = [entered, stored, ...versions].map(priced);
  return {
    ...(await resolveConflicts(own, known, now, dayTexts)),
    menus: await onStored(
      own.menus,
      known.map(draft => draft.menus),
      now.menus,
      menus,
    ),
  };
}
