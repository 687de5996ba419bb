import { maybe } from '@/services/response/responseAs';

import { chosenRow } from '../plans/requests';
import { type Listed, plan } from '../plans/types';

export const PREFIX = 'app/features/emp_grading/';

/** Who presents something, with the marks of one member of the panel. */
export const gradingLine = {
  idEmpGrading_NhanSu: 0,
  idEmpGrading: 0,
  maNS: '',
  hoTen: '',
  /** What is presented: a project, an initiative or an improvement. */
  noiDungCaiTien: '',
  /** From 0 to 10; missing until it is given. */
  point: maybe(0),
  replyContent: '',
  /** Told with the first line: the plan takes marks now. */
  acceptResponse: maybe(false),
};
export type EmpGradingNhanSuItem = typeof gradingLine;

/** Whom a plan can name as a presenter. */
export const staff = {
  maNSID: 0,
  maNS: '',
  hoDem: '',
  ten: '',
  chucDanh: '',
  avatarUrl: '',
  tenPhongBan: '',
};
export type Staff = typeof staff;

/** It has no title: its units name it. */
export const gradingPlan = {
  ...plan,
  idEmpGrading: 0,
  /** The day of the presentations, where it is set. */
  ended_at: '',
};
export type EmpGradingPlanItem = typeof gradingPlan;

export const gradingPage = {
  results: { listSurvey: [gradingPlan], listYourResponse: [{ idEmpGrading: 0 }] },
};
export const overviewReply = { results: { donViTiepNhan: [chosenRow] } };

/** It comes from three places: what couldn't be read is missing. */
export interface PlanDetail {
  donViTiepNhan?: (typeof chosenRow)[];
  lines?: EmpGradingNhanSuItem[];
  /** Missing for an old one too. */
  listed?: Listed<EmpGradingPlanItem>;
}
