/*
 * Lists the orders sent to the laboratories and leads to the details of each. Month and room of
 * the filter become part of the request through `ordersOf`, whereas the search text only narrows
 * the orders already loaded. An order is opened by tapping it or by scanning its code. `sheet`
 * alone tells which layer is open, so the filter and the scanner can't be visible at the same
 * time.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { ChoiceField } from '@/components/select/ChoiceField';
import { navigate } from '@/navigation/NavigationService';
import { useUser } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { canAdminLabTest, canUpdateLabTest } from '../../permissions';
import { Field } from '../Field';
import { branchOf, isSought, type OrdersFilter, ordersOf } from '../orders';
import { getDS_Config, getDS_DonHang } from '../requests';
import type { DonHangLabItem } from '../types';

/**
 * Needs nothing from the component's state, so it stands outside and remains the same function
 * between renderings.
 */
const renderOrder = ({ item: order }: { item: DonHangLabItem }) => (
  <TouchableOpacity
    style={styles.order}
    role="button"
    onPress={() => navigate('LabTestDetail', { data: { id_dmDonHang: order.id_dmDonHang } })}
  >
    <View style={styles.head}>
      <Text style={styles.item}>{order.maHang}</Text>
      <Text style={AppTexts.note}>
        Đơn: {order.id_dmDonHang} · {formatDate(order.timecreate || null, 'D/M/YY')}
      </Text>
    </View>
    <Field label="Phòng lab" value={order.nameLab} />
    <Field label="Trạng thái" value={order.trangThaiMobile} color={order.colorMobile} strong />
  </TouchableOpacity>
);

/**
 * One object for both the initial filter and the sheet's `none`, so that "no filter" has a single
 * definition.
 */
const none: OrdersFilter = {};

/** What the laboratories were asked to test, by the branch that asked. */
export default function LabTestResults() {
  // The query needs a string, hence the empty one if there is no user name.
  const { tenDangNhap = '' } = useUser();
  const { search, props } = useSearch('type');
  const [filter, setFilter] = useState(none);
  const [sheet, setSheet] = useState<'filter' | 'scan'>();
  const close = () => setSheet(undefined);
  // Only the sheet's room field needs these. They are read apart from the orders, so the list
  // doesn't depend on them.
  const rooms = useFetch(getDS_Config(), { reloads: false });
  // Applying a filter changes this query and thereby the list; the user name is part of it in any
  // case.
  const orders = useFetch(getDS_DonHang({ ...ordersOf(filter), tenDangNhap }));
  // Stays undefined until the orders have loaded. The list then gets an empty array, together with
  // `orders` as the source to tell loading from an empty result.
  const found = useMemo(
    () => orders.data?.results.filter(order => isSought(order, search)),
    [orders.data, search],
  );
  // Opens a scanned order. The scanner is closed first, since this screen can stay mounted below
  // the next one and would still show it when the user comes back. The scanned text serves as the
  // id unchanged; the list passes a number instead, and `LabTestDetail` turns either into a
  // string.
  const open = (id_dmDonHang: string) => {
    close();
    navigate('LabTestDetail', { data: { id_dmDonHang } });
  };
  // Built in every rendering, never on a condition, because `useWayBack` is a hook and hooks must
  // run in the same order each time. The filter icon is marked for a month or a room only, not for
  // a search text.
  const header = (
    <SearchHeader
      {...props}
      title="Danh sách kết quả"
      placeHolder="Mã đơn/ mã hàng/chi nhánh"
      goBack={useWayBack()}
      navRight={
        <FilterIconButton
          filtered={Boolean(filter.month || filter.room)}
          onPress={() => setSheet('filter')}
        />
      }
    />
  );
  // The report button is there for everyone, the scan button only for those who may update or
  // administer laboratory tests. These rights are read by plain calls during rendering, so
  // `useUser` above is also what renders the screen again when they change.
  return (
    <FeatureScreen title="Danh sách kết quả" header={header}>
      <SectionedRows
        data={found ?? []}
        sectionOf={branchOf}
        renderItem={renderOrder}
        keyExtractor={({ id_dmDonHang }) => String(id_dmDonHang)}
        dataSource={orders}
      />
      <FloatingButton
        label="Báo cáo"
        icon="clipboard-outline"
        color={AppColors.secondary2}
        onPress={() => navigate('LabTestReport')}
        style={styles.left}
      />
      {(canUpdateLabTest() || canAdminLabTest()) && (
        <FloatingButton
          label="Quét mã đơn"
          icon="qr-code-outline"
          color={AppColors.orangeMVA}
          onPress={() => setSheet('scan')}
        />
      )}
      <ScanQRPopup isShow={sheet === 'scan'} onClose={close} onScanned={({ qr }) => open(qr)} />
      <FilterSheet<OrdersFilter>
        visible={sheet === 'filter'}
        onClose={close}
        title="Bộ lọc tìm kiếm"
        value={filter}
        none={none}
        onApply={setFilter}
      >
        {(draft, change) => (
          <>
            <PeriodField
              kind="month"
              label="Tháng"
              placeholder="5 tháng gần nhất"
              value={draft.month}
              onChange={month => change({ month })}
              onClear={() => change({ month: undefined })}
            />
            <ChoiceField
              label="Phòng lab"
              placeholder="Tất cả"
              items={rooms.data?.results.ds_RoomLab}
              read={rooms}
              value={draft.room}
              idOf={({ ID }) => ID}
              textOf={({ TenDanhMuc }) => TenDanhMuc}
              onChange={room => change({ room })}
              onClear={() => change({ room: undefined })}
            />
          </>
        )}
      </FilterSheet>
    </FeatureScreen>
  );
}

/**
 * `left` puts the report button on the side opposite the scan button. Its `right: undefined` is
 * needed to cancel a `right` from the button's own style; with both sides set, the two would
 * compete.
 */
const styles = StyleSheet.create({
  order: { paddingHorizontal: AppMetrics.padding, paddingVertical: scaleSize(8), rowGap: scaleSize(4) },
  head: { alignItems: 'baseline', columnGap: scaleSize(8), flexDirection: 'row', flexWrap: 'wrap' },
  item: { ...AppTexts.heading, flexGrow: 1, flexShrink: 1 },
  left: { left: scaleSize(12), right: undefined },
});
