import { type AppAction, createReducer, type Handlers, type Later, type Slice } from './createReducer';

export interface SliceStatus {
  requesting: boolean;
  errorCode: number | string;
  errorMessage: string;
}

type Creators<N extends string, S> = Record<
  `requesting${N}Start` | `requesting${N}Stop` | `dismiss${N}Message`,
  () => AppAction<undefined>
> &
  Record<`update${N}State`, (fields: Partial<S & SliceStatus>) => AppAction> &
  Record<`show${N}Error`, (code: number | string, message: string) => AppAction>;

/** What the worker wrappers and `FeatureScreen` need of a slice, whatever its creators are called. */
export interface SliceSignals {
  start: () => AppAction;
  stop: () => AppAction;
  fail: (code: number | string, message: string) => AppAction;
  dismiss: () => AppAction;
}

export interface FeatureSlice<N extends string = string, S = any> extends Slice<S & SliceStatus> {
  actions: Creators<N, S>;
  signals: SliceSignals;
  /** Puts these values in place of those it holds; the same as the creator called after it. */
  update: (fields: Partial<S & SliceStatus>) => AppAction;
}

const idle: SliceStatus = { requesting: false, errorCode: 0, errorMessage: '' };

interface Options<S> {
  /** The payload field that carries an update's record, where that is not the payload itself. */
  under?: string;
  /** What the slice does on actions beyond its usual four. */
  handlers?: Handlers<S & SliceStatus>;
}

/**
 * The usual slice: busy flag, last error and the feature's data, with the five creators named after it. `prefix` and
 * `stem` begin the types of its actions. They have no other use, and only have to differ from those of other slices:
 * a new feature takes its folder's name for both.
 */
export function featureSlice<N extends string, S extends object>(
  name: N,
  prefix: string,
  stem: string,
  data: Later<S>,
  { under, handlers }: Options<S> = {},
): FeatureSlice<N, S> {
  const type = (ending: string) => `${prefix}${stem}_${ending}`;
  const update = (fields: object): AppAction => ({
    type: type('STATE_UPDATE'),
    payload: under ? { [under]: fields } : { ...fields },
  });
  const signals: SliceSignals = {
    start: () => ({ type: type('REQUESTING_START') }),
    stop: () => ({ type: type('REQUESTING_STOP') }),
    fail: (errorCode, errorMessage) => update({ requesting: false, errorCode, errorMessage }),
    dismiss: () => ({ type: type('DISMISS_MESSAGE') }),
  };
  const initial = (): S & SliceStatus => ({ ...idle, ...(typeof data === 'function' ? data() : data) });
  const slice = createReducer<S & SliceStatus>(initial, {
    [type('REQUESTING_START')]: state => ({ ...state, requesting: true, errorCode: 0, errorMessage: '' }),
    [type('REQUESTING_STOP')]: state => (state.requesting ? { ...state, requesting: false } : state),
    [type('STATE_UPDATE')]: (state, { payload }) => ({
      ...state,
      ...(under ? payload[under] : payload),
    }),
    [type('DISMISS_MESSAGE')]: state => ({ ...state, errorCode: 0, errorMessage: '' }),
    ...handlers,
  });
  const actions = {
    [`requesting${name}Start`]: signals.start,
    [`requesting${name}Stop`]: signals.stop,
    [`update${name}State`]: update,
    [`show${name}Error`]: signals.fail,
    [`dismiss${name}Message`]: signals.dismiss,
  } as Creators<N, S>;
  return Object.assign(slice, { actions, signals, update });
}
