import { maybe } from '@/store/told';

/** What surveys and grading plans alike tell of themselves. */
export const plan = {
  /** The units that take part, as one text. */
  txtBoPhanTiepNhan: '',
  /** The personnel code of who made it. */
  create_user: '',
  countQuestion: maybe(0),
  /** How many people have answered it. */
  countAnswerUser: maybe(0),
  /** Missing where the back end doesn't tell. */
  isRunning: maybe(false),
};
export type Plan = typeof plan;

export interface PlanQuery {
  wordSearch: string;
  isRunning: boolean;
}
