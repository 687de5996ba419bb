import { actionsOf } from '@/store/actions';

import type { PreFinalReportRequest } from './record';
import type { NewRoundQuery, SampleQuery, ShipmentQuery } from './requests';
import { PREFIX, type SampleSizeReply, type StoredDefect } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PreFinalSagas);

/** Tells the user why where the round can't be changed. */
export const startEditRound = action(
  'START_EDIT_ROUND',
  (shipment: ShipmentQuery, onSuccess: () => void) => ({ shipment, onSuccess }),
);

/** What a new round begins with, once everything allows one. */
export const startNewRound = action(
  'START_NEW_ROUND',
  (
    shipment: ShipmentQuery,
    check: NewRoundQuery,
    size: SampleQuery,
    onSuccess: (start: { defects: StoredDefect[]; sample: SampleSizeReply }) => void,
  ) => ({ shipment, check, size, onSuccess }),
);

export const getReport_Excel = action('PRE_FINAL_FINAL_REPORT_EXCEL', (report: PreFinalReportRequest) => ({
  report,
}));
