import type { AppAction } from './createReducer';
import type { FeatureSlice } from './featureSlice';
import { type SkipReason, type StaleCheck, unlessChanged } from './staleCheck';
import { type Mode, registerWorker } from './watchers';
import {
  backgroundWorker,
  globalWorker,
  type OnError,
  passResponse,
  quietWorker,
  sliceWorker,
} from './workers';

interface Asked<A extends unknown[], R = any> {
  args: A;
  onSuccess?: (reply: R) => void;
  onError?: OnError;
}

/** Creates the action for a request from its arguments and the callbacks: `getTruck(id, truck => …)`. */
export interface Asking<A extends unknown[], R> {
  (...args: [...A, onSuccess?: (reply: R) => void, onError?: OnError]): AppAction<Asked<A, R>>;
  type: string;
  /** Type of the response; it never has a value. */
  readonly answers?: R;
}

interface Options<A extends unknown[]> {
  /**
   * Identifies the record, if several are requested side by side: only requests with the same key affect each
   * other.
   */
  keyOf?: (...args: A) => unknown;
  /** For `creates` requests that can also change a saved record: whether the record is new. */
  isNew?: (...args: A) => boolean;
  /**
   * For requests that could undo what colleagues have done since the user saw the record, which is the first
   * argument.
   */
  staleCheck?: StaleCheck<A> | SkipReason;
}

type WorkerOf = typeof globalWorker;

type DeclaresSteps = <A extends unknown[], R>(
  name: string,
  ask: Ask<A, R>,
  options: Options<A> & Required<Pick<Options<A>, 'staleCheck'>>,
) => Asking<A, R>;

type Ask<A extends unknown[], R> = ((...args: A) => Promise<{ data: R }>) & AllRequired<A>;

/** Callbacks are found by the number of parameters before them, and JavaScript doesn't count those with a default value. */
type AllRequired<A extends unknown[]> = A extends Required<A> ? unknown : 'No parameter may be optional';

/**
 * Declares the plain requests of a feature, each once and with its types. The response goes to the caller's
 * callback. Loading indicator and errors appear on the slice's screen, or over the whole app if there is no
 * slice.
 *
 *   const { reads, deletes } = requestsOf(PREFIX, TruckSlice);
 *   export const getTruck = reads('GET_TRUCK', (id: number) => request<Truck>(fillUrl(Endpoints.TRUCK, { id })));
 *   export const deleteTruck = deletes('DELETE_TRUCK', …);
 *
 * Choose the function by what the request does to saved data: see `WriteKind`. Colleagues decide on the same
 * records, so `transitions` reloads the record first, and sends nothing if what `compareBy` returns has
 * changed:
 *
 *   export const approve = transitions('APPROVE', (pass: Pass) => request(onePass(pass), 'put', pass), {
 *     staleCheck: { read: pass => askPass(pass).then(({ data }) => data), compareBy: ({ trangThai }) => trangThai },
 *   });
 *
 * If an action does more than pass on the response, write a worker in `sagas.ts` instead.
 */
export function requestsOf(prefix: string, slice?: Pick<FeatureSlice, 'signals'>) {
  const covers: WorkerOf = steps => (slice ? sliceWorker(slice, steps) : globalWorker(steps));
  const goesOn: WorkerOf = steps => backgroundWorker(slice, steps);
  const declares =
    (mode: Mode, workerOf: WorkerOf) =>
    <A extends unknown[], R>(
      name: string,
      ask: Ask<A, R>,
      { keyOf, isNew, staleCheck }: Options<A> = {},
    ): Asking<A, R> => {
      const type = prefix + name;
      const send = async (args: A) => ask(...(await unlessChanged(args, staleCheck)));
      // Without a stale check `ask` is called directly: only the unchanged promise of `request` lets the worker
      // cancel a read.
      const steps = passResponse<Asked<A>>(({ args }) => (staleCheck ? send(args) : ask(...args)));
      registerWorker({
        type,
        mode,
        worker: workerOf(steps),
        keyOf: keyOf && (({ args }: Asked<A>) => keyOf(...args)),
        isNew: isNew && (({ args }: Asked<A>) => isNew(...args)),
      });
      const create = (...given: unknown[]): AppAction<Asked<A>> => {
        const [onSuccess, onError] = given.slice(ask.length) as [Asked<A>['onSuccess'], OnError?];
        return { type, payload: { args: given.slice(0, ask.length) as A, onSuccess, onError } };
      };
      return Object.assign(create, { type }) as Asking<A, R>;
    };
  return {
    reads: declares('asked', covers),
    /**
     * For data with its own loading indicator and retry button: the screen isn't covered, and no error dialog
     * appears.
     */
    readsInPlace: declares('asked', quietWorker),
    /** For data that the screen can do without: it isn't covered, and a lost connection isn't reported. */
    readsInBackground: declares('asked', goesOn),
    updates: declares('updates', covers),
    creates: declares('creates', covers),
    /** For messages, photos and files: a duplicate does no harm. */
    sends: declares('sends', covers),
    /** Here the option `staleCheck` is required: see `StaleCheck`. */
    transitions: declares('transitions', covers) as DeclaresSteps,
    deletes: declares('deletes', covers),
    /** With `…InBackground` the user can go on meanwhile, for example while a photo is uploaded. */
    updatesInBackground: declares('updates', goesOn),
    sendsInBackground: declares('sends', goesOn),
    deletesInBackground: declares('deletes', goesOn),
  };
}
