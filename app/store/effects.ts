import { type SagaGenerator, select as anySelect } from 'typed-redux-saga';

export { all, call, delay, getContext, join, put, race, spawn, take } from 'typed-redux-saga';

/** `select` that knows the app's state. */
export const select = <R>(selector: (state: App.State) => R) => anySelect(selector);

/** Runs a step that the worker can do without: returns undefined if it fails. */
export function* optional<R>(asked: SagaGenerator<R, any>): SagaGenerator<R | undefined, any> {
  try {
    return yield* asked;
  } catch {
    return undefined;
  }
}
