import { maybe } from '@/store/sound';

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

/** A plan, as the list and its overview tell of it. It has no title: its units name it. */
export const gradingPlan = {
  idEmpGrading: 0,
  txtBoPhanTiepNhan: '',
  /** The day of the presentations, where it is set. */
  ended_at: '',
  /** How many present something. */
  countQuestion: maybe(0),
  /** How many of the panel have given their marks. */
  countAnswerUser: maybe(0),
  create_user: '',
};
export type EmpGradingPlanItem = typeof gradingPlan;
