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

/** `getTruck(id, truck => …)`: what the request takes, then whom the reply goes to. */
export interface Asking<A extends unknown[], R> {
  (...args: [...A, onSuccess?: (reply: R) => void, onError?: OnError]): AppAction<Asked<A, R>>;
  type: string;
  /** No value, only for types: what the back end answers. */
  readonly answers?: R;
}

interface Options<A extends unknown[]> {
  /** Where records are asked for side by side: what tells them apart. Only requests for the same one affect each other. */
  keyOf?: (...args: A) => unknown;
  /** Where what adds a record also changes a stored one: whether it is new. */
  isNew?: (...args: A) => boolean;
  /** For what would undo what others have done since the user has seen the record: the first argument. */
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
 * The plain requests of a feature, each declared once with its types: the reply goes to who asks, busy sign and failure
 * to the slice, or over the whole screen where there is none.
 *
 *   const { reads, deletes } = requestsOf(PREFIX, TruckSlice);
 *   export const getTruck = reads('GET_TRUCK', (id: number) => request<Truck>(fillUrl(Endpoints.TRUCK, { id })));
 *   export const deleteTruck = deletes('DELETE_TRUCK', …);
 *
 * What stores something says whether it sets, adds, sends, deletes, or takes a record a step on: see `WriteKind`. What a step
 * rests on is read again first, as colleagues decide on the same records:
 *
 *   export const approve = steps('APPROVE', (pass: Pass) => request(onePass(pass), 'put', pass), {
 *     restsOn: { read: pass => askPass(pass).then(({ data }) => data), seen: ({ trangThai }) => trangThai },
 *   });
 *
 * What does more than hand the reply over is a worker in `sagas.ts`.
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
      // A read can be given up only where it is handed over as it is.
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
    /** Where it is to be drawn a sign says that it loads, or offers another try: nothing else is covered. */
    readsInPlace: declares('asked', quietWorker),
    /** What the screen can do without: nothing is covered, and only a refusal is told. */
    readsInBackground: declares('asked', goesOn),
    updates: declares('updates', covers),
    creates: declares('creates', covers),
    /** Messages, photos and files: there twice they do no harm. */
    sends: declares('sends', covers),
    /** What a step rests on can't be left out: see `StaleCheck`. */
    transitions: declares('transitions', covers) as DeclaresSteps,
    deletes: declares('deletes', covers),
    /** The user goes on meanwhile, as while a photo goes up. */
    updatesInBackground: declares('updates', goesOn),
    sendsInBackground: declares('sends', goesOn),
    deletesInBackground: declares('deletes', goesOn),
  };
}
