import { createReducer, named, type SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';

const initial = {};

/** The smallest slice there is, for trying the store out. */
const slices = [named('testReducer', createReducer(initial, { TEST_DUMMY: () => initial }))];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

export const test: Feature = { key: 'main/test', slices };
