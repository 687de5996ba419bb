import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';

import { Endpoints } from '../endpoints';
import type { CccdUploadRequest } from './actions';

export const check = (query: object) =>
  request<{ results: { soCCCD?: string | null } | null }>(Endpoints.HRM_CHECK_CCCD, 'get', query);

export const update = ({ files, idNhanSu, soCCCD }: CccdUploadRequest) =>
  request<{ results: string }>(
    Endpoints.HRM_UPDATE_CCCD,
    'post',
    formBody([
      ...files.map((file): FormField => ['files', file]),
      ['idNhanSu', idNhanSu],
      ['soCCCD', soCCCD],
    ]),
  );
