import { toggled } from '@/utils/common';

import type { CauseSolution } from '../qaLeader/types';

/** The chosen causes, and which of their solutions are to be carried out. */
export interface Causes {
  causes: number[];
  solutions: CauseSolution[];
}

export const noCauses: Causes = { causes: [], solutions: [] };

/** A cause is chosen with all its solutions; those that don't fit are then taken out. */
export function withCause(all: readonly CauseSolution[], { causes }: Causes, cause: number): Causes {
  const chosen = toggled(causes, cause);
  return { causes: chosen, solutions: all.filter(({ id_NguyenNhan }) => chosen.includes(id_NguyenNhan)) };
}

/** Compares IDs, as a restored draft contains copies of the solutions. */
export const hasSolution = ({ solutions }: Causes, { id_GiaiPhap }: CauseSolution) =>
  solutions.some(held => held.id_GiaiPhap === id_GiaiPhap);

export const withSolution = (chosen: Causes, solution: CauseSolution): Causes => ({
  causes: chosen.causes,
  solutions: hasSolution(chosen, solution)
    ? chosen.solutions.filter(({ id_GiaiPhap }) => id_GiaiPhap !== solution.id_GiaiPhap)
    : [...chosen.solutions, solution],
});
