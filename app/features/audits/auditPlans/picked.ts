import type { SetCriterion } from './types';

type Out = readonly number[];
type Some = readonly Pick<SetCriterion, 'tieuChiID'>[];

/** A set is taken whole but for what the user leaves out. */
export const isAllIn = (out: Out, some: Some) => !some.some(({ tieuChiID }) => out.includes(tieuChiID));

/** Leaves them out where all are in, and takes them all in where any is out; others stay as they are. */
export function turned(out: Out, some: Some): Out {
  const ids = some.map(({ tieuChiID }) => tieuChiID);
  const others = out.filter(id => !ids.includes(id));
  return isAllIn(out, some) ? [...others, ...ids] : others;
}
