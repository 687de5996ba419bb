import { RecordRows } from '@/components/documents/RecordRows';
import { useForm } from '@/components/hooks/useForm';
import { useLoad } from '@/components/hooks/useLoad';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { getKhenThuongTuDongDetail } from '../actions';
import { rewardKinds } from '../kinds';
import { correctRun } from '../requests';
import { allows, corrected, type EntryForm, entryIn, formOf, openRun } from '../runs';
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
  const readRun = getKhenThuongTuDongDetail({ id_Kttd: entry.id_Kttd });
  const read = useLoad(readRun, { reloads: false });
  const ask = useLoadOnDemand();
  const shown = entryIn(run, entry);
  const { value, change, submit } = useForm<EntryForm>(formOf(entry), {
    newest: shown && formOf(shown),
    // The whole run is sent along with the entry, so it is reloaded first.
    send: async (form, _, known) => {
      if (!(await ask(readRun))) return undefined;
      const newest = openRun(AppStore.getState().KhenThuong_TuDong_Reducer, entry);
      const stored = entryIn(newest, entry);
      if (!newest || !stored || !allows(newest, 'correct'))
        return void dialogs.tell('', 'Khoản thưởng này không sửa được nữa', 'warning');
      const merged = await resolveConflicts(form, known, formOf(stored), {
        ghiChu: 'Ghi chú',
        soTien: 'Số tiền',
      });
      return correctRun(corrected(newest, entry, merged), backToRun);
    },
  });
  const save = async () => {
    if (await dialogs.ask('Xác nhận', 'Cập nhật khen thưởng', ['Lưu', 'Cancel'])) submit();
  };
  return (
    <EntryFormScreen
      title="Cập nhật"
      about={whom(entry)?.value}
      value={value}
      onChange={change}
      onSave={() => void save()}
    >
      <RecordRows rows={criteria(entry)} iconColor={AppColors.secondary2} />
      <LoadingOrRetry dataSource={read} failed="Chưa tải được kỳ khen thưởng" />
    </EntryFormScreen>
  );
}
