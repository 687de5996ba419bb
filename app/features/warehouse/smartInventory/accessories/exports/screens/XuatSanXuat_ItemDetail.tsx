import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { LineScreen } from '../LineScreen';
import { getRequestProvidingAttachmentDetail } from '../requests';

export default function XuatSanXuat_ItemDetail() {
  const { id_LenhCap, id_NPL, ...line } = useParams<'XuatSanXuat_ItemDetail'>();
  return (
    <LineScreen
      title={line.tenQuyCach || line.tenChungLoaiVatTu}
      dataSource={useFetch(getRequestProvidingAttachmentDetail(id_LenhCap, id_NPL))}
      icon="help-buoy-outline"
      id_NPL={id_NPL}
      name={line.tenChungLoaiVatTu}
      texts={[
        line.tenQuyCach,
        `Color: ${line.tenMau_VatTu}`,
        line.tenCo_VatTu && `Size: ${line.tenCo_VatTu}`,
        line.ghiChu,
      ]}
      asked={line.soLuong_VatTu}
      unit={line.donViTinh}
      onScan={() => navigate('XuatSanXuat_ScanQRCode', { id_LenhCap, id_NPL })}
    />
  );
}
