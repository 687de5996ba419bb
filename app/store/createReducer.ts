export interface AppAction<P = any> {
  type: string;
  payload?: P;
  [field: string]: unknown;
}

export type Handlers<S> = Record<string, (state: S, action: any) => S>;

/** A slice is a pure function; it also shows its handlers, so that the store calls only those an action is for. */
export interface Slice<S = any> {
  (state: S | undefined, action: AppAction): S;
  initial: S;
  handlers: Handlers<S>;
  /** Its name in the store, known once the store has started. */
  stateName?: string;
}

export function createReducer<S>(initial: S, handlers: Handlers<S>): Slice<S> {
  const slice = (state: S = initial, action: AppAction) => handlers[action.type]?.(state, action) ?? state;
  return Object.assign(slice, { initial, handlers });
}

export type SlicesState<M extends Record<string, Slice>> = { [K in keyof M]: M[K]['initial'] };
