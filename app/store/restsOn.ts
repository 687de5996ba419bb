import { Failure } from '@/services/normalizeError';
import { inTime } from '@/services/timeouts';
import { wordsOf } from '@/utils/words';

import { cameEmpty } from './asCame';
import { withSent } from './sent';
import { isRecord } from './told';

/**
 * What a decision rests on. Two people often have the same record open: it is read again first, and where what the user has
 * decided upon has changed, nothing is sent, and he sees it before he goes on. The request's first argument is the record as
 * he has seen it; what goes out has the newest in its place.
 */
export interface RestsOn<A extends unknown[]> {
  /** Reads the record again, or the list it stands in; gives nothing where it is gone, or what came empty. */
  read: (...args: A) => Promise<A[0] | undefined>;
  /** What he has decided upon: its state, who has signed, and the amounts or results that he approves. */
  seen: (record: A[0]) => unknown;
}

/**
 * Why something goes out without another look: it concerns the user's own things; was scanned just now; or comes to the same,
 * whatever others have done.
 */
export type Unread = 'own' | 'scanned' | 'same';

/** Colleagues have changed what the user had before him: nothing is sent, and he sees it first. */
export class Outdated extends Failure {
  constructor(message = 'Phiếu vừa được cập nhật. Hãy xem lại trước khi làm tiếp.') {
    super('', message);
  }
}

/** Nobody waits longer to be told that there is no network. */
const LONGEST = 20_000;

/** A record that was read again, or a refusal where it is gone. */
export function stillThere<R>(newest: R | null | undefined): R {
  if (newest == null || (isRecord(newest) && cameEmpty(newest)))
    throw new Outdated('Phiếu này không còn nữa');
  return newest;
}

/** The arguments of a request with the newest record, unless others have changed what the decision rests on. */
export async function unlessChanged<A extends unknown[]>(
  args: A,
  restsOn: RestsOn<A> | Unread | undefined,
): Promise<A> {
  if (restsOn === undefined || typeof restsOn === 'string') return args;
  const { read, seen } = restsOn;
  const [shown, ...others] = args;
  const newest = stillThere(await inTime(read(...args), LONGEST));
  // What isn't told hasn't changed, such as a state that is known since the user's own last step.
  if (wordsOf(seen(withSent(newest, {}, shown))) !== wordsOf(seen(shown))) throw new Outdated();
  return [newest, ...others] as A;
}
