import { createReducer, type SlicesState } from '@/store/createReducer';
import type { WatcherList } from '@/store/watchers';

import type { Feature } from '../manifest';

const initial = {};

/** The smallest slice there is, for trying the store out. */
const slices = { testReducer: createReducer(initial, { TEST_DUMMY: () => initial }) };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

const TestSagas: WatcherList = [];

export const test: Feature = { key: 'test', slices, watchers: TestSagas };
