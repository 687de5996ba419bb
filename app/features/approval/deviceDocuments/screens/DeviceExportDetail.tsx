import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { deviceDecisions, exportBillKind } from '../decisions';
import { DocumentDetail } from '../DocumentDetail';
import { getDeviceExportBillDetail } from '../requests';
import type { PhieuXuatThietBiItem } from '../types';

const rows = (bill: PhieuXuatThietBiItem) => [
  { icon: 'newspaper', label: 'Số phiếu xuất', value: bill.soPhieuXuat },
  { icon: 'book', label: 'Loại phiếu xuất', value: bill.tenLoaiPhieuXuat },
  !!bill.soQuyetDinh && {
    icon: 'sync-circle',
    label: 'Số quyết định',
    value: bill.soQuyetDinh,
    onPress: () => navigate('DeviceTransferDetail', { id_QuyetDinh: bill.idQuyetDinhDieuChuyen! }),
  },
  { icon: 'ios-home', label: 'Nơi đi', value: bill.tenKho },
  { icon: 'md-paper-plane', label: 'Nơi đến', value: bill.tenChiNhanh },
  { icon: 'book', label: 'Lý do', value: bill.lyDo },
  { icon: 'calendar', label: 'Ngày lập', value: formatDate(bill.ngayXuat, 'DD/MM/YYYY') },
  { icon: 'person', label: 'Người lập', value: bill.tenNguoiTao },
];

export default function DeviceExportDetail() {
  const params = useParams<'DeviceExportDetail'>();
  const detail = useFetch(getDeviceExportBillDetail(params));
  const { result, listPhieuXuatChiTiet = [], listPheDuyet = [] } = detail.data ?? {};
  return (
    <DocumentDetail
      title="Chi tiết phiếu xuất thiết bị"
      dataSource={{ ...detail, data: result }}
      rows={rows}
      assets={listPhieuXuatChiTiet}
      widths={[35, 25, 25, 15]}
      formatTotal={formatNumber}
      levels={listPheDuyet}
      decisions={deviceDecisions(exportBillKind, listPheDuyet)}
    />
  );
}
