import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { BillsScreen } from '../../bills/BillsScreen';
import { getListRequestProvidingAttachment } from '../requests';
import { SupplySlice } from '../slices';
import type { SupplyOrder } from '../types';

const idOf = ({ id_LenhCap }: SupplyOrder) => id_LenhCap;

export default function XuatSanXuat() {
  const { listRequestProviding, listKho } = useAppSelector(state => state.Xuat_SanXuat_Reducer);
  return (
    <BillsScreen
      slice={SupplySlice}
      title="Xuất lên chuyển may"
      bills={listRequestProviding}
      listKho={listKho}
      ask={getListRequestProvidingAttachment}
      idOf={idOf}
      describe={order => ({
        title: order.so_LenhCap,
        description: `${order.maHang}\nĐã cấp: ${formatNumber(order.soLuong_DaCap) || 0} / ${formatNumber(order.soLuong_YeuCau) || 0}`,
        topRight: order.tenKhachHang,
        bottomRight: formatDate(order.ngay_Cap, 'DD/MM/YYYY'),
      })}
      onOpen={({ id_LenhCap, so_LenhCap }, { id_Kho }) =>
        navigate('XuatSanXuat_Detail', { id_LenhCap, id_Kho, so_LenhCap })
      }
    />
  );
}
