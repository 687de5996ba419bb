import { select as anySelect } from 'typed-redux-saga';

export { all, call, delay, join, put, race, spawn, take } from 'typed-redux-saga';

/** `select` that knows the app's state. */
export const select = <R>(selector: (state: App.State) => R) => anySelect(selector);
