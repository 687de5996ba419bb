export interface Scale {
  min: number;
  max: number;
  /** The round numbers written beside it. */
  marks: number[];
}

/** The round step, 1, 2 or 5 times a power of ten, that divides a length into at most so many `parts`. */
function roundStep(length: number, parts: number): number {
  const power = 10 ** Math.floor(Math.log10(length / parts));
  const factor = length / parts / power;
  return power * (factor > 5 ? 10 : factor > 2 ? 5 : factor > 1 ? 2 : 1);
}

/** Covers the values with at most so many marks, up to the given `end` if there is one, which can cut some off. */
export function scaleOf(values: readonly number[], steps: number, end?: number): Scale {
  const min = values.length ? Math.min(...values) : 0;
  const fixed = end !== undefined && end > min;
  const max = fixed ? end : Math.max(min, ...values);
  // Values that are all the same still need a length.
  if (!steps) return { min, max: max > min ? max : min + 1, marks: [] };
  const step = roundStep(max - min || Math.abs(max) || 1, steps);
  const first = Math.floor(min / step);
  const last = Math.max(fixed ? Math.floor(max / step) : Math.ceil(max / step), first + 1);
  // As 3 * 0.1 is 0.30000000000000004.
  const marks = Array.from({ length: last - first + 1 }, (_, place) =>
    Number(((first + place) * step).toPrecision(12)),
  );
  return { min: marks[0], max: fixed ? max : marks[marks.length - 1], marks };
}
