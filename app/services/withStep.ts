import { withChanges } from '@/utils/merge';

import { Failure } from './normalizeError';

interface Step<R> {
  shown: R;
  changed: Partial<Record<keyof R, unknown>>;
  /** The fields that tell which state the record is in. */
  state: (keyof R)[];
}

/** A step belongs to what the user has seen: what others have done since has to be seen first. */
export function refuseUnseen(isNew: boolean) {
  if (isNew) throw new Failure('', 'Phiếu vừa được cập nhật. Hãy xem lại trước khi làm tiếp.');
}

/**
 * A record that goes back whole: as it is by now, but for what the user has changed of what was `shown`. What only the
 * step has, such as who signs, goes along, be it empty.
 */
export function stepOn<R extends object>(newest: R, { shown, changed, state }: Step<R>): R {
  refuseUnseen(state.some(field => newest[field] !== shown[field]));
  return { ...changed, ...withChanges(changed as R, shown, newest) };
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
