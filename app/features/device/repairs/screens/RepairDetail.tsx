import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { momentOf } from '../../moments';
import { machineOf } from '../../types';
import { RepairScreen } from '../RepairScreen';
import { deleteCapPhuTung, getRepairDetail, putRepairDetail } from '../requests';
import { stageOfRepair, stateOf } from '../stages';

const stateIds = { begun: 2, done: 3 };

/** Repair of the second version, which includes a comment by quality control. */
export default function RepairDetail() {
  const { machine, ...repair } = useParams<'RepairDetail'>();
  const reply = useFetch(getRepairDetail(repair));
  const { result: held, listSuaChua_PhuTung: parts = [] } = reply.data ?? {};
  const stage = stageOfRepair(held?.trangThai ?? 0);
  return (
    <RepairScreen
      title="Chi tiết sửa chữa (v2)"
      id={repair.id_SuaChua}
      reply={reply}
      work={
        held && {
          machine: machineOf(held, machine),
          stage,
          note: held.xacNhan_QC,
          parts,
          rows: [
            { label: 'Lỗi thường gặp', value: held.loiThuongGap },
            { label: 'Vị trí', value: held.tenViTri },
            { label: 'Thời gian báo lỗi', value: momentOf(held.thoiGianYeuCau) },
            { label: 'Trạng thái', state: stateOf(held.ten_TrangThai, stage) },
            { label: 'Tiếp nhận', value: momentOf(held.thoiGianBatDau) },
            { label: 'Hoàn thành', value: momentOf(held.thoiGianKetThuc) },
            ...(held.xacNhan_QC ? [{ label: 'QC xác nhận', value: held.xacNhan_QC }] : []),
          ],
        }
      }
      begin="Tiếp nhận"
      finish="Hoàn thành"
      note={{ label: 'QC xác nhận', inSheet: true }}
      store={(next, typed, onStored) =>
        held &&
        putRepairDetail(held, repair, stateIds[next], typed, answer => {
          reply.change(now => ({ ...now, result: { ...now.result, xacNhan_QC: typed.note } }));
          onStored(answer);
        })
      }
      quantityOf={({ soLuong_ThucTe }) => soLuong_ThucTe}
      onAddPart={() => navigate('CreateCapPhuTungV2', { repair, machine: held && machineOf(held, machine) })}
      remove={({ id_SuaChua_PT }, onRemoved) => deleteCapPhuTung({ id_SuaChua_PT }, onRemoved)}
    />
  );
}
