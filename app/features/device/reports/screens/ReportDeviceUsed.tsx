/*
 * Compares the machines a branch has with those its plan needs, one row for each machine group.
 * Branch and period form the query, and the search then narrows the loaded rows. Pressing a figure
 * opens the list behind it, for which the current branch and, for demand, the period are passed on
 * as route params.
 */
import { useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { BranchField } from '@/components/select/BranchField';
import type { Column } from '@/components/tables/DataTable';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import { formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';
import { textMatches } from '@/utils/vietnamese';

import { count } from '../columns';
import { useBranch, useDays, useLast } from '../filters';
import { getListReportDeviceUsed } from '../requests';
import { TableReport } from '../TableReport';
import type { BranchChoice, Days, PlannedUse } from '../types';

type UseColumn = Column<PlannedUse>;

/** Makes the cells of a column open the details behind their figure. */
const leading = (column: UseColumn, open: (id_NhomTaiSan: number) => void): UseColumn => ({
  ...column,
  color: () => AppColors.secondary2,
  // The label names the group, the column and the figure, since a number alone wouldn't tell what
  // is opened.
  pressed: row => ({
    label: phrase`${row.tenNhomTS}, ${column.title}: ${String(column.text(row, 0))}`,
    onPress: () => open(row.id_NhomTaiSan),
  }),
});

function columnsFor({ maCN, tenCN }: BranchChoice, days: Days): UseColumn[] {
  // Copies just these two fields, so nothing else that the branch object may hold gets into the
  // params.
  const branch = { maCN, tenCN };
  // `loai` is fixed for a column and the group comes from the pressed row: `openMachines(1)`
  // called with 7 opens the machines of group 7 on the sewing lines.
  const openMachines = (loai: 0 | 1) => (id_NhomTaiSan: number) =>
    navigate('DeviceUsedDetail', { ...branch, id_NhomTaiSan, loai });
  // Unlike the machines, the demand is limited to the chosen days.
  const openDemand = (id_NhomTaiSan: number) =>
    navigate('DeviceDemandDetail', { ...branch, ...days, id_NhomTaiSan });
  return [
    leading({ title: 'Tên thiết bị', width: 34, text: ({ tenNhomTS }) => tenNhomTS }, openMachines(0)),
    leading(
      count('Hiện có', 15, ({ soLuong_HienCo }) => soLuong_HienCo),
      openMachines(0),
    ),
    leading(
      count('Nhu cầu PACN', 16, ({ soLuong_NhuCau }) => soLuong_NhuCau),
      openDemand,
    ),
    leading(
      count('SD Trên chuyền', 20, ({ soLuong_SuDung }) => soLuong_SuDung),
      openMachines(1),
    ),
    count('+/-', 15, ({ chenhLech }) => chenhLech),
  ];
}

/**
 * Same order as the four figure columns after the name. The total row is matched by position, so
 * moving a column means moving its field here too.
 */
const summed = ['soLuong_HienCo', 'soLuong_NhuCau', 'soLuong_SuDung', 'chenhLech'] as const;

/** Whether a branch has the machines that its sewing teams will need. */
export default function ReportDeviceUsed() {
  const [branch, setBranch, ready] = useBranch('00');
  // From today to 15 days ahead.
  const [{ tuNgay, denNgay }, period] = useDays(0, 15);
  const { search, props } = useSearch('type');
  const report = useFetch(
    ready ? getListReportDeviceUsed({ tuNgay, denNgay, maCN: branch.maCN }) : undefined,
  );
  // Without this the branch field would lose its items whenever `report.data` is undefined.
  const branches = useLast(report.data?.listChiNhanh);
  // The days are listed one by one because the object around them is new at each render and would
  // defeat the memo.
  const columns = useMemo(() => columnsFor(branch, { tuNgay, denNgay }), [branch, tuNgay, denNgay]);
  // Unfiltered on purpose of the total, which sums all groups; a search changes the visible rows
  // but not the sums.
  const rows = report.data?.result ?? [];
  return (
    <TableReport
      header={<SearchHeader title="Báo cáo kế hoạch SDTB" goBack={useWayBack()} {...props} />}
      report={report}
      rows={rows.filter(({ ten_TaiSan }) => textMatches(ten_TaiSan, search))}
      columns={columns}
      total={
        report.data && [
          'Tổng',
          ...summed.map(field => formatNumberWithoutDecimal(sumOf(rows, row => row[field]))),
        ]
      }
      totalColor={AppColors.yellow2}
    >
      <BranchField
        items={branches}
        read={report}
        value={branch}
        onChange={setBranch}
        onClear={() => setBranch()}
      />
      {period}
    </TableReport>
  );
}
