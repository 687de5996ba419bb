import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';

import { deviceDecisions, transferKind } from '../decisions';
import { DocumentDetail } from '../DocumentDetail';
import { getDeviceTransferDetail } from '../requests';
import type { DieuChuyenThietBiItem } from '../types';

const rows = (transfer: DieuChuyenThietBiItem) => [
  { icon: 'briefcase', label: 'Số quyết định', value: transfer.soQuyetDinh },
  { icon: 'book', label: 'Nội dung', value: transfer.tieuDe },
  { icon: 'ios-home', label: 'Nơi đi', value: transfer.tenChiNhanhGui },
  { icon: 'md-paper-plane', label: 'Nơi đến', value: transfer.tenChiNhanhNhan },
  { icon: 'ios-arrow-redo', label: 'Kho gửi', value: transfer.tenKhoGui },
  { icon: 'ios-arrow-undo', label: 'Kho nhận', value: transfer.tenKhoNhan },
  { icon: 'ios-clipboard', label: 'Loại ĐC', value: transfer.tenLoaiDieuChuyen },
  { icon: 'calendar', label: 'Ngày lập', value: formatDate(transfer.ngayLap, 'DD/MM/YYYY') },
  { icon: 'person', label: 'Người lập', value: transfer.tenDayDu },
];

export default function DeviceTransferDetail() {
  const params = useParams<'DeviceTransferDetail'>();
  const detail = useFetch(getDeviceTransferDetail(params));
  const { result, listTaiSan = [], listPheDuyet = [] } = detail.data ?? {};
  return (
    <DocumentDetail
      title="Chi tiết điều chuyển"
      dataSource={{ ...detail, data: result }}
      rows={rows}
      assets={listTaiSan}
      widths={[30, 30, 25, 15]}
      levels={listPheDuyet}
      decisions={deviceDecisions(transferKind, listPheDuyet)}
    />
  );
}
