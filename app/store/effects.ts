import { call as plainCall, getContext, select as anySelect } from 'typed-redux-saga';

import { type Deed, inDeed } from '@/services/deed';

export { all, delay, put, race, setContext, take } from 'typed-redux-saga';

/** `select` that knows the app's state. */
export const select = <R>(selector: (state: App.State) => R) => anySelect(selector);

/** `call` that lets `request` know for what deed it sends. */
export const call = function* (steps: (...args: unknown[]) => unknown, ...args: unknown[]) {
  const deed = yield* getContext<Deed | undefined>('deed');
  return yield* plainCall(() => inDeed(deed, () => steps(...args)));
} as typeof plainCall;
