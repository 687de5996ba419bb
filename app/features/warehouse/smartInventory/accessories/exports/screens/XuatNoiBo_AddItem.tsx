import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { LineScreen } from '../LineScreen';
import { getExportInternalTransferBillDetail } from '../requests';

export default function XuatNoiBo_AddItem() {
  const { id_PhieuXuatKho, id_NPL, id_NPL_Nhap, id_LenhXuatNPL, ...line } = useParams<'XuatNoiBo_AddItem'>();
  return (
    <LineScreen
      title="Thêm PL chuyển"
      dataSource={useFetch(getExportInternalTransferBillDetail(id_PhieuXuatKho, id_NPL))}
      icon="sync"
      id_NPL={id_NPL}
      name={line.tenChungLoaiVatTu}
      texts={[
        `MH: ${line.maHang}`,
        `Color: ${line.tenMau_VatTu}`,
        line.tenCo_VatTu && `Size: ${line.tenCo_VatTu}`,
      ]}
      asked={line.soLuong_LenhXuat}
      onScan={() =>
        navigate('XuatNoiBo_ScanQRCode', { id_PhieuXuatKho, id_NPL, id_NPL_Nhap, id_LenhXuatNPL })
      }
    />
  );
}
