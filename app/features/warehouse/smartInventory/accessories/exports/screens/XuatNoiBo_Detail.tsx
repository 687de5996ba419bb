import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { BillScreen } from '../BillScreen';
import { getExportInternalTransferBillDetail } from '../requests';
import { amounts, billRows } from '../rules';

/** Bill on which accessories go to another warehouse. */
export default function XuatNoiBo_Detail() {
  const { id_PhieuXuatKho, id_Kho } = useParams<'XuatNoiBo_Detail'>();
  const bill = useFetch(getExportInternalTransferBillDetail(id_PhieuXuatKho, 0));
  return (
    <BillScreen
      title="Chi tiết xuất nội bộ"
      dataSource={bill}
      rows={bill.data && billRows(bill.data.result)}
      lines={bill.data?.phieuXuat_ChiTiet}
      amountsOf={line => amounts(line.soLuong_LenhXuat, line.soLuong_DaXuat)}
      id_Kho={id_Kho}
      onPress={({ id_NPL, id_NPL_Nhap, id_LenhXuatNPL }) =>
        navigate('XuatNoiBo_ScanQRCode', { id_PhieuXuatKho, id_NPL, id_NPL_Nhap, id_LenhXuatNPL })
      }
      onOpen={line => navigate('XuatNoiBo_AddItem', { ...line, id_PhieuXuatKho })}
      onScan={() => navigate('XuatNoiBo_ScanQRCode', { id_PhieuXuatKho })}
    />
  );
}
