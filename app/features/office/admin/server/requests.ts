import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { AdminConfigServerSlice } from './slice';
import { type ConfigValue, serverConfig } from './types';

const { reads, updates } = requestsOf(PREFIX, AdminConfigServerSlice);

export const getAdminServerData = reads('ADMIN_SERVER_LOAD_DATA', () =>
  responseAs([serverConfig], request(Endpoints.ADMIN_SERVER_CONFIGS)),
);

export const updateAdminServerConfig = updates(
  'ADMIN_SERVER_UPDATE_DATA',
  (code: string, value: ConfigValue) =>
    request<unknown>(
      Endpoints.ADMIN_SERVER_CONFIG_UPDATE,
      'put',
      formBody([
        ['code', code],
        ['value', String(value)],
      ]),
    ),
  { keyOf: code => code },
);

export const syncMongoDB = requestsOf(PREFIX).updates('ADMIN_SYNC_MONGODB', () =>
  responseAs({ message: '' }, request(Endpoints.ADMIN_SERVER_SYNC_MONGODB, 'post')),
);
