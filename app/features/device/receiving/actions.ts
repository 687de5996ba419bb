import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ReceivingSagas);

export interface ReceivingQuery {
  maCN: string;
  search: string;
  /** Both "DD/MM/YYYY". */
  tuNgay: string;
  denNgay: string;
}

/** The records, and the branches there are. */
export const getListBienBanTiepNhan = action(
  'GET_LIST_BIEN_BAN_TIEP_NHAN',
  (query: ReceivingQuery, loadMore: boolean) => ({ query, loadMore }),
);
