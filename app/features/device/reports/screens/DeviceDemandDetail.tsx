/*
 * Lists the demand behind a figure of the `ReportDeviceUsed` screen, with a search over the loaded
 * rows.
 */
import { useFetch } from '@/components/hooks/useFetch';
import type { Column } from '@/components/tables/DataTable';
import { useParams } from '@/navigation/useParams';

import { getListDeviceDemandDetail } from '../requests';
import { SearchedReport } from '../SearchedReport';
import type { Demand } from '../types';

const columns: Column<Demand>[] = [
  { title: 'Mã hàng', width: 26, text: ({ maHang }) => maHang },
  { title: 'Tổ may', width: 24, text: ({ tenBoPhan }) => tenBoPhan },
  { title: 'Tên máy', width: 34, text: ({ ten_TaiSan }) => ten_TaiSan },
  { title: 'Nhu cầu', width: 16, align: 'right', text: ({ nhuCau }) => nhuCau },
];

/**
 * The three text columns are searched; the demand itself isn't, so typing a number doesn't look
 * for quantities.
 */
const textsOf = ({ maHang, tenBoPhan, ten_TaiSan }: Demand) => [maHang, tenBoPhan, ten_TaiSan];

/** Which items and teams need machines of a group. */
export default function DeviceDemandDetail() {
  // The params already have the form of a `DemandQuery`: branch, period and group.
  const report = useFetch(getListDeviceDemandDetail(useParams<'DeviceDemandDetail'>()));
  return <SearchedReport title="Báo cáo nhu cầu PACN" report={report} columns={columns} textsOf={textsOf} />;
}
