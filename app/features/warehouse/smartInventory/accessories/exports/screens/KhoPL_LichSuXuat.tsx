/*
 * Shows the records of issued accessories in a plain list, for one item or for all. The route's
 * params go straight into the request, and `useFetch` supplies both the rows and the state that
 * the list gets as `dataSource`.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';

import { QuantityCircle } from '../../../rows/RollRow';
import { getListTruyVetPL } from '../requests';
import type { ExportRecord } from '../types';

/**
 * Kept outside the component, as it depends on the record alone. The line break in `topRight` puts
 * the kind of issue above the time.
 */
const renderRecord = ({ item }: { item: ExportRecord }) => (
  <InfoListItem
    leftIcon={<QuantityCircle value={item.soLuong_Xuat} />}
    title={item.so_LenhCap}
    description={[
      item.maHang,
      item.tenChungLoaiVatTu,
      `Color: ${item.tenMau_VatTu}`,
      `Size: ${item.tenCo_VatTu}`,
    ].join('\n')}
    topRight={`${item.ten_LoaiXuatKho}\n${formatDate(item.ngay_Lap, 'HH:mm DD/MM/YYYY')}`}
    bottomRight={item.hoTen}
  />
);

/** History of issued accessories: when, and by whom. */
export default function KhoPL_LichSuXuat() {
  // The menu entry passes no params, so the query is undefined and the history isn't limited to an
  // item.
  const history = useFetch(getListTruyVetPL(useParams<'KhoPL_LichSuXuat'>()));
  return (
    <FeatureScreen title="Lịch sử xuất phụ liệu">
      <AppFlatList
        data={history.data?.result}
        renderItem={renderRecord}
        renderItemSeparator={Divider}
        dataSource={history}
      />
    </FeatureScreen>
  );
}
