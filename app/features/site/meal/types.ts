import { maybe } from '@/services/response/responseAs';

/** A kitchen and one of the units it cooks for: the list has a row for each unit. */
export const kitchen = { donViID: 0, tenDonVi: '', maDonVi_May: '' };
export type BepAnItem = typeof kitchen;

export const food = { monAnID: 0, tenMonAn: '', donGiaMonAn: 0 };
export type MonAnItem = typeof food;

export const menu = {
  thucDonID: 0,
  tenThucDon: '',
  ghiChu: '',
  donGia: 0,
  hinhAnhThucDon: '',
  foods: [food],
};
export type ThucDonItem = typeof menu;

/**
 * Number of people who want a menu: in the unit, repeated in the row of each of its departments, and in the
 * department.
 */
export const count = {
  thucDonID: 0,
  maDonVi: '',
  tenDonVi: '',
  phongBanID: 0,
  tenPhongBan: '',
  soLuong_DV: 0,
  soLuong_PB: 0,
};
export type MealReportRow = typeof count;

/** A day that has a meal. */
export type WithMeal<Day extends { meal?: object }> = Day & { meal: NonNullable<Day['meal']> };

/** What a kitchen cooks on a day, with the dishes of all menus. */
export const meal = {
  donViID: 0,
  ngay: '',
  thoiGianChot: '',
  ghiChu: '',
  menus: [{ ...food, thucDonID: 0 }],
};

const ownMeal = { ...meal, dangKy: false, thucDonID: maybe(0) };
/** A day with the user's own choice. */
export const mealDay = { meal: maybe(ownMeal), menus: [menu] };
export type MealDayDetail = WithMeal<typeof mealDay>;

/** A day with the number of people who want each menu. */
export const countedDay = { meal: maybe(meal), menus: [menu], report: [count] };

export const employee = {
  maNS_ID: 0,
  maNS: '',
  hoTen: '',
  phongBanID: maybe(0),
  tenPhongBan: '',
  /** Time of the choice; missing until the person has chosen. */
  thoiGian_DangKy: maybe(''),
  /** Missing or 0 for no meal. */
  thucDonID: maybe(0),
};
export type MealEmployeeItem = typeof employee;

/** What somebody has chosen for a day, "DD/MM/YYYY". */
export const registration = {
  ngay: '',
  dangKy: false,
  thucDonID: maybe(0),
  tenThucDon: maybe(''),
  donGiaThucDon: maybe(0),
};
export type DangKyAnItem = typeof registration;

/** A menu, or no meal. */
export type Choice = Pick<DangKyAnItem, 'dangKy' | 'thucDonID'>;

export interface ChoiceOfOther {
  maNS_ID: number;
  /** 0 for no meal. */
  thucDonID: number;
}
