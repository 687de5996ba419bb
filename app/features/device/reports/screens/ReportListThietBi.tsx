/*
 * Shows the machines it receives in the route params as a three-column table. It fetches nothing,
 * so the list is as old as the group screen that opened it, and a caller must pass the machines
 * themselves, not an id to load them by.
 */
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import type { Column } from '@/components/tables/DataTable';
import { useParams } from '@/navigation/useParams';

import { Figures } from '../TableReport';
import type { PlacedMachine } from '../types';

const columns: Column<PlacedMachine>[] = [
  { title: 'Tên tài sản', width: 40, text: ({ tenTaiSan }) => tenTaiSan },
  { title: 'Số máy', width: 26, text: ({ soMay }) => soMay },
  { title: 'Nhân sự', width: 34, text: ({ hoTen }) => hoTen },
];

/** The machines of a group at a place, each with whom it belongs to. */
export default function ReportListThietBi() {
  const { listThietBi } = useParams<'ReportListThietBi'>();
  return (
    <FeatureScreen title="Danh sách thiết bị">
      <Figures columns={columns} rows={listThietBi} />
    </FeatureScreen>
  );
}
