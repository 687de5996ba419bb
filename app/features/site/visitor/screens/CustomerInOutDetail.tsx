import type { Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';

import { HostRow, HostsHeading } from '../HostRow';
import { getCustomerInOutDetail, putCustomerInOutDetail } from '../requests';
import { MOMENT } from '../rules';
import { CustomerSlice } from '../slice';
import { type AppointmentHostItem, GONE, INSIDE, type VisitRecord } from '../types';

const renderHost = ({ item }: { item: AppointmentHostItem }) => <HostRow host={item} />;

const letOut = (id_TheoDoi: number): Decision<VisitRecord> => ({
  label: 'Xác nhận khách rời đi',
  disabled: ({ trangThai }) => trangThai !== INSIDE,
  question: { title: 'Xác nhận', text: 'Xác nhận khách đã ra cổng', yes: 'Xác nhận', no: 'Hủy' },
  send: (visit, { done }) => putCustomerInOutDetail(visit, id_TheoDoi, GONE, done),
  leaves: true,
});

const time = (moment: string | null | undefined) => formatDate(moment, MOMENT);

export default function CustomerInOutDetail() {
  const { id_TheoDoi } = useParams<'CustomerInOutDetail'>();
  const detail = useFetch(getCustomerInOutDetail(id_TheoDoi));
  const { result: visit, listNguoiTiepKhach } = detail.data ?? {};
  return (
    <DocumentScreen
      slice={CustomerSlice}
      title="Chi tiết khách ra vào"
      dataSource={{ ...detail, data: visit }}
      rows={
        visit && [
          { label: 'Người đại diện', value: visit.nguoiDaiDien },
          { label: 'Chức vụ', value: visit.chucVu },
          { label: 'Tên đơn vị', value: visit.tenDonVi },
          { label: 'Thời gian', value: time(visit.thoiGian) },
          { label: 'Địa điểm', value: visit.diaDiem },
          { label: 'Nội dung', value: visit.noiDung },
          { label: 'Số lượng khách', value: visit.soLuongKhach },
          { label: 'Biển số xe', value: visit.bienSoXe },
          { label: 'Khu vực', value: visit.ten_KhuVuc },
          { label: 'Giờ vào', value: time(visit.thoiGianVao) },
          visit.thoiGianRa != null && { label: 'Giờ ra', value: time(visit.thoiGianRa) },
        ]
      }
      heading={<HostsHeading hosts={listNguoiTiepKhach} />}
      lines={listNguoiTiepKhach}
      emptyText=""
      renderLine={renderHost}
      decisions={[letOut(id_TheoDoi)]}
    />
  );
}
