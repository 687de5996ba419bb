import { Failure } from '@/services/normalizeError';
import { withChanges } from '@/utils/withChanges';

/**
 * With a step the whole record goes back: as it is by now, but for what the user has changed of what was `shown`. A
 * step belongs to the state it was pressed in, which `state` tells; another one has to be seen first.
 */
export async function withStep<R extends object>(
  newest: Promise<{ data: { result: R } }>,
  { shown, changed, state }: { shown: R; changed: R; state: (keyof R)[] },
): Promise<R> {
  const { result } = (await newest).data;
  if (state.some(field => result[field] !== shown[field]))
    throw new Failure('', 'Phiếu vừa được cập nhật. Hãy xem lại trước khi làm tiếp.');
  return withChanges(result, shown, changed);
}
