import { useLoad } from '@/components/hooks/useLoad';
import type { AppAction } from '@/store/createReducer';

/**
 * The record a screen was opened for, and no other: a slice still holds the one opened before until the reply
 * arrives, and after a failed load as well. What acts on "the open record" would hit that one.
 */
export function recordWithId<T extends object>(
  held: Partial<T> | null | undefined,
  askedId: unknown,
  idOf: (record: Partial<T>) => unknown,
): T | undefined {
  const id = held && idOf(held);
  return id != null && String(id) === String(askedId) ? (held as T) : undefined;
}

/**
 * The same for `DocumentScreen`, with what asks for it: `of={useHeldRecord(useRecord(…), getPlan(id))}`. Others belong to
 * the screen itself, by `useFetch`.
 */
export const useSliceRecord = <T>(data: NonNullable<T> | undefined, load: AppAction) => ({
  ...useLoad(load),
  data,
  requestKey: JSON.stringify(load),
});
