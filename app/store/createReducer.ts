import { changedFields, pick } from '@/utils/merge';
import { rollForward } from '@/utils/rollForward';

export interface AppAction<P = any> {
  type: string;
  payload?: P;
  /** For the first page of a paged list, when the user returns to the list: the rows of the later pages stay. */
  keepsRest?: boolean;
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
  /** Unsaved input in the slice: the user finds it again at the next start if the phone has closed the app. */
  entered?: (state: S) => Partial<S>;
}

/** The value, or what makes it when it is first needed: dates and the like are no work for the start of the app. */
export type Later<S> = S | (() => S);

/** The app has stayed open over midnight. */
export const NEW_DAY = 'NEW_DAY';

export function createReducer<S extends object>(first: Later<S>, own: Handlers<S>): Slice<S> {
  let initial: S | undefined;
  const make = () => (typeof first === 'function' ? first() : first);
  const begin = () => (initial ??= make());
  /**
   * On a new day, moves initial values that depend on the date, such as a period, forward. What the user chose
   * stays.
   */
  const goOn = (state: S): S => {
    const [before, next] = [begin(), make()];
    const fields = changedFields(next, before);
    if (!fields.length) return state;
    // Values that don't depend on the date stay the same objects.
    initial = { ...before, ...pick(next, fields) };
    // The fields of a filter are moved forward one by one, as the user may have chosen some of them.
    const filters = fields.filter(field => next[field]?.constructor === Object);
    const goOnFrom = <F extends object>(held: F, first: F, later: F) =>
      rollForward(held, later, changedFields(held, first));
    const changes = filters.map(field => [field, goOnFrom<any>(state[field], before[field], next[field])]);
    return {
      ...goOnFrom(state, before, { ...state, ...pick(next, fields) }),
      ...Object.fromEntries(changes),
    };
  };
  const handlers = typeof first === 'function' ? { ...own, [NEW_DAY]: goOn } : own;
  const slice = (state: S = begin(), action: AppAction) => handlers[action.type]?.(state, action) ?? state;
  return Object.defineProperty(Object.assign(slice, { handlers }), 'initial', { get: begin }) as Slice<S>;
}

/** Gives a slice its name in the store; a `featureSlice` has one. */
export const named = <K extends string, S>(
  stateName: K,
  slice: Slice<S>,
  entered?: NamedSlice<K, S>['entered'],
): NamedSlice<K, S> => Object.assign(slice, { stateName, entered });

/** The part of the store's state that these slices make up. */
export type SlicesState<L extends NamedSlice[]> = { [X in L[number] as X['stateName']]: X['initial'] };
