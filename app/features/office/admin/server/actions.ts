import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { AdminConfigServerSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).AdminServerSagas);

export const { showAdminServerError } = AdminConfigServerSlice.actions;

export const getAdminServerData = action(
  'ADMIN_SERVER_LOAD_DATA',
  (onSuccess?: (configs: T.ServerConfigItem[]) => void) => ({ onSuccess }),
);

export const updateAdminServerConfig = action(
  'ADMIN_SERVER_UPDATE_DATA',
  (code: string, value: T.ConfigValue, onSuccess?: () => void) => ({ code, value, onSuccess }),
);

export const syncMongoDB = action(
  'ADMIN_SYNC_MONGODB',
  (onSuccess?: (ok: boolean, message: string) => void) => ({
    onSuccess,
    onError: (_code: unknown, message: string) => onSuccess?.(false, message),
  }),
);
