import { actionsOf } from '@/store/actions';

import type { PreFinalReportRequest } from './record';
import type { NewRoundQuery, SampleQuery, ShipmentQuery } from './requests';
import { PREFIX, type SampleSizeReply, type StoredDefect } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PreFinalSagas);

/** Calls `onSuccess` if the round may be changed; otherwise tells the user why not. */
export const startEditRound = action(
  'START_EDIT_ROUND',
  (shipment: ShipmentQuery, onSuccess: () => void) => ({ shipment, onSuccess }),
);

/** Loads what a new round starts with, if one may be added; otherwise tells the user why not. */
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
