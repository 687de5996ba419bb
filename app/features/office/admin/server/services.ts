import { main } from '@/config/endpoints';
import { request } from '@/services/request';

import type { ConfigValue, ServerConfigItem } from './types';

export const Endpoints = {
  ADMIN_SERVER_CONFIGS: main('admin/server/configs'),
  ADMIN_SERVER_CONFIG_UPDATE: main('admin/server/config'),
  ADMIN_SERVER_SYNC_MONGODB: main('admin/server/sync'),
};

export const getConfigs = () => request<ServerConfigItem[]>(Endpoints.ADMIN_SERVER_CONFIGS);

export function updateConfig(code: string, value: ConfigValue) {
  const body = new FormData();
  body.append('code', code);
  body.append('value', String(value));
  return request(Endpoints.ADMIN_SERVER_CONFIG_UPDATE, 'put', body, true, {
    'Content-Type': 'multipart/form-data',
  });
}

export const syncMongoDB = () => request<{ message: string }>(Endpoints.ADMIN_SERVER_SYNC_MONGODB, 'post');
