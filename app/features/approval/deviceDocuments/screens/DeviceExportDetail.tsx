import { useRecord } from '@/components/documents/useRecord';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { getDeviceExportBillDetail } from '../actions';
import { deviceDecisions, exportBillKind } from '../decisions';
import type { PhieuXuatThietBiItem } from '../types';
import { DocumentDetail } from './DocumentDetail';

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
  const { exportBill, listPhieuXuatChiTiet, listPheDuyetPhieuXuat } = useAppSelector(
    state => state.DeviceTransferReducer,
  );
  return (
    <DocumentDetail
      title="Chi tiết phiếu xuất thiết bị"
      record={useRecord(exportBill, params.id_PhieuXuat, held => held.id_PhieuXuat)}
      load={getDeviceExportBillDetail(params)}
      reloads
      rows={rows}
      assets={listPhieuXuatChiTiet}
      widths={[35, 25, 25, 15]}
      formatTotal={formatNumber}
      levels={listPheDuyetPhieuXuat}
      decisions={deviceDecisions(exportBillKind, listPheDuyetPhieuXuat)}
    />
  );
}
