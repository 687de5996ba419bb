import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      QALeaderRepairList: ToCome;
      QALeaderRepairList_InEndLine: ToCome;
    }
  }
}

/** What has to be mended after a check, and how it was. */
export const fixes: Feature = { key: 'qa_leader/fixes' };
