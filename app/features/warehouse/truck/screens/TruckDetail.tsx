/*
 * Shows one truck with its photos and export bills, and lets a manager send it out. The list row,
 * passed as route params, supplies plate, load, entry time and unit; a fetch started from that row
 * adds the driver, the bills and `hasLeft`. That flag decides the state shown, whether bills can
 * still be searched for, and whether the decision to let the truck out is offered.
 */
import { StyleSheet } from 'react-native';

import type { Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppColors, AppMetrics, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { isTruckManager } from '../permissions';
import { plateOf } from '../plate';
import { getListImageTruckFollowStart, putTruckGoOutStart } from '../requests';
import { TruckSlice } from '../slice';
import { TruckBillSearch } from '../TruckBillSearch';
import { TruckPhotos } from '../TruckPhotos';
import type { FollowedTruck, TruckItem } from '../types';

type AttachedBill = FollowedTruck['dsPhieuXuat'][number];

/**
 * Uses `noiDen` as the destination and falls back to `endLocation` when that is empty. `styles` is
 * declared further down, which works because this runs only when a line is drawn, after the module
 * has loaded.
 */
const renderBill = ({ item }: { item: AttachedBill }) => (
  <InfoListItem
    leftIcon={<Icon name="receipt-outline" size={28} color={AppColors.orange} />}
    title={item.soPhieu}
    description={item.noiDung}
    bottomRight={item.noiDen || item.endLocation}
    onPress={() => navigate('DetailBill', { soPhieuXuat: item.soPhieu, objectExport: item })}
    style={styles.bill}
  />
);

/**
 * Needs the list row besides the fetched truck, since the follow-up data don't contain the plate
 * that the question names.
 */
const letOut = (listed: TruckItem): Decision<FollowedTruck> => ({
  label: 'Cho xe ra',
  visible: ({ hasLeft }) => isTruckManager() && !hasLeft,
  // A truck without bills can leave too; the question merely says so. Three bills give "Xe có 3
  // phiếu xuất.", while a length of 0 is falsy and selects the other text.
  question: ({ dsPhieuXuat }) => ({
    title: `Cho xe ${plateOf(listed.bienSoXe)} ra khỏi công ty?`,
    text: dsPhieuXuat.length ? `Xe có ${dsPhieuXuat.length} phiếu xuất.` : 'Xe không có phiếu xuất nào.',
    yes: 'Cho xe ra',
    no: 'Huỷ',
  }),
  send: (truck, { done }) => putTruckGoOutStart(truck, listed, done),
});

export default function TruckDetail() {
  const row = useParams<'TruckDetail'>();
  const truck = useFetch(getListImageTruckFollowStart(row));
  // All three are undefined until the data arrive. So there are no rows yet, and `hasLeft ===
  // false` keeps the bill search hidden while the state is unknown, which `!hasLeft` wouldn't do.
  const { truckDetail: held, dsPhieuXuat, hasLeft } = truck.data ?? {};
  // Read while drawing, because the features add their texts to `Strings.screens` only as the app
  // loads.
  const { comeInCompany, goOutCompany, truckDetail: title } = Strings.screens.truck;
  // Driver, number and note may be null or empty. `Boolean` turns either into `false`, so such a
  // row is left out instead of being drawn without a value.
  return (
    <DocumentScreen
      slice={TruckSlice}
      title={title}
      dataSource={truck}
      rows={
        held && [
          { label: 'Biển số xe', value: plateOf(row.bienSoXe) },
          { label: 'Nội dung', value: row.noiDung },
          { label: 'Giờ vào', value: formatDate(row.gioVaoCongTy, 'HH:mm DD/MM/YYYY') },
          {
            label: 'Trạng thái',
            state: hasLeft ? { name: goOutCompany, tone: 'done' } : { name: comeInCompany, tone: 'waits' },
          },
          Boolean(held.tenLaiXe) && { label: 'Lái xe', value: held.tenLaiXe },
          Boolean(held.soCMT) && { label: 'Số CCCD', value: held.soCMT },
          { label: 'Đơn vị', value: row.tenDonVi },
          Boolean(held.ghiChu) && { label: 'Ghi chú', value: held.ghiChu },
        ]
      }
      heading={
        <>
          <InfoRow name="Hình ảnh" />
          <TruckPhotos listed={row} truck={truck} />
          <InfoRow name="Phiếu xuất" description={dsPhieuXuat?.length === 0 ? 'Chưa có phiếu' : undefined} />
          {isTruckManager() && hasLeft === false && <TruckBillSearch truck={row} />}
        </>
      }
      typed={isTruckManager()}
      lines={dsPhieuXuat}
      emptyText=""
      renderLine={renderBill}
      separator={Divider}
      decisions={[letOut(row)]}
    />
  );
}

const styles = StyleSheet.create({ bill: { minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(10) } });
