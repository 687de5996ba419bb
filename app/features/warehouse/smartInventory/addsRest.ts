import type { Correction } from '@/services/request';

/**
 * For rolls that were put on a document without an answer, with others chosen since: only those still have to go. Where
 * one was taken out or its quantity corrected, the user is asked.
 */
export const addsRest =
  <Field extends string>(field: Field) =>
  (
    _: unknown,
    corrected: Record<Field, readonly unknown[]>,
    first: Record<Field, readonly unknown[]>,
  ): Correction | undefined => {
    const [now, stored] = [corrected, first].map(sent => sent[field].map(roll => JSON.stringify(roll)));
    const rest = corrected[field].filter((_roll, place) => !stored.includes(now[place]));
    const isWhole = rest.length > 0 && stored.every(roll => now.includes(roll));
    return isWhole ? { data: { ...corrected, [field]: rest } } : undefined;
  };
