import { type Reply } from '@/components/hooks/useReply';
import { NoRows } from '@/components/lists/EmptySign';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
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
  report: Reply<{ results: LabTestReportData }>;
}

const hasDetails = ({ details }: LabTestReportData) => Array.isArray(details) && details.length > 0;

const openOrder = ({ id_dmDonHang }: LabTestFailCount) =>
  navigate('LabTestFailDetail', { data: { id_dmDonHang } });

function Table<T>({ onRowPress, ...table }: ReportTable<T> & { onRowPress?: (row: T) => void }) {
  return (
    <DataTable
      {...table}
      textSize={10}
      idOf={(_, place) => place}
      emptyText={Strings.common.emptyList}
      onRowPress={onRowPress}
    />
  );
}

/** A report as the table that belongs to its kind. */
export function BuiltReport({ kind, report }: Props) {
  const data = report.reply?.results;
  if (kind === kinds.methods && data && hasDetails(data)) {
    return <WideTable columns={methodColumns} stay={2} rows={methodsOf(data)} onRefresh={report.reload} />;
  }
  return (
    <ReplyScroll of={report}>
      {({ results }) => {
        if (kind === kinds.fees) return <Table {...feesTable(results)} />;
        if (!hasDetails(results)) return <NoRows of={report} />;
        return kind === kinds.failed ? (
          <Table {...failedTable(results)} onRowPress={openOrder} />
        ) : (
          <Table {...linesTable(results)} />
        );
      }}
    </ReplyScroll>
  );
}
