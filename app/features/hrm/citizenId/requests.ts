import { Endpoints } from '@/config/endpoints';
import type { PickedFile } from '@/platform/filePicker';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { maybe, resultsAs } from '@/services/response/responseAs';
import { notDone, throwIfRefused } from '@/services/throwIfRefused';
import { requestsOf } from '@/store/requests';

import { HrmSlice } from '../slice';
import { PREFIX } from '../types';

const { readsInBackground, updates } = requestsOf(PREFIX, HrmSlice);

export interface CccdUploadRequest {
  idNhanSu?: number;
  soCCCD: string;
  /** The front of the card, then its back. */
  files: PickedFile[];
}

/** The signed-in user's record: without one nobody knows whether a citizen-ID number is on file. */
export const checkCCCD = readsInBackground('HRM_CHECK_CCCD', () =>
  resultsAs(maybe({ soCCCD: '' }), request(Endpoints.HRM_CHECK_CCCD)),
);

export const updateCCCD = updates('HRM_UPDATE_CCCD', ({ files, idNhanSu, soCCCD }: CccdUploadRequest) =>
  throwIfRefused(
    resultsAs(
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
