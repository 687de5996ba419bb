import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { ExportScan } from '../ExportScan';
import { getRequestProvidingAttachmentDetail, postRequestProvidingAttachmentDetail } from '../requests';
import { isAskedFor } from '../rules';

/** Scans accessories that go to a sewing line. */
export default function XuatSanXuat_ScanQRCode() {
  const { id_LenhCap, id_NPL } = useParams<'XuatSanXuat_ScanQRCode'>();
  const order = useFetch(getRequestProvidingAttachmentDetail(id_LenhCap, 0));
  return (
    <ExportScan
      dataSource={order}
      about={order.data?.result.so_LenhCap}
      warningOf={item =>
        id_NPL === undefined
          ? isAskedFor(item, order.data?.listLenhCap_ChiTiet)
            ? undefined
            : 'Phụ liệu không có trong lệnh cấp'
          : item.id_NPL === id_NPL
            ? undefined
            : 'Phụ liệu không chính xác'
      }
      refusal="Nhập quá số lượng trong thùng"
      send={(items, onSuccess) =>
        postRequestProvidingAttachmentDetail(
          {
            id_LenhCap,
            listXuatKho: items.map(item => ({ ...item, id_NPL: id_NPL ?? item.id_NPL })),
          },
          onSuccess,
        )
      }
    />
  );
}
