/*
 * Shows one first-version maintenance and lets the user start or complete it. It maps the fetched
 * line to the rows and flags that `MaintenanceScreen` displays, and turns a step there into an
 * update request.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { dayOf } from '../../moments';
import { machineOf } from '../../types';
import { MaintenanceScreen } from '../MaintenanceScreen';
import { getDeviceMantainHistoryDetail, putDeviceMantainHistoryDetail } from '../requests';

/** A maintenance of the first version. */
export default function MantainHistoryDetail() {
  const { id_LichBaoDuong_ChiTiet, machine } = useParams<'MantainHistoryDetail'>();
  const reply = useFetch(getDeviceMantainHistoryDetail(id_LichBaoDuong_ChiTiet));
  // The line is undefined until the reply arrives, which leaves `work` undefined and makes `store`
  // yield no request.
  const { result: held, listNoiDungBaoDuong: jobs = [] } = reply.data ?? {};
  // With only a completion time present, `begun` falls back to it, so both flags are true and the
  // line isn't taken for one still to be started. `store` sends one time field per step: 'begin'
  // sets `thoiGianBatDau`, the other step `thoiGianHoanThanh`, each to the current milliseconds.
  return (
    <MaintenanceScreen
      title="Bảo dưỡng"
      reply={reply}
      work={
        held && {
          machine: machineOf(held, machine),
          note: held.ghiChu,
          jobs,
          // The response may lack the start time of a completed maintenance.
          begun: (held.thoiGianBatDau ?? held.thoiGianHoanThanh) !== undefined,
          ended: held.thoiGianHoanThanh !== undefined,
          rows: [
            { label: 'Ngày kế hoạch', value: dayOf(held.ngayKeHoach) },
            { label: 'Bắt đầu', value: dayOf(held.thoiGianBatDau) },
            { label: 'Kết thúc', value: dayOf(held.thoiGianHoanThanh) },
            { label: 'Người thực hiện', value: held.nguoi_ThucHien },
          ],
        }
      }
      store={(step, note, onStored) =>
        held &&
        putDeviceMantainHistoryDetail(
          held,
          id_LichBaoDuong_ChiTiet,
          { [step === 'begin' ? 'thoiGianBatDau' : 'thoiGianHoanThanh']: Date.now() },
          note,
          onStored,
        )
      }
    />
  );
}
