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
  /** Whether the plan accepts marks now; only the first line has this. */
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
  /** Day of the presentations; empty if it isn't set. */
  ended_at: '',
};
export type EmpGradingPlanItem = typeof gradingPlan;

export const gradingPage = {
  results: { listSurvey: [gradingPlan], listYourResponse: [{ idEmpGrading: 0 }] },
};
export const overviewReply = { results: { donViTiepNhan: [chosenRow] } };

/** Combines three responses: parts that couldn't be loaded are missing. */
export interface PlanDetail {
  donViTiepNhan?: (typeof chosenRow)[];
  lines?: EmpGradingNhanSuItem[];
  /** Also missing for an old plan, as `findPlan` only searches the newest pages. */
  listed?: Listed<EmpGradingPlanItem>;
}
