import type { AxiosAdapter } from 'axios';
import { Platform } from 'react-native';

import { AuthSlice } from '@/features/account/auth/slice';
import { request } from '@/services/request';
import { startStore } from '@/store/AppStore';

test('marks GET requests that change something, so that Android sends them once', async () => {
  startStore([AuthSlice]);
  const marked: boolean[] = [];
  const adapter: AxiosAdapter = async config => {
    marked.push(config.headers.has('Sent-Once'));
    return { status: 200, data: '', headers: {}, config, statusText: '' };
  };
  for (const changes of [false, true]) await request('clock', 'get', null, { adapter, changes });
  expect(marked).toEqual([false, Platform.OS === 'android']);
});
