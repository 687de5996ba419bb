import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { ExportScan } from '../ExportScan';
import { getExportInternalTransferBillDetail, postExportInternalTransferBillDetail } from '../requests';
import { isAskedFor } from '../rules';

/** Scans accessories that go to another warehouse. */
export default function XuatNoiBo_ScanQRCode() {
  const { id_PhieuXuatKho, id_NPL_Nhap, id_LenhXuatNPL } = useParams<'XuatNoiBo_ScanQRCode'>();
  const bill = useFetch(getExportInternalTransferBillDetail(id_PhieuXuatKho, 0));
  return (
    <ExportScan
      dataSource={bill}
      about={bill.data?.result.so_PhieuXuatKho}
      warningOf={item =>
        isAskedFor(item, bill.data?.phieuXuat_ChiTiet) ? undefined : 'Phụ liệu không hợp lệ!'
      }
      refusal="Nhập quá số lượng thực tế"
      needsQuantity
      send={(items, onSuccess) =>
        postExportInternalTransferBillDetail(
          {
            id_PhieuXuatKho,
            listXuatKho: items.map(item => ({
              ...item,
              id_NPL_Nhap: id_NPL_Nhap ?? item.id_NPL,
              id_LenhXuatNPL,
            })),
          },
          onSuccess,
        )
      }
    />
  );
}
