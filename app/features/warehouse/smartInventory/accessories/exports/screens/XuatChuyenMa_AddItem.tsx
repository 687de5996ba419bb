/*
 * Shows one line of a convert bill: the texts come from the route's params, and only the issued
 * items are fetched, limited to the material `id_NPL`.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { LineScreen } from '../LineScreen';
import { getExportConvertBillDetail } from '../requests';

export default function XuatChuyenMa_AddItem() {
  // The ids serve the request and the scan. In the rest, `soLuong_Xuat` is the requested quantity,
  // hence its use as `asked`.
  const { id_PhieuXuatKho, id_NPL, id_NPL_Nhap, ...line } = useParams<'XuatChuyenMa_AddItem'>();
  return (
    <LineScreen
      title="Thêm PL chuyển"
      dataSource={useFetch(getExportConvertBillDetail(id_PhieuXuatKho, id_NPL))}
      icon="sync"
      id_NPL={id_NPL}
      name={line.tenChungLoaiVatTu}
      texts={[
        `Xuất: ${line.maHang}`,
        `Nhập: ${line.maHang_Nhap}`,
        `Color: ${line.tenMau_VatTu}`,
        line.tenCo_VatTu && `Size: ${line.tenCo_VatTu}`,
      ]}
      asked={line.soLuong_Xuat}
      onScan={() => navigate('XuatChuyenMa_ScanQRCode', { id_PhieuXuatKho, id_NPL, id_NPL_Nhap })}
    />
  );
}
