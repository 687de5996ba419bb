/*
 * Bottom sheet with the history of a check, one row per entry with person, role, status, remark
 * and time. The sheet passes its visibility on to `BottomSheet`, while `Entries` does the fetching
 * by the check's id.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { AppTexts } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { onGetHistoryMain } from './requests';

interface Props {
  id_KiemTra: number;
  visible: boolean;
  onClose: () => void;
}

/** Who did what with a check, and why it was turned back. */
export const HistorySheet = ({ id_KiemTra, ...sheet }: Props) => (
  <BottomSheet {...sheet} title="Lịch sử kiểm tra">
    <Entries id_KiemTra={id_KiemTra} />
  </BottomSheet>
);

function Entries({ id_KiemTra }: Pick<Props, 'id_KiemTra'>) {
  const history = useFetch(onGetHistoryMain(id_KiemTra));
  const entries = history.data?.results ?? [];
  // Covers a list that is still missing as well as one that came back empty; the placeholder gets
  // `history` to tell them apart.
  if (!entries.length) return <DataPlaceholder dataSource={history} />;
  return entries.map(({ hoTen, tenChucVu_HienThi, status, noiDung, createdAt }, index) => (
    <InfoListItem
      key={index}
      title={hoTen}
      description={phrase`${status}  ${noiDung}`}
      descriptionStyle={AppTexts.strong}
      topRight={tenChucVu_HienThi}
      bottomRight={formatDate(createdAt, 'DD/MM/YYYY HH:mm:ss')}
    />
  ));
}
