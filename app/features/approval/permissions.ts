import { hasRight } from '@/utils/PermissionHelpers';

export const canShowApprovalSalary = hasRight(
  'nstlPheDuyetLuong2Update',
  'nstlPheDuyetLuong2View',
  'nstlPheDuyetLuong1Update',
  'nstlPheDuyetLuong1View',
  'nstlDeNghiPheDuyetLuong',
);
export const canUpdateApproval2Salary = hasRight('nstlPheDuyetLuong2Update');
export const canShowApprovalRewardDSSX = hasRight('rewardDSSXView');
export const canApprovalRewardDSSX = hasRight('rewardDSSXUpdate');
export const canViewOvertime = hasRight('overtimeView');
export const canUpdateOvertime = hasRight('overtimeUpdate');
