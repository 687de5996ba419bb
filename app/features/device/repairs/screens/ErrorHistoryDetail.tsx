import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { momentOf } from '../../moments';
import { machineOf } from '../../types';
import { RepairScreen } from '../RepairScreen';
import { deleteSuaChuaCapPhuTung, getDeviceErrorHistoryDetail, putDeviceFixErrorSuccess } from '../requests';
import { stageOfRequest, stateOf } from '../stages';

const stateIds = { begun: 16, done: 17 };

/** A repair of the first version. */
export default function ErrorHistoryDetail() {
  const { id_YeuCau, machine } = useParams<'ErrorHistoryDetail'>();
  const reply = useFetch(getDeviceErrorHistoryDetail(id_YeuCau));
  const { result: held, listCapPhuTung: parts = [] } = reply.data ?? {};
  const stage = stageOfRequest(held?.iddmTrangThai ?? 0);
  return (
    <RepairScreen
      title="Chi tiết sửa chữa"
      id={id_YeuCau}
      reply={reply}
      work={
        held && {
          machine: machineOf(held, machine),
          stage,
          note: held.ghiChu,
          parts,
          rows: [
            { label: 'Mô tả lỗi', value: held.moTaLoi },
            { label: 'Thời gian báo lỗi', value: momentOf(held.thoiGianYeuCau) },
            { label: 'Vị trí', value: held.tenViTri },
            { label: 'Người sử dụng', value: held.hoTenNhanVien },
            { label: 'Trạng thái', state: stateOf(held.tenTrangThai, stage) },
            { label: 'Hoàn thành', value: momentOf(held.th_ThoiGianHoanThanh) },
          ],
        }
      }
      begin="Bắt đầu sửa"
      finish="Hoàn thành"
      note={{ label: 'Ghi chú' }}
      store={(next, note, onStored) => held && putDeviceFixErrorSuccess(held, stateIds[next], note, onStored)}
      quantityOf={({ khoiLuong }) => khoiLuong}
      onAddPart={() =>
        held && navigate('CreateCapPhuTung', { repair: held, machine: machineOf(held, machine) })
      }
      remove={({ id_CapPhuTung }, onRemoved) =>
        deleteSuaChuaCapPhuTung({ id_YeuCau, id_CapPhuTung }, onRemoved)
      }
    />
  );
}
