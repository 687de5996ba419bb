import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { BillScreen } from '../BillScreen';
import { getRequestProvidingAttachmentDetail } from '../requests';
import { amounts } from '../rules';

/** Order of a sewing line for accessories. */
export default function XuatSanXuat_Detail() {
  const { id_LenhCap, id_Kho, so_LenhCap } = useParams<'XuatSanXuat_Detail'>();
  const order = useFetch(getRequestProvidingAttachmentDetail(id_LenhCap, 0));
  const { result, listLenhCap_ChiTiet } = order.data ?? {};
  return (
    <BillScreen
      title={so_LenhCap}
      dataSource={order}
      rows={
        result && [
          { label: 'Tên khách hàng', value: result.tenKhachHang },
          { label: 'Số lệnh cấp', value: result.so_LenhCap },
          { label: 'Mã hàng', value: result.maHang },
          { label: 'Ngày cấp', value: formatDate(result.ngay_Cap, 'DD/MM/YYYY') },
          { label: 'SL yêu cầu', value: formatNumber(result.soLuong_YeuCau) },
          { label: 'SL đã cấp', value: formatNumber(result.soLuong_DaCap) },
        ]
      }
      lines={listLenhCap_ChiTiet}
      amountsOf={line => amounts(line.soLuong_VatTu, line.soLuong_Xuat)}
      id_Kho={id_Kho}
      onPress={({ id_NPL }) => navigate('XuatSanXuat_ScanQRCode', { id_LenhCap, id_NPL })}
      onOpen={line => navigate('XuatSanXuat_ItemDetail', { ...line, id_LenhCap })}
      onScan={() => navigate('XuatSanXuat_ScanQRCode', { id_LenhCap })}
    />
  );
}
