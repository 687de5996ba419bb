import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { Figures } from '@/components/reports/TableReport';
import type { Column } from '@/components/tables/DataTable';
import { TableCells } from '@/components/tables/TableCells';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import { toggled } from '@/utils/common';

import { getReportByBranch } from '../requests';
import { texts } from '../texts';
import type { GembaBranchRow } from '../types';
import type { ReportQuery } from './period';
import { ALL_BRANCHES, partsOf, withTotal } from './rules';

interface Counted {
  name: string;
  soLuong: number;
  daXuLy: number;
}

const counts = [
  { title: texts.quantity, countOf: ({ soLuong }: Counted) => soLuong },
  { title: texts.notProcess, countOf: ({ soLuong, daXuLy }: Counted) => soLuong - daXuLy },
  { title: texts.processed, countOf: ({ daXuLy }: Counted) => daXuLy },
];

const partColumns: Column<Counted>[] = [
  { title: texts.chiNhanh, width: 43, text: ({ name }) => `    ${name}` },
  ...counts.map(({ title, countOf }) => ({ title, width: 19, text: countOf, align: 'center' as const })),
];

/**
 * Progress of the findings by branch. A tap on a name expands its departments and areas, a tap on a figure
 * opens the findings.
 */
export function GembaBranchReport({ week, year, kind }: ReportQuery) {
  const report = useFetch(getReportByBranch(week, year, kind));
  const [unfolded, setUnfolded] = useState<number[]>([]);
  const { data } = report;
  const rows = useMemo(
    () =>
      withTotal(data?.donVi ?? [], Strings.common.total).map(branch => ({
        ...branch,
        name: branch.tenDonVi,
        parts: data ? partsOf(data, branch.donViID) : [],
      })),
    [data],
  );
  type Row = (typeof rows)[number];
  const columns = useMemo(() => {
    const open = ({ donViID, tenDonVi }: GembaBranchRow) =>
      navigate('GembaWalkBranch', { donVi: { donViID, tenDonVi }, week, year, loaiGemba: kind });
    return [
      {
        title: texts.chiNhanh.toUpperCase(),
        width: 43,
        text: ({ name }) => name,
        pressed: ({ name, donViID, parts }) =>
          parts.length
            ? { label: name, onPress: () => setUnfolded(held => toggled(held, donViID)) }
            : undefined,
      },
      ...counts.map(({ title, countOf }): Column<Row> => ({
        title: title.toUpperCase(),
        width: 19,
        align: 'center',
        text: countOf,
        pressed: row =>
          row.soLuong > 0
            ? { label: `${row.name}, ${title}: ${countOf(row)}`, onPress: () => open(row) }
            : undefined,
      })),
    ] satisfies Column<Row>[];
  }, [week, year, kind]);
  return (
    <Figures
      columns={columns}
      rows={rows}
      rowColor={({ donViID }) => (donViID === ALL_BRANCHES ? AppColors.yellow : undefined)}
      isBold={({ donViID }) => donViID === ALL_BRANCHES}
      renderBelow={({ donViID, parts }) =>
        unfolded.includes(donViID) &&
        parts.map((part, index) => (
          <View key={index} style={styles.part}>
            <TableCells columns={partColumns} textOf={({ text }) => text(part, index)} textSize={12} />
          </View>
        ))
      }
      dataSource={report}
      onRefresh={report.reload}
    />
  );
}

const styles = StyleSheet.create({
  part: { backgroundColor: AppColors.grey1, flexDirection: 'row' },
});
