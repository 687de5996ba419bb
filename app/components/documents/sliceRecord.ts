import { useLoad } from '@/components/hooks/useLoad';
import type { AppAction } from '@/store/createReducer';

/**
 * Returns the slice's record only if it is the one the screen was opened for. Until the response arrives, and
 * after a failed load, the slice still holds the previous record, and a decision would be sent for that one.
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
 * Data source for a `DocumentScreen` whose record is in a slice: `dataSource={useSliceRecord(recordWithId(…),
 * getBusinessPlanDetail(…))}`. Screens that hold their record themselves use `useFetch`.
 */
export const useSliceRecord = <T>(data: NonNullable<T> | undefined, load: AppAction) => ({
  ...useLoad(load, { isThere: data !== undefined }),
  data,
  requestKey: JSON.stringify(load),
});
