import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).LabTestSagas);

/** Brings a file of the laboratory to the phone, to be looked at or sent on. */
export const getFiles_Report = action(
  'LAB_TEST_GET_FILES_REPORT',
  (address: string, name: string, status: 'view' | 'share') => ({ address, name, status }),
);
