import type { SagaGenerator } from 'typed-redux-saga';
import { put } from 'typed-redux-saga';

import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { normalizeError } from '@/services/normalizeError';

import type { AppAction } from './createReducer';
import type { FeatureSlice, SliceSignals } from './featureSlice';

type OnError = (code: number | string, message: string) => void;
/** A worker names the creator whose actions it serves, `sliceWorker<typeof actions.getList>`, or their payload. */
type PayloadOf<A> = A extends (...args: never[]) => { payload?: infer P } ? P : A;
type Steps<A> = (payload: PayloadOf<A>) => SagaGenerator<unknown, any>;

/** Calls back to a screen. One that throws there has not made the request fail: a retry would book twice. */
export function answer<A extends unknown[]>(callback: ((...args: A) => void) | null | undefined, ...args: A) {
  try {
    callback?.(...args);
  } catch (error) {
    console.error(error);
  }
}

const busyCounts = new WeakMap<SliceSignals, number>();

/** The slices whose errors the screen in front shows, one entry for each that does. */
const shown = new Set<{ signals: SliceSignals }>();

/** Tells that a slice's errors are being shown; gives what to call when they no longer are. */
export function showsErrorsOf(signals: SliceSignals): () => void {
  const entry = { signals };
  shown.add(entry);
  return () => void shown.delete(entry);
}

/** Busy flag and error go to the slice. Busy is counted: the first of two loads to end doesn't uncover the screen. */
export function sliceWorker<A = undefined>({ signals }: Pick<FeatureSlice, 'signals'>, steps: Steps<A>) {
  return function* (action: AppAction<PayloadOf<A>>, sends = false) {
    busyCounts.set(signals, (busyCounts.get(signals) ?? 0) + 1);
    try {
      yield* put(signals.start());
      yield* steps(action.payload as PayloadOf<A>);
    } catch (failure) {
      const { code, message } = normalizeError(failure);
      yield* put(signals.fail(code, message));
      // Who has left the screen would take for stored what was not.
      if (sends && ![...shown].some(entry => entry.signals === signals))
        void dialogs.tell(code, message, 'error');
      answer((action.payload as { onError?: OnError } | undefined)?.onError, code, message);
    } finally {
      const left = busyCounts.get(signals)! - 1;
      busyCounts.set(signals, left);
      if (!left) yield* put(signals.stop());
    }
  };
}

let globalBusy = 0;

/** Busy and failure go to the global loading sign and alert, for actions without a slice of their own. */
export function globalWorker<A = undefined>(steps: Steps<A>) {
  return function* (action: AppAction<PayloadOf<A>>) {
    if (!globalBusy++) AppGlobals.setLoading(true);
    let failure: unknown;
    try {
      yield* steps(action.payload as PayloadOf<A>);
    } catch (caught) {
      failure = caught;
    } finally {
      if (!--globalBusy) AppGlobals.setLoading(false);
    }
    if (failure === undefined) return;
    const { code, message } = normalizeError(failure);
    const onError = (action.payload as { onError?: OnError } | undefined)?.onError;
    if (onError) answer(onError, code, message);
    else AppGlobals.showAlert('error', code, message);
  };
}

/** For read marks and background loads: nobody waits for them, so nobody hears of a failure. */
export function quietWorker<A = undefined>(steps: Steps<A>) {
  return function* (action: AppAction<PayloadOf<A>>) {
    try {
      yield* steps(action.payload as PayloadOf<A>);
    } catch (failure) {
      const { code, message } = normalizeError(failure);
      answer((action.payload as { onError?: OnError } | undefined)?.onError, code, message);
    }
  };
}
