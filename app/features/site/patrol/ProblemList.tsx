/*
 * Lists the problems of one area, with a search field and a switch between open and closed ones.
 * The area, the chosen status, the submitted search text and today's date form one query, which
 * goes to the paged list. The caller supplies the slice, the held pages and the request, so the
 * same list can serve different slices.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { useToday } from '@/components/hooks/useToday';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { renderCards } from '@/components/lists/renderCards';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';

import { PatrolProblemCard } from './PatrolProblemCard';
import { CLOSED, OPEN, type PatrolProblemItem, type ProblemQuery } from './types';

const statuses = [
  { id: OPEN, name: 'Vấn đề' },
  { id: CLOSED, name: 'Đã đóng' },
];

/**
 * Defined outside the component, so the list gets the same functions on each render.
 */
const idOf = ({ id }: PatrolProblemItem) => id;
const renderProblem = ({ item }: { item: PatrolProblemItem }) => <PatrolProblemCard problem={item} />;

/**
 * The props named here are spread last onto the paged list; those set in this component can't be
 * passed in.
 */
interface Props extends Pick<
  ComponentProps<typeof PagedListScreen<PatrolProblemItem, ProblemQuery>>,
  'slice' | 'held' | 'ask' | 'children'
> {
  id_KhuVuc: number;
  /** Further filters, above the list's own. */
  filters?: ReactNode;
}

/** The problems of an area, open or closed. */
export function ProblemList({ id_KhuVuc, filters, ...list }: Props) {
  const title = Strings.screens.smartGuard.patrolProblem;
  const [trangThai, setStatus] = useState(OPEN);
  const { search, props } = useSearch('submit');
  // The day is part of the query, so a new day from the hook means a new query.
  const today = useToday();
  return (
    <PagedListScreen
      title={title}
      search={{ ...props, placeHolder: title }}
      query={{ id_KhuVuc, trangThai, search, thoiGian: today.format('YYYY-MM-DD') }}
      idOf={idOf}
      renderItem={renderProblem}
      renderList={renderCards}
      filters={
        <>
          {filters}
          <SegmentedHeader listItem={statuses} value={trangThai} onSelectedItem={setStatus} />
        </>
      }
      {...list}
    />
  );
}
