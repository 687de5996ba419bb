import { Endpoints } from '@/config/endpoints';
import type { PickedFile } from '@/platform/filePicker';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { notDone, unlessRefused } from '@/services/saidDone';
import { requestsOf } from '@/store/requests';
import { maybe, resultsOf } from '@/store/told';

import { HrmSlice } from '../slice';
import { PREFIX } from '../types';

const { readsAside, sets } = requestsOf(PREFIX, HrmSlice);

export interface CccdUploadRequest {
  idNhanSu?: number;
  soCCCD: string;
  /** The front of the card, then its back. */
  files: PickedFile[];
}

/** The signed-in user's record: without one nobody knows whether a citizen-ID number is on file. */
export const checkCCCD = readsAside('HRM_CHECK_CCCD', () =>
  resultsOf(maybe({ soCCCD: '' }), request(Endpoints.HRM_CHECK_CCCD)),
);

export const updateCCCD = sets('HRM_UPDATE_CCCD', ({ files, idNhanSu, soCCCD }: CccdUploadRequest) =>
  unlessRefused(
    resultsOf(
      '',
      request(
        Endpoints.HRM_UPDATE_CCCD,
        'post',
        formBody([
          ...files.map((file): FormField => ['files', file]),
          ['idNhanSu', idNhanSu],
          ['soCCCD', soCCCD],
        ]),
      ),
    ),
    answer => answer !== 'SUCCESS' && notDone(answer),
  ),
);
