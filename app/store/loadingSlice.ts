import { type AppAction, createReducer, type Slice } from './createReducer';
import type { SliceSignals } from './featureSlice';
import { keepShape } from './keepShape';

export interface LoadingStatus {
  loading: boolean;
  showError: boolean;
  errorCode: number | string;
  errorMessage: string;
}

type Creators<N extends string, S> = Record<`${N}ReceivedDataSuccess`, (fields?: Partial<S>) => AppAction> &
  Record<`${N}ReceivedDataError`, (code: number | string, message: string) => AppAction>;

export interface LoadingSlice<N extends string = string, S = any> extends Slice<S & LoadingStatus> {
  actions: Creators<N, S>;
  signals: SliceSignals;
}

/**
 * The slice form of the older features, among them most approvals: one action ends a request and brings its
 * data, and a dismiss action can be shared by several slices.
 */
export function loadingSlice<N extends string, S extends object>(
  name: N,
  stem: string,
  data: S,
  dismissType = `${stem}_DISMISS`,
): LoadingSlice<N, S> {
  const success = (fields?: Partial<S>): AppAction => ({ type: `${stem}_SUCCESS`, payload: fields });
  const signals: SliceSignals = {
    start: () => ({ type: `${stem}_START` }),
    stop: () => success(),
    fail: (errorCode, errorMessage) => ({ type: `${stem}_ERROR`, payload: { errorCode, errorMessage } }),
    dismiss: () => ({ type: dismissType }),
  };
  const initial = { loading: false, showError: false, errorCode: 0, errorMessage: '', ...data };
  const slice = createReducer<S & LoadingStatus>(initial, {
    [`${stem}_START`]: state => ({ ...state, loading: true }),
    [`${stem}_SUCCESS`]: (state, { payload }) =>
      payload || state.loading ? { ...state, ...keepShape(initial, payload ?? {}), loading: false } : state,
    [`${stem}_ERROR`]: (state, { payload }) => ({ ...state, ...payload, showError: true, loading: false }),
    [dismissType]: state => (state.showError ? { ...state, showError: false } : state),
  });
  const actions = {
    [`${name}ReceivedDataSuccess`]: success,
    [`${name}ReceivedDataError`]: signals.fail,
  } as Creators<N, S>;
  return Object.assign(slice, { actions, signals });
}
