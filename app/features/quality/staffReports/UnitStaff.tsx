/*
 * Shows the staff figures of one unit in a table, with one switch for the kind of people and one
 * for grouping them by team. Both are local state, and the rows are rebuilt from the report
 * already loaded, so switching needs no request.
 */
import { useState } from 'react';

import { type FetchResult } from '@/components/hooks/useFetch';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { nameBelow } from '@/components/tables/nameBelow';
import { AppColors } from '@/theme';

import { groupedRows, type Kind, listedRows, type StaffRow } from './employees';
import type { EmployeeReport } from './types';

const name: Column<StaffRow> = {
  title: 'HỌ TÊN',
  width: 36,
  ...nameBelow(
    ({ maNS }) => maNS,
    ({ name }) => name,
  ),
};
const figure = (title: string, field: keyof StaffRow, width: number): Column<StaffRow> => ({
  title,
  width,
  align: 'center',
  // The shares are already formatted text in the row, so the column shows them unchanged.
  text: row => row[field],
});
const shares = [
  figure('SỐ LỖI', 'soLoi', 13),
  figure('TỈ LỆ TỔ', 'ofTeam', 17),
  figure('TỈ LỆ CN', 'ofUnit', 17),
];
/**
 * The widths add up to 100 in both layouts: 36 + 17 + 13 + 17 + 17.
 */
const grouped = [name, figure('TỔNG KIỂM', 'tongKiem', 17), ...shares];
const listed = [name, figure('TỔ MAY', 'team', 17), ...shares];

/**
 * The ids are the names of the lists in the report, which the row builders use to look them up.
 */
const kinds: { id: Kind; name: string }[] = [
  { id: 'lstCN', name: 'Công nhân' },
  { id: 'listKCS', name: 'KCS' },
];

const groupings = [
  { id: 'teams', name: 'Nhóm theo tổ' },
  { id: 'list', name: 'Chỉ danh sách' },
] as const;

/** Whose garments had errors in a unit: of those who sew, or found by those who inspect. */
export function UnitStaff({ donViID, report }: { donViID: number; report: FetchResult<EmployeeReport> }) {
  const [kind, setKind] = useState<Kind>('lstCN');
  const [grouping, setGrouping] = useState<(typeof groupings)[number]['id']>('teams');
  const inTeams = grouping === 'teams';
  const rowsOf = inTeams ? groupedRows : listedRows;
  // Team rows are recognised by their missing `maNS`, which gives them the background colour.
  return (
    <>
      <SegmentedHeader listItem={kinds} value={kind} onSelectedItem={setKind} />
      <SegmentedHeader listItem={groupings} value={grouping} onSelectedItem={setGrouping} />
      <DataTable
        columns={inTeams ? grouped : listed}
        rows={report.data && rowsOf(report.data, donViID, kind)}
        idOf={({ key }) => key}
        rowColor={({ maNS }) => (maNS ? undefined : AppColors.lightBlue1)}
        onRefresh={report.reload}
        dataSource={report}
      />
    </>
  );
}
