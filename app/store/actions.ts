import type { AppAction } from './createReducer';
import type { WatcherList } from './watchers';

/** Creates the actions of one type. `P` is the type of their payload, which the worker gets. */
export interface ActionCreator<A extends unknown[] = any[], P = any> {
  (...args: A): AppAction<P>;
  type: string;
}

/** Payload type of a creator's actions, for workers in another file. */
export type PayloadOf<C extends ActionCreator> = NonNullable<ReturnType<C>['payload']>;

type LoadWorkers = () => Promise<WatcherList>;

/** Functions that load the workers of an action, by action type. */
const homes = new Map<string, LoadWorkers>();

export const workersOf = (type: string) => homes.get(type);

interface Maker {
  (name: string): ActionCreator<[], undefined>;
  <A extends unknown[], P>(name: string, payloadOf: (...args: A) => P): ActionCreator<A, P>;
}

/**
 * The action creators of a feature: `const action = actionsOf(PREFIX, async () => (await import('./sagas')).XSagas)`.
 * Its workers, and the services behind them, are loaded when the first of its actions is sent.
 */
export const actionsOf = (prefix: string, loadWorkers: LoadWorkers): Maker =>
  function action(name: string, payloadOf?: (...args: unknown[]) => unknown) {
    const type = prefix + name;
    homes.set(type, loadWorkers);
    const create = payloadOf
      ? (...args: unknown[]): AppAction => ({ type, payload: payloadOf(...args) })
      : (): AppAction => ({ type });
    return Object.assign(create, { type });
  } as Maker;
