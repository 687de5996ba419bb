import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { ExportScan } from '../ExportScan';
import { getExportConvertBillDetail, postExportConvertBillDetail } from '../requests';

/** Scans accessories that become those of another item. */
export default function XuatChuyenMa_ScanQRCode() {
  const { id_PhieuXuatKho, id_NPL, id_NPL_Nhap } = useParams<'XuatChuyenMa_ScanQRCode'>();
  const bill = useFetch(getExportConvertBillDetail(id_PhieuXuatKho, id_NPL));
  return (
    <ExportScan
      dataSource={bill}
      about={bill.data?.result.so_PhieuXuatKho}
      warningOf={item => (item.id_NPL === id_NPL ? undefined : 'Phụ liệu không hợp lệ!')}
      refusal="Nhập quá số lượng thực tế"
      send={(items, onSuccess) =>
        postExportConvertBillDetail(
          { id_PhieuXuatKho, id_NPL_Nhap, listXuatChuyen: items.map(item => ({ ...item, id_NPL })) },
          onSuccess,
        )
      }
    />
  );
}
