import type { SetCriterion } from './types';

type Out = readonly number[];
type Some = readonly Pick<SetCriterion, 'tieuChiID'>[];

/** Whether none of these criteria is deselected (`out`). */
export const isAllIn = (out: Out, some: Some) => !some.some(({ tieuChiID }) => out.includes(tieuChiID));

/** Deselects these criteria if all of them are selected; otherwise selects all of them. */
export function turned(out: Out, some: Some): Out {
  const ids = some.map(({ tieuChiID }) => tieuChiID);
  const others = out.filter(id => !ids.includes(id));
  return isAllIn(out, some) ? [...others, ...ids] : others;
}
