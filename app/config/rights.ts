import type settings from '@installation';

/** Rights that have the same name in every company's back end. */
export const fixedRights = [
  'adminLockProfit',
  'empGradingAdd',
  'empGradingAdd_All',
  'empGradingAdd_Meal',
  'empGradingAdmin',
  'gembaWalkAdmin',
  'mealAdmin',
  'meetingManager',
  'meetingManagerBranch',
  'nstlDeNghiPheDuyetLuong',
  'nstlPheDuyetLuong1Update',
  'nstlPheDuyetLuong1View',
  'nstlPheDuyetLuong2Update',
  'nstlPheDuyetLuong2View',
  'reportCBC',
  'reportCashFollowView',
  'reportDeviceFixedTime',
  'reportDeviceLocation',
  'reportKinhDoanh',
  'reportLaborManager',
  'reportLaborProductivity',
  'reportSanXuat',
  'tong_hop_y_kien_nguoi_lao_dong',
  'updateCustomerCategory',
  'updateCustomerComeIn',
  'updateListContributor',
  'viewListContributor',
  'xem_tong_hop_y_kien_nguoi_lao_dong',
] as const;

/**
 * To add a right, add it to `RIGHTS` in `settings/demo.json`: there each company says what its back end calls
 * it.
 */
export type Right = (typeof fixedRights)[number] | keyof typeof settings.RIGHTS;
