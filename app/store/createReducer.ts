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
}

/** A slice with its name in the store. */
export interface NamedSlice<K extends string = string, S = any> extends Slice<S> {
  stateName: K;
}

/** The value, or what makes it when it is first needed: dates and the like are no work for the start of the app. */
export type Later<S> = S | (() => S);

export function createReducer<S extends object>(first: Later<S>, handlers: Handlers<S>): Slice<S> {
  let initial: S | undefined;
  const begin = () => (initial ??= typeof first === 'function' ? first() : first);
  const slice = (state: S = begin(), action: AppAction) => handlers[action.type]?.(state, action) ?? state;
  return Object.defineProperty(Object.assign(slice, { handlers }), 'initial', { get: begin }) as Slice<S>;
}

/** Gives a slice its name in the store; a `featureSlice` has one. */
export const named = <K extends string, S>(stateName: K, slice: Slice<S>): NamedSlice<K, S> =>
  Object.assign(slice, { stateName });

/** What the store holds of these slices. */
export type SlicesState<L extends NamedSlice[]> = { [X in L[number] as X['stateName']]: X['initial'] };
