import { withChanges } from '@/utils/merge';

import { Failure } from './normalizeError';

interface Step<R> {
  shown: R;
  changed: R;
  /** The fields that tell which state the record is in. */
  state: (keyof R)[];
}

/**
 * A record that goes back whole: as it is by now, but for what the user has changed of what was `shown`. A step belongs
 * to the state it was pressed in; another one has to be seen first.
 */
export function stepOn<R extends object>(newest: R, { shown, changed, state }: Step<R>): R {
  if (state.some(field => newest[field] !== shown[field]))
    throw new Failure('', 'Phiếu vừa được cập nhật. Hãy xem lại trước khi làm tiếp.');
  return withChanges(changed, shown, newest);
}

/** The same of a record that is asked for. */
export async function withStep<R extends object>(
  newest: Promise<{ data: { result: R | undefined } }>,
  step: Step<R>,
) {
  const { result } = (await newest).data;
  if (!result) throw new Failure('', 'Phiếu này không còn nữa');
  return stepOn(result, step);
}
