import { Failure } from '@/services/normalizeError';
import { keepLocalUpdates } from '@/services/response/localUpdates';
import { cameEmpty } from '@/services/response/rawValues';
import { isRecord } from '@/services/response/responseAs';
import { withTimeout } from '@/services/timeouts';
import { toComparable } from '@/utils/toComparable';

/**
 * What a decision rests on. Two people often have the same record open: it is read again first, and where what the user has
 * decided upon has changed, nothing is sent, and he sees it before he goes on. The request's first argument is the record as
 * he has seen it; what goes out has the newest in its place.
 */
export interface StaleCheck<A extends unknown[]> {
  /** Reads the record again, or the list it stands in; gives nothing where it is gone, or what came empty. */
  read: (...args: A) => Promise<A[0] | undefined>;
  /** What he has decided upon: its state, who has signed, and the amounts or results that he approves. */
  compareBy: (record: A[0]) => unknown;
}

/**
 * Why something goes out without another look: it concerns the user's own things; was scanned just now; or comes to the same,
 * whatever others have done.
 */
export type SkipReason = 'own' | 'scanned' | 'same';

/** Colleagues have changed what the user had before him: nothing is sent, and he sees it first. */
export class StaleRecordError extends Failure {
  constructor(message = 'Người khác vừa cập nhật mục này. Vui lòng xem lại trước khi làm tiếp.') {
    super('', message);
  }
}

/** Nobody waits longer to be told that there is no network. */
const LONGEST = 20_000;

/** A record that was read again, or a refusal where it is gone. */
export function stillThere<R>(newest: R | null | undefined): R {
  if (newest == null || (isRecord(newest) && cameEmpty(newest)))
    throw new StaleRecordError('Mục này không còn trên hệ thống');
  return newest;
}

/** The arguments of a request with the newest record, unless others have changed what the decision rests on. */
export async function unlessChanged<A extends unknown[]>(
  args: A,
  staleCheck: StaleCheck<A> | SkipReason | undefined,
): Promise<A> {
  if (staleCheck === undefined || typeof staleCheck === 'string') return args;
  const { read, compareBy } = staleCheck;
  const [shown, ...others] = args;
  const newest = stillThere(await withTimeout(read(...args), LONGEST));
  // What isn't told hasn't changed, such as a state that is known since the user's own last step.
  if (toComparable(compareBy(keepLocalUpdates(newest, {}, shown))) !== toComparable(compareBy(shown)))
    throw new StaleRecordError();
  return [newest, ...others] as A;
}
