import { maybe } from '@/services/response/responseAs';

/** What surveys and grading plans alike tell of themselves. */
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
/** With the list it stands on. */
export type Listed<T> = T & { isRunning: boolean };

export interface PlanQuery {
  wordSearch: string;
  isRunning: boolean;
}
