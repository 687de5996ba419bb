/*
 * Lists people by unit with a mark for whether they have entered findings and the quantity of
 * these. The fetched rows are first narrowed by the search text, then by the chosen segment, and
 * finally grouped for `PeopleTable`. The grand total is taken between these two steps, so it
 * follows the search but not the segment.
 */
import { useMemo, useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { AppColors, scaleSize } from '@/theme';
import { sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getEntryReport } from '../requests';
import { texts } from '../texts';
import type { GembaEntryRow } from '../types';
import { PeopleTable } from './PeopleTable';
import type { ReportProps } from './period';
import { inUnits, matching, type UnitRows } from './rules';

const soLuongOf = ({ soLuong }: GembaEntryRow) => soLuong;

const columns = [
  {
    title: texts.fullname,
    width: 60,
    text: ({ hoTen, tenChucVu }: GembaEntryRow) => phrase`${hoTen}\n${tenChucVu}`,
  },
  {
    title: texts.entered,
    width: 20,
    // `PeopleTable` draws the icon in place of this text, but its column type requires `text` all
    // the same.
    text: ({ daNhap }: GembaEntryRow) => (daNhap ? texts.entered : texts.notEntered),
    element: ({ daNhap }: GembaEntryRow) => (
      <Icon
        name={daNhap ? 'checkmark' : 'remove'}
        size={scaleSize(20)}
        color={daNhap ? AppColors.green : AppColors.greyMVA}
      />
    ),
  },
  {
    title: texts.quantity,
    width: 20,
    text: soLuongOf,
    unitText: ({ data }: UnitRows<GembaEntryRow>) => sumOf(data, soLuongOf),
  },
];

/**
 * The IDs are strings because they are compared with `String(daNhap)`: a row with `daNhap` false
 * becomes 'false' and matches the third segment.
 */
const filters = [
  { id: 'all', name: texts.all },
  { id: 'true', name: texts.entered },
  { id: 'false', name: texts.notEntered },
];

/** Who has entered findings, and how many. */
export function GembaUserEntryReport({ week, year, kind, search }: ReportProps) {
  const report = useFetch(getEntryReport(week, year, kind));
  const [filter, setFilter] = useState('all');
  // Kept apart from `units` because the total needs the rows before the segment is applied. If one
  // person has entered 3 and another 0, choosing the 'false' segment lists only the second, while
  // the total stays 3.
  const found = useMemo(() => matching(report.data ?? [], search), [report.data, search]);
  const units = useMemo(
    () => inUnits(found.filter(({ daNhap }) => filter === 'all' || String(daNhap) === filter)),
    [found, filter],
  );
  return (
    <>
      <SegmentedHeader listItem={filters} value={filter} onSelectedItem={setFilter} />
      <PeopleTable
        report={report}
        units={units}
        columns={columns}
        total={report.data && [Strings.common.total, '', sumOf(found, soLuongOf)]}
      />
    </>
  );
}
