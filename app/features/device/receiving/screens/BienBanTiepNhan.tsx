import { FloatingButton } from '@/components/buttons/FloatingButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { upToToday } from '@/components/dates/upToToday';
import { useSearch } from '@/components/hooks/useSearch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { BranchField } from '@/components/select/BranchField';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { useReceivingBranch } from '../branch';
import { lately, queryOf } from '../query';
import { getListBienBanTiepNhan } from '../requests';
import { ReceivingSlice } from '../slice';
import type { ReceivingRecord } from '../types';

const renderRecord = ({ item }: { item: ReceivingRecord }) => (
  <InfoListItem
    leftIcon={<Icon name="document-text-outline" size={scaleSize(24)} color={AppColors.secondary2} />}
    title={item.tenBienBan}
    description={item.ghiChu}
    topRight={`SL: ${formatNumber(item.soLuong_TiepNhan)}`}
    bottomRight={formatDate(item.thoiGianTiepNhan, 'DD/MM/YYYY')}
    onPress={() => navigate('BienBanTiepNhanDetail', { id_BienBan: item.id })}
    style={row}
  />
);

const row = { minHeight: AppMetrics.thumb };

/** The deliveries of machines that a branch has taken over. */
export default function BienBanTiepNhan() {
  const { listBienBan_TiepNhan, listChiNhanh } = useAppSelector(state => state.BienBanTiepNhan_Reducer);
  const [branch, setBranch, branchRead] = useReceivingBranch();
  const [period, setPeriod] = useTodayDefaults(lately);
  const { search, props } = useSearch('submit');
  return (
    <PagedListScreen
      slice={ReceivingSlice}
      title="Biên bản tiếp nhận"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <PeriodField required kind="range" label="Thời gian" value={period} onChange={setPeriod} />
        </>
      }
      query={branchRead ? queryOf(branch, period, search) : undefined}
      held={listBienBan_TiepNhan}
      ask={getListBienBanTiepNhan}
      idOf={({ id }) => id}
      renderItem={renderRecord}
    >
      <FloatingButton
        label="Tạo biên bản tiếp nhận"
        onPress={() => {
          setPeriod(upToToday(period));
          navigate('BienBanTiepNhanCreate');
        }}
      />
    </PagedListScreen>
  );
}
