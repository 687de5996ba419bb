import type { PickedFile } from '@/platform/filePicker';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { withData } from '../withData';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).CitizenIdSagas);

export interface CccdUploadRequest {
  idNhanSu?: number;
  soCCCD: string;
  /** The front of the card, then its back. */
  files: PickedFile[];
}

/** Whether the signed-in user has a citizen-ID number on file. */
export const checkCCCD = action('HRM_CHECK_CCCD', withData<object, { soCCCD?: string | null }>);
/** The reply is "SUCCESS" where it was stored. */
export const updateCCCD = action('HRM_UPDATE_CCCD', withData<CccdUploadRequest, string>);
