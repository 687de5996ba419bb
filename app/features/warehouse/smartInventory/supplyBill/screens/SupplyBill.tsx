/*
 * Shows the supply bills as an endless list that can be searched and filtered by warehouse. The
 * chosen warehouse and the search text form the query, and the rows come back through the slice.
 * Pressing a bill opens its details and passes on the warehouse of the filter.
 */
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { useWarehouse, WarehouseField } from '../../WarehouseField';
import { getInventoryListSupplyBill } from '../requests';
import { SupplyBillSlice } from '../slice';
import type { PhieuXuatKhoItem } from '../types';

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const idOf = (bill: PhieuXuatKhoItem) => bill.id_PhieuXuatKho;

/**
 * The line break belongs to the branch with a receiving warehouse, so a bill without one starts
 * directly with `maHang` and gets no empty line.
 */
const wayOf = ({ tenChiNhanh, ten_KhoNhap }: PhieuXuatKhoItem) =>
  ten_KhoNhap ? phrase`${tenChiNhanh} -> ${ten_KhoNhap}\n` : '';

export default function SupplyBill() {
  const { listPhieuXuatKho, listKho } = useAppSelector(state => state.SupplyBillReducer);
  // Until `ready` is true the screen passes no query, so the list isn't asked for with a warehouse
  // that is still being determined.
  const [kho, setKho, ready] = useWarehouse();
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={SupplyBillSlice}
      title={Strings.screens.Approval.billSupply}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      query={ready ? { ...kho, search } : undefined}
      held={listPhieuXuatKho}
      ask={getInventoryListSupplyBill}
      endless
      idOf={idOf}
      renderItem={({ item }) => (
        <InfoListItem
          leftIcon={<Icon name="document-text-outline" size={28} color={AppColors.orange} />}
          title={item.so_PhieuXuatKho}
          description={`${wayOf(item)}${phrase`${item.maHang}\n- ${item.ten_LoaiXuatKho}`}`}
          topRight={item.tenKhachHang}
          bottomRight={phrase`${formatDate(item.ngay_XuatKho, 'DD/MM/YYYY')}\n${item.tenDayDu_Lap}`}
          onPress={() => navigate('SupplyDetail', { id_PhieuXuatKho: idOf(item), id_Kho: kho.id_Kho })}
        />
      )}
      filters={<WarehouseField items={listKho} value={kho} onChange={setKho} />}
    />
  );
}
