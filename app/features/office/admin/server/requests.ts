import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { AdminConfigServerSlice } from './slice';
import { type ConfigValue, serverConfig } from './types';

const { reads, sets } = requestsOf(PREFIX, AdminConfigServerSlice);

export const getAdminServerData = reads('ADMIN_SERVER_LOAD_DATA', () =>
  told([serverConfig], request(Endpoints.ADMIN_SERVER_CONFIGS)),
);

export const updateAdminServerConfig = sets(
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
  { per: code => code },
);

export const syncMongoDB = requestsOf(PREFIX).sets('ADMIN_SYNC_MONGODB', () =>
  told({ message: '' }, request(Endpoints.ADMIN_SERVER_SYNC_MONGODB, 'post')),
);
