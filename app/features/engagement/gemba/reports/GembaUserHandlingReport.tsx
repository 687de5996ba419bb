/*
 * Lists people by unit with their numbers of open, handled and confirmed findings. The search
 * narrows the fetched rows before they are grouped, so a unit without a match gets no heading.
 * Pressing a person opens the screen with that person's findings for the same week and year.
 */
import { useCallback, useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { phrase } from '@/utils/phrase';

import { getHandlingReport } from '../requests';
import { texts } from '../texts';
import type { GembaHandlingRow } from '../types';
import { PeopleTable } from './PeopleTable';
import type { ReportProps } from './period';
import { inUnits, matching } from './rules';

const columns = [
  {
    title: texts.fullname,
    width: 46,
    text: ({ hoTen, tenChucVu }: GembaHandlingRow) => phrase`${hoTen}\n${tenChucVu}`,
  },
  { title: texts.notProcess, width: 18, text: ({ chuaXuLy }: GembaHandlingRow) => chuaXuLy },
  { title: texts.processed, width: 18, text: ({ daXuLy }: GembaHandlingRow) => daXuLy },
  { title: texts.approval, width: 18, text: ({ soLuongXacNhan }: GembaHandlingRow) => soLuongXacNhan },
];

/** Who has to handle findings, and how far they are; each leads to his findings. */
export function GembaUserHandlingReport({ week, year, kind, search }: ReportProps) {
  const report = useFetch(getHandlingReport(week, year, kind));
  const units = useMemo(() => inUnits(matching(report.data ?? [], search)), [report.data, search]);
  // Memoized because `PeopleTable` rebuilds its columns when `onOpen` changes. It depends on
  // `week` and `year`, without which a press would open a period chosen earlier; `kind` isn't
  // passed on.
  const open = useCallback(
    ({ maNS_ID, hoTen, tenDonVi }: GembaHandlingRow) =>
      navigate('GembaWalkUser', { maNS_ID, hoTen, tenDonVi, week, year }),
    [week, year],
  );
  return <PeopleTable report={report} units={units} columns={columns} onOpen={open} />;
}
