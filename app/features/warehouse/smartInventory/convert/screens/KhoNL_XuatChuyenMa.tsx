/*
 * Lists the transfer notes of a warehouse page by page and opens the one that is tapped. The
 * warehouse and the search text form the query; `getListBillConvert` asks for the notes, and the
 * list shown is the one held in the store, next to the warehouses to choose from.
 */
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { useWarehouse, WarehouseField } from '../../WarehouseField';
import { getListBillConvert } from '../requests';
import { ConvertSlice } from '../slice';
import type { PhieuXuatChuyenItem } from '../types';

const idOf = (note: PhieuXuatChuyenItem) => note.id_PhieuXuatKho;

/**
 * Stands outside the component, so the list gets the same function at each render.
 */
const renderNote = ({ item }: { item: PhieuXuatChuyenItem }) => (
  <InfoListItem
    leftIcon={<Icon name="swap-horizontal-outline" size={28} color={AppColors.orange} />}
    title={item.so_PhieuXuatKho}
    description={phrase`${item.maHang}\n- ${item.ten_LoaiXuatKho}`}
    topRight={item.tenKhachHang}
    bottomRight={phrase`${formatDate(item.ngay_XuatKho, 'DD/MM/YYYY')}\n${item.tenDayDu_Lap}`}
    onPress={() => navigate('KhoNL_ChuyenMa_Detail', { id_PhieuXuatKho: idOf(item) })}
  />
);

export default function KhoNL_XuatChuyenMa() {
  const { listPhieuXuatChuyen, listKho } = useAppSelector(state => state.KhoNL_XuatChuyenMa_Reducer);
  const [kho, setKho, ready] = useWarehouse();
  const { search, props } = useSearch('submit');
  // The query is undefined until `useWarehouse` reports that it is ready, so `kho.id_Kho` isn't
  // read for a request before that.
  return (
    <PagedListScreen
      slice={ConvertSlice}
      title="Xuất chuyển mã hàng"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      query={ready ? { search, id_Kho: kho.id_Kho } : undefined}
      held={listPhieuXuatChuyen}
      ask={getListBillConvert}
      idOf={idOf}
      renderItem={renderNote}
      filters={<WarehouseField items={listKho} value={kho} onChange={setKho} />}
    />
  );
}
