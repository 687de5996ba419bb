import { maybe } from '@/services/response/responseAs';

/** Fields that surveys and grading plans have in common. */
export const plan = {
  /** The units that take part, as one text. */
  txtBoPhanTiepNhan: '',
  /** The personnel code of who made it. */
  create_user: '',
  countQuestion: maybe(0),
  /** How many people have answered it. */
  countAnswerUser: maybe(0),
};
export type Plan = typeof plan;
/** A plan and which list it is in: that of the running plans or the other one. */
export type Listed<T> = T & { isRunning: boolean };

export interface PlanQuery {
  wordSearch: string;
  isRunning: boolean;
}
