import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      QALeaderReport: ToCome;
      QALeaderRepairReport: ToCome;
      QALeaderRepairReport_v2: ToCome;
      QALeaderRepairReport_v2_IEL: ToCome;
      QALeaderRP_QA_IEL: ToCome;
    }
  }
}

/** How many checks there were, and where errors pile up. */
export const reports: Feature = { key: 'qa_leader/reports' };
