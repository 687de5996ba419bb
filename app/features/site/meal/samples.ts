/*
 * Builds route params around the current day, so the screens open on today rather than a fixed
 * date that would pass.
 */
import dayjs from '@/utils/dates';

import type { MealEmployeeItem } from './types';

const date = dayjs().format('YYYY-MM-DD');
const menu = {
  thucDonID: 1,
  tenThucDon: 'Cơm gà',
  ghiChu: '',
  donGia: 20_000,
  hinhAnhThucDon: '',
  foods: [],
};
/**
 * Menu 1 and a registration time make this employee count as eating the sample menu.
 */
const employee: MealEmployeeItem = {
  maNS_ID: 411,
  maNS: 'QEL000411',
  hoTen: 'Nguyễn Thị Kim Ngân',
  phongBanID: 1,
  tenPhongBan: 'Ban giám đốc',
  thoiGian_DangKy: date,
  thucDonID: 1,
};

/** Route params for the tests in `tests/phone`. */
export const samples: Partial<App.Routes> = {
  MealOrderEmployees: { menus: [menu], employees: [employee] },
  MealOrderOthers: { donViID: 101, ngay: dayjs().format('DD/MM/YYYY') },
  MealCreate: { date, donViID: 101 },
  MealStats: { date, donViID: 101 },
};
