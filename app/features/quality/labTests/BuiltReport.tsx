import { type FetchResult } from '@/components/hooks/useFetch';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { DataTable } from '@/components/tables/DataTable';
import { WideTable } from '@/components/tables/WideTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';

import {
  failedTable,
  feesTable,
  kinds,
  linesTable,
  methodColumns,
  methodsOf,
  type ReportTable,
} from './reports';
import type { LabTestFailCount, LabTestReportData } from './types';

interface Props {
  kind: number | null;
  report: FetchResult<{ results: LabTestReportData }>;
}

const hasDetails = ({ details }: LabTestReportData) => Array.isArray(details) && details.length > 0;

const openOrder = ({ id_dmDonHang }: LabTestFailCount) =>
  navigate('LabTestFailDetail', { data: { id_dmDonHang } });

function Table<T>({ onRowPress, ...table }: ReportTable<T> & { onRowPress?: (row: T) => void }) {
  return (
    <DataTable
      {...table}
      textSize={10}
      idOf={(_, index) => index}
      emptyText={Strings.common.emptyList}
      onRowPress={onRowPress}
    />
  );
}

/** A report as the table that belongs to its kind. */
export function BuiltReport({ kind, report }: Props) {
  const data = report.data?.results;
  if (kind === kinds.methods && data && hasDetails(data)) {
    return <WideTable columns={methodColumns} stay={2} rows={methodsOf(data)} onRefresh={report.reload} />;
  }
  return (
    <FetchedScroll dataSource={report}>
      {({ results }) => {
        if (kind === kinds.fees) return <Table {...feesTable(results)} />;
        if (!hasDetails(results)) return <DataPlaceholder dataSource={report} />;
        return kind === kinds.failed ? (
          <Table {...failedTable(results)} onRowPress={openOrder} />
        ) : (
          <Table {...linesTable(results)} />
        );
      }}
    </FetchedScroll>
  );
}
