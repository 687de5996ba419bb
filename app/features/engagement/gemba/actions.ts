import { actionsOf } from '@/store/actions';

import { PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).GembaSagas);

export const getDonViBoPhan = action('GEMBA_GET_DONVI_BOPHAN');
