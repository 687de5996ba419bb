import { RecordRows } from '@/components/documents/RecordRows';
import { useForm } from '@/components/hooks/useForm';
import { useRead } from '@/components/hooks/useRead';
import { ReadSign } from '@/components/lists/ReadSign';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { checkAnd_GetNumber, formatNumber } from '@/utils/numbers';

import { getKhenThuongTuDongDetail } from '../actions';
import { rewardKinds } from '../kinds';
import { putPheDuyetKhenThuongTuDong } from '../requests';
import { corrected, type EntryForm, openRun } from '../runs';
import type { RewardEntry } from '../types';
import { useBackToRun } from '../useBackToRun';
import { EntryFormScreen } from './EntryFormScreen';

const whom = (entry: RewardEntry) => {
  const kind = rewardKinds.find(({ id }) => entry[id] != null);
  return kind && { icon: kind.add.icon, label: kind.name, value: kind.title(entry) };
};

const criteria = (entry: RewardEntry) => [
  whom(entry),
  { icon: 'bookmark', label: 'Tiêu chí', value: entry.tieuChi },
  { icon: 'trending-up', label: 'Kế hoạch', value: formatNumber(entry.keHoach) },
  { icon: 'star', label: 'Thực hiện', value: formatNumber(entry.thucHien) },
  { icon: 'calendar', label: 'Năm trước', value: formatNumber(entry.namTruoc) },
  { icon: 'stats-chart', label: 'Tỷ lệ thực hiện', value: `${formatNumber(entry.tyLeThucHien)}%` },
  !!entry.ngayHoanThanh && {
    icon: 'calendar',
    label: 'Ngày hoàn thành',
    value: formatDate(entry.ngayHoanThanh, 'DD/MM/YYYY'),
  },
  { icon: 'code-working', label: 'Số tiền căn cứ', value: formatNumber(entry.soTienCanCuThuong) },
  entry.isDatDieuKien != null && {
    icon: 'checkmark-circle',
    label: 'Đạt điều kiện',
    value: entry.isDatDieuKien ? 'Đạt' : 'Không đạt',
    color: entry.isDatDieuKien ? AppColors.green : AppColors.danger,
  },
];

export default function KhenThuongTuDongUpdate() {
  const entry = useParams<'KhenThuongTuDongUpdate'>();
  const backToRun = useBackToRun(entry);
  const run = openRun(
    useAppSelector(state => state.KhenThuong_TuDong_Reducer),
    entry,
  );
  // All of the run goes back with the entry: as it is now, not as it was when the user came here.
  const read = useRead(getKhenThuongTuDongDetail({ id_Kttd: entry.id_Kttd }), { reloads: false });
  const { value, change, submit } = useForm<EntryForm>(
    { ghiChu: entry.ghiChu ?? '', soTien: String(checkAnd_GetNumber(entry.soTien)) },
    {
      refuse: () => (run ? undefined : Strings.common.notKnown),
      send: form => run && putPheDuyetKhenThuongTuDong(corrected(run, entry, form), backToRun),
    },
  );
  const save = async () => {
    if (await dialogs.ask('Xác nhận', 'Cập nhật khen thưởng', ['Lưu', 'Cancel'])) submit();
  };
  return (
    <EntryFormScreen title="Cập nhật" value={value} onChange={change} onSave={() => void save()}>
      <RecordRows rows={criteria(entry)} iconColor={AppColors.secondary2} />
      <ReadSign of={read} failed="Chưa tải được kỳ khen thưởng" />
    </EntryFormScreen>
  );
}
