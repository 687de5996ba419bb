/*
 * Shows the fields of one contribution and offers to delete it while it isn't part of a closing.
 * The ID from the route serves both the fetch and the deletion. The reply wraps the contribution
 * in `result`, which is unpacked once and then feeds the heading, the rows and the state. The
 * right to update decides which of two delete buttons is built: one that asks and sends, or one
 * that explains the refusal.
 */
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { codeFirst } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import { canUpdateListContributor } from '../permissions';
import { deleteNuoiPiDetail, getNuoiPiDetail } from '../requests';
import { money, nameOf } from '../rules';
import { NuoiPiSlice } from '../slice';

/** One contribution, which can be taken out until it is closed. */
export default function NuoiPi_Detail() {
  const { id_NuoiPi } = useParams<'NuoiPi_Detail'>();
  const detail = useFetch(getNuoiPiDetail(id_NuoiPi));
  const reply = detail.data?.result;
  // Also true while nothing has been loaded; the row that shows this state waits for `reply`.
  const isOpen = !reply?.chot;
  // Department, name and position are left out when they are empty, as a contribution may be from
  // a whole unit: the comparison then gives `false` in place of a row. The amounts have no such
  // condition, so an amount of 0 still gets its row.
  return (
    <DocumentScreen
      slice={NuoiPiSlice}
      title="Chi tiết"
      about={reply && nameOf(reply)}
      dataSource={{ ...detail, data: reply }}
      iconColor={AppColors.secondary2}
      rows={
        reply && [
          { label: 'Ngày đóng góp', value: formatDate(reply.ngay_NuoiPi, 'DD/MM/YYYY'), icon: 'calendar' },
          { label: 'Tên đơn vị', value: reply.tenDonVi, icon: 'home' },
          reply.tenPhongBan !== '' && { label: 'Tên phòng ban', value: reply.tenPhongBan, icon: 'location' },
          reply.hoTen !== '' && { label: 'Họ tên', value: reply.hoTen, icon: 'person' },
          reply.tenChucVu !== '' && { label: 'Chức vụ', value: reply.tenChucVu, icon: 'card' },
          { label: 'Lỗi', value: reply.ten_LoiThuongGap, icon: 'hand-left' },
          { label: 'Số tiền thu', value: money(reply.soTien_Thu), icon: 'cash' },
          { label: 'Số tiền chi', value: money(reply.soTien_Chi), icon: 'cash' },
          { label: 'Ghi chú', value: reply.ghiChu, icon: 'document-text' },
          { label: 'Người lập', value: reply.hoTen_NguoiLap, icon: 'person' },
          {
            label: 'Thời gian lập',
            value: formatDate(reply.thoiGian_Lap, 'HH:mm DD/MM/YYYY'),
            icon: 'timer',
          },
          {
            label: 'Trạng thái chốt',
            icon: isOpen ? 'lock-open' : 'lock-closed',
            state: isOpen ? { name: 'Chưa chốt', tone: 'waits' } : { name: 'Đã chốt', tone: 'done' },
          },
        ]
      }
      decisions={[
        canUpdateListContributor()
          ? {
              label: 'Xóa',
              role: 'refuse',
              visible: () => isOpen,
              question: { title: 'Cảnh báo', text: 'Bạn muốn xóa?', yes: 'Xóa' },
              // The answer of the server is handed to the screen's own `tell`, so the message is
              // shown by `DocumentScreen` and not here.
              send: (held, { tell }) =>
                deleteNuoiPiDetail(held, id_NuoiPi, answer => tell(codeFirst(answer))),
              leaves: true,
            }
          : {
              label: 'Xóa',
              role: 'refuse',
              // Same condition as for those with the right, so the button is there for both until
              // the contribution is closed.
              visible: () => isOpen,
              // Nothing is sent from here; the press just tells that the account lacks the right.
              open: () => void dialogs.tell('Lỗi', 'Tài khoản chưa được phân quyền', 'error'),
            },
      ]}
    />
  );
}
