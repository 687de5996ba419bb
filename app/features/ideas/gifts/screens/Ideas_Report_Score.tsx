import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { unknownText, useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { usePagedList } from '@/components/lists/usePagedList';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { Divider } from '@/components/rows/Divider';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { withoutRow } from '@/store/pagedList';
import { AppMetrics, scaleSize } from '@/theme';
import { asText } from '@/utils/common';
import { formatDate } from '@/utils/dates';

import { GiftSheet } from '../GiftSheet';
import {
  cancelDoiQua_IdeasReport,
  getDiemTongDoiQua_IdeasReport,
  getListDoiQua_IdeasReport,
} from '../requests';
import { IdeasReportSlice } from '../slice';
import type { DoiQuaItem } from '../types';

const idOf = ({ id_YTuong_DoiQua }: DoiQuaItem) => id_YTuong_DoiQua;
const keyOf = (exchange: DoiQuaItem) => String(idOf(exchange));

/** Somebody's points and what they were exchanged for; one's own can be exchanged here. */
export default function IdeasReportScore() {
  const { viewDetail } = useParams<'Ideas_Report_Score'>() ?? {};
  const user = useUser();
  const maNS = asText(viewDetail ? viewDetail.nguoiDK : user.maNS);
  const maChiNhanh = asText(viewDetail ? viewDetail.maDonVi : user.maChiNhanh);
  const isOwn = !viewDetail;

  const { data: reply, change, ...read } = useFetch(getDiemTongDoiQua_IdeasReport(maNS));
  const totals = reply?.results;
  const unknown = unknownText(read);
  const { data, requesting } = useAppSelector(state => state.IdeasReportReducer);
  const { onRefresh, ...list } = usePagedList(
    { ...data, requesting },
    getListDoiQua_IdeasReport,
    { type: 'user', maNS, maChiNhanh, dateFrom: '', dateTo: '' },
    { emptyText: 'Chưa đổi quà lần nào' },
  );
  const [asking, setAsking] = useState<object>();

  const cancel = (exchange: DoiQuaItem) =>
    dispatch(
      cancelDoiQua_IdeasReport(idOf(exchange), () => {
        const held = AppStore.getState().IdeasReportReducer.data;
        const left = withoutRow(held, idOf(exchange), idOf);
        dispatch(IdeasReportSlice.actions.updateIdeasReportState({ data: left }));
        change(({ results }) => ({
          results: { ...results, diemConLai: results.diemConLai + exchange.diem },
        }));
      }),
    );
  const renderExchange = ({ item }: { item: DoiQuaItem }) => (
    <InfoListItem
      title={`${item.diem} điểm`}
      description={formatDate(item.ngayDK, 'DD/MM/YYYY') || 'N/A'}
      state={item.isDuyet ? { name: 'Đã duyệt', tone: 'done' } : { name: 'Chờ duyệt', tone: 'waits' }}
      renderRight={
        isOwn && !item.isDuyet
          ? () => <AppButton label="Huỷ" role="refuse" onPress={() => cancel(item)} style={styles.cancel} />
          : undefined
      }
      style={styles.row}
    />
  );
  return (
    <FeatureScreen
      slice={IdeasReportSlice}
      busy={false}
      title={isOwn ? 'Điểm và đổi quà của tôi' : 'Điểm và đổi quà'}
      about={viewDetail?.hoTen}
    >
      <FigureStrip
        figures={[
          { label: 'Điểm còn lại', value: totals?.diemConLai },
          { label: 'Ý tưởng đã duyệt', value: totals?.daDuyet },
          { label: 'Ý tưởng chờ duyệt', value: totals?.choDuyet },
        ]}
      />
      <AppFlatList
        {...list}
        renderItem={renderExchange}
        keyExtractor={keyOf}
        renderItemSeparator={Divider}
        listHeader={
          <>
            <LoadingOrRetry dataSource={read} failed="Chưa tải được điểm" />
            <RecordRows
              rows={[
                { label: 'Điểm cán bộ chấm', value: totals?.diemCanBoCham ?? unknown },
                { label: 'Điểm đăng ký sử dụng', value: totals?.diemDKSD ?? unknown },
                { label: 'Tổng điểm', value: totals ? totals.diemCanBoCham + totals.diemDKSD : unknown },
                {
                  label: 'Các ý tưởng',
                  value: 'Xem chi tiết',
                  onPress: () => navigate('Ideas_Report_List_Ideas', { maNS }),
                },
              ]}
            />
            <InfoRow name="Lịch sử đổi quà" />
          </>
        }
        onRefresh={() => {
          read.reload();
          onRefresh();
        }}
      />
      {isOwn && <ButtonBar buttons={[{ label: 'Đổi quà', onPress: () => setAsking({}) }]} />}
      {asking && (
        <GiftSheet
          // Before the response comes, the user may have closed this sheet and opened a new one, which stays
          // open.
          onClose={() => setAsking(now => (now === asking ? undefined : now))}
          onSent={results => {
            change(() => ({ results }));
            onRefresh();
            void dialogs.tell('Thành công', 'Đã gửi yêu cầu đổi quà', 'success');
          }}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(12) },
  cancel: { paddingHorizontal: scaleSize(18) },
});
