export interface AppAction<P = any> {
  type: string;
  payload?: P;
  /** For the first page of a paged list, when the user returns to the list: the rows of the later pages stay. */
  keepsRest?: boolean;
  /** For reads: no loading overlay covers the screen meanwhile, as it already shows earlier data. */
  inBackground?: boolean;
  [field: string]: unknown;
}

export type Handlers<S> = Record<string, (state: S, action: any) => S>;

/** A slice is a pure function; it also shows its handlers, so that the store calls only those an action is for. */
export interface Slice<S = any> {
  (state: S | undefined, action: AppAction): S;
  initial: S;
  /** Makes the initial state anew, as it may depend on the date. */
  begin: () => S;
  handlers: Handlers<S>;
}

/** A slice with its name in the store. */
export interface NamedSlice<K extends string = string, S = any> extends Slice<S> {
  stateName: K;
  /** Unsaved input in the slice: the user finds it again at the next start if the phone has closed the app. */
  entered?: (state: S) => Partial<S>;
}

/** The value, or what makes it when it is first needed: dates and the like are no work for the start of the app. */
export type Later<S> = S | (() => S);

export function createReducer<S extends object>(first: Later<S>, handlers: Handlers<S>): Slice<S> {
  let initial: S | undefined;
  const begin = () => (initial = typeof first === 'function' ? first() : first);
  const get = () => initial ?? begin();
  const slice = (state: S = get(), action: AppAction) => handlers[action.type]?.(state, action) ?? state;
  return Object.defineProperty(Object.assign(slice, { handlers, begin }), 'initial', { get }) as Slice<S>;
}

/** Gives a slice its name in the store; a `featureSlice` has one. */
export const named = <K extends string, S>(
  stateName: K,
  slice: Slice<S>,
  entered?: NamedSlice<K, S>['entered'],
): NamedSlice<K, S> => Object.assign(slice, { stateName, entered });

/** The part of the store's state that these slices make up. */
export type SlicesState<L extends NamedSlice[]> = { [X in L[number] as X['stateName']]: X['initial'] };
