/*
 * Lists the machines behind a figure of the `ReportDeviceUsed` screen, with a search and with
 * details for each machine.
 */
import { useFetch } from '@/components/hooks/useFetch';
import type { Column } from '@/components/tables/DataTable';
import { useParams } from '@/navigation/useParams';

import { getListDeviceUsedDetail } from '../requests';
import { SearchedReport } from '../SearchedReport';
import type { UsedMachine } from '../types';

/**
 * Stands in for an empty text, so that no label in the details is left without a value.
 */
const orNone = (text: string) => text || 'Trống';

const columns: Column<UsedMachine>[] = [
  {
    title: 'Tên máy',
    width: 32,
    text: ({ tenTaiSan }) => tenTaiSan,
    // Gathers all four fields of the row; cells in the table stay blank where a text is empty.
    details: ({ tenTaiSan, soMay, tenViTri, hoTen }) => [
      ['Tên máy:', orNone(tenTaiSan)],
      ['Số máy:', orNone(soMay)],
      ['Tên vị trí:', orNone(tenViTri)],
      ['Người sử dụng:', orNone(hoTen)],
    ],
  },
  { title: 'Số máy', width: 24, text: ({ soMay }) => soMay },
  { title: 'Vị trí', width: 18, text: ({ tenViTri }) => tenViTri },
  { title: 'TT', width: 26, text: ({ hoTen }) => hoTen },
];

/**
 * The raw texts are searched, not the replacement from `orNone`.
 */
const textsOf = ({ tenTaiSan, soMay, tenViTri, hoTen }: UsedMachine) => [tenTaiSan, soMay, tenViTri, hoTen];

/** The machines of a group, each with its place and who works at it. */
export default function DeviceUsedDetail() {
  // `loai` in the params decides between all machines and those on the sewing lines.
  const report = useFetch(getListDeviceUsedDetail(useParams<'DeviceUsedDetail'>()));
  return (
    <SearchedReport title="Báo cáo sử dụng thiết bị" report={report} columns={columns} textsOf={textsOf} />
  );
}
