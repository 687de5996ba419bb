/*
 * Lists reported problems with a filter by area. The chosen area is local state that starts at
 * anyArea; its id goes to ProblemList, while the problems and the areas on offer come from the
 * admin slice.
 */
import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';

import { anyArea, AreaField } from '../AreaField';
import { ProblemList } from '../ProblemList';
import { adminGetPatrolProblem } from '../requests';
import { AdminPatrolSlice } from '../slice';

/** What the guards of all areas have reported. */
export default function Problem() {
  const { listProblem, listKhuVuc } = useAppSelector(state => state.AdminPatrolReducer);
  const [area, setArea] = useState(anyArea);
  return (
    <ProblemList
      slice={AdminPatrolSlice}
      held={listProblem}
      ask={adminGetPatrolProblem}
      id_KhuVuc={area.id}
      filters={<AreaField items={listKhuVuc} value={area} onChange={setArea} />}
    />
  );
}
