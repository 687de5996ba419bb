import { useState } from 'react';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { renderCards } from '@/components/lists/renderCards';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import { asText } from '@/utils/common';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { IdeaCard } from '../../IdeaCard';
import { canAdminIdea } from '../../permissions';
import { ExchangeFilterSheet } from '../ExchangeFilterSheet';
import { confirmDoiQua_IdeasReport, getListDoiQua_IdeasReport } from '../requests';
import { type ExchangeFilter, exchangeQuery, isNarrowed, noFilter } from '../rules';
import { IdeasReportSlice } from '../slice';
import type { DoiQuaItem } from '../types';

const idOf = ({ id_YTuong_DoiQua }: DoiQuaItem) => id_YTuong_DoiQua;
const renderExchange = ({ item }: { item: DoiQuaItem }) => (
  <IdeaCard
    title={phrase`${item.nguoiDK} - ${item.hoTen}`}
    lines={[
      ['Yêu cầu đổi', `${item.diem} điểm`],
      ['Đơn vị', phrase`${item.tenPhongBan}, ${replaceChiNhanh(item.tenDonVi)}`],
      ['Ngày', formatDate(item.ngayDK, 'DD/MM/YYYY HH:mm') || 'N/A'],
    ]}
    onPress={() => navigate('Ideas_Report_Score', { viewDetail: item })}
    state={{ name: 'Đã duyệt', tone: 'done' }}
    button={
      !item.isDuyet && {
        label: 'Duyệt',
        onPress: () => dispatch(confirmDoiQua_IdeasReport(item, reloadShown)),
      }
    }
  />
);

/** Requests to exchange points for gifts: those of the user's own branch, until a filter is set. */
export default function IdeasReportDuyetDoiQua() {
  const { dataDuyet } = useAppSelector(state => state.IdeasReportReducer);
  const user = useUser();
  const maChiNhanh = asText(user.maChiNhanh);
  const [filter, setFilter] = useState<ExchangeFilter>();
  // For administrators, the filter starts with their own branch, as the list shows that one at first.
  const ownBranch = { maDonVi: maChiNhanh, tenDonVi: replaceChiNhanh(user.tenDonVi) };
  const inForce = filter ?? (canAdminIdea() ? { ...noFilter, donvi: ownBranch } : noFilter);
  const [open, setOpen] = useState(false);
  return (
    <PagedListScreen
      slice={IdeasReportSlice}
      title="Duyệt đổi quà"
      search={{ navRight: <FilterIconButton filtered={isNarrowed(inForce)} onPress={() => setOpen(true)} /> }}
      query={exchangeQuery(filter, maChiNhanh, canAdminIdea())}
      held={dataDuyet}
      ask={getListDoiQua_IdeasReport}
      idOf={idOf}
      renderItem={renderExchange}
      renderList={renderCards}
      emptyText="Không có yêu cầu đổi quà nào"
    >
      <ExchangeFilterSheet
        visible={open}
        onClose={() => setOpen(false)}
        value={inForce}
        onApply={setFilter}
      />
    </PagedListScreen>
  );
}
