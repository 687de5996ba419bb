/*
 * Lists the machine groups at one place with the size of each. The route params go whole into the
 * request, the returned machines are split into sections by tenNhomTS, and a section is both a
 * table row and, once pressed, the source of the next screen's data.
 */
import { useFetch } from '@/components/hooks/useFetch';
import type { Column } from '@/components/tables/DataTable';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatNumber } from '@/utils/numbers';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import { getListReportDevice } from '../requests';
import { TableReport } from '../TableReport';
import type { PlacedMachine } from '../types';

type Group = Section<PlacedMachine>;

const columns: Column<Group>[] = [
  { title: 'Tên nhóm tài sản', width: 60, text: ({ title }) => title },
  { title: 'Số lượng', width: 40, align: 'center', text: ({ data }) => formatNumber(data.length) },
];

/**
 * Hands over the machines already loaded, so ReportListThietBi can show them without a request of
 * its own.
 */
const open = ({ data }: Group) => navigate('ReportListThietBi', { listThietBi: data });

/** The machines at a place, by their groups. */
export default function ReportListNhomThietBi() {
  const report = useFetch(getListReportDevice(useParams<'ReportListNhomThietBi'>()));
  return (
    <TableReport
      title="Danh sách nhóm thiết bị"
      report={report}
      rows={sectionsBy(report.data?.result, ({ tenNhomTS }) => tenNhomTS)}
      columns={columns}
      onRowPress={open}
    />
  );
}
