/*
 * Shows one maintenance with its jobs and spare parts, and lets the user start or complete it, add
 * parts and remove them. The fetched reply feeds both the shared `MaintenanceScreen` and the part
 * lines below it. Adding parts first loads the catalogue for the machine group; a catalogue with
 * entries is stored in `offered`, which opens the sheet. Removing or storing parts reloads the
 * same reply, so the lines come from the server again.
 */
import { useState } from 'react';

import { codeFirst } from '@/components/documents/showServerMessage';
import { useAsOpened } from '@/components/hooks/useAsOpened';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { InfoRow } from '@/components/rows/InfoRow';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { formatNumber } from '@/utils/numbers';

import { dayOf } from '../../moments';
import { PartLine } from '../../PartLine';
import { machineOf } from '../../types';
import { MaintenanceScreen } from '../MaintenanceScreen';
import { PartSheet } from '../PartSheet';
import {
  deleteLinhKienBaoDuong,
  getListLinhKienBaoDuong,
  getMantainDetailVersionSecond,
  putMantainDetailVersionSecond,
} from '../requests';
import type { NeededPart, OfferedPart } from '../types';

/** A maintenance of the second version, with the spare parts it takes. */
export default function MantainDetailV2() {
  // `machine` is split off so that `id` holds just the two fields that the requests take.
  const { machine, ...id } = useParams<'MantainDetailV2'>();
  const reply = useFetch(getMantainDetailVersionSecond(id));
  // Until the reply arrives, `held` is undefined and both lists are empty, so the code below can
  // map over them.
  const { result: held, listCongViec: jobs = [], listLinhKienYeuCau: parts = [] } = reply.data ?? {};
  const ask = useLoadOnDemand();
  // Also serves as the open flag of the sheet: undefined means closed.
  const [offered, setOffered] = useState<OfferedPart[]>();
  // The sheet is given `opened` instead of the current `held`, and appears only once both `opened`
  // and `offered` are there.
  const opened = useAsOpened(held, offered !== undefined);
  // An empty catalogue leads to a message and leaves `offered` as it was, so the sheet never opens
  // without parts.
  const offer = (catalogue: OfferedPart[]) =>
    catalogue.length
      ? setOffered(catalogue)
      : void dialogs.tell('Lỗi', 'Không tìm thấy phụ tùng thay thế', 'error');
  const remove = async (part: NeededPart) => {
    if (await dialogs.ask('Cảnh báo', 'Xác nhận xóa linh kiện', ['Xóa', 'Cancel']))
      dispatch(deleteLinhKienBaoDuong(part, reply.reload));
  };
  // A maintenance counts as begun or ended as soon as the matching time is present. `store` fills
  // just one of them with the current milliseconds: the step 'begin' gives `{ batDauBD:
  // 1700000000000 }`, the other step sets `ketThucBD`. It yields no request while nothing is
  // loaded.
  return (
    <MaintenanceScreen
      title="Bảo dưỡng chi tiết"
      reply={reply}
      told={codeFirst}
      work={
        held && {
          machine: machineOf(held, machine),
          note: held.ghiChu,
          jobs,
          begun: held.batDauBD !== undefined,
          ended: held.ketThucBD !== undefined,
          rows: [
            { label: 'Cấp bảo dưỡng', value: held.capBD },
            { label: 'Ngày kế hoạch', value: dayOf(held.ngayBaoDuong) },
            { label: 'Bắt đầu', value: dayOf(held.batDauBD) },
            { label: 'Kết thúc', value: dayOf(held.ketThucBD) },
            { label: 'Phụ tùng thay', value: formatNumber(held.soLuongYC) },
            { label: 'Người thực hiện', value: held.hoTen_NhanVienBD },
          ],
        }
      }
      store={(step, note, onStored) =>
        held &&
        putMantainDetailVersionSecond(
          held,
          id,
          { [step === 'begin' ? 'batDauBD' : 'ketThucBD']: Date.now() },
          note,
          onStored,
        )
      }
    >
      <InfoRow
        name="Phụ tùng thay thế:"
        description="Thêm phụ tùng"
        onPressDescription={() =>
          held && void ask(getListLinhKienBaoDuong(held.id_NhomTaiSan, ({ result }) => offer(result)))
        }
      />
      {parts.map((part, index) => (
        <PartLine key={index} part={part} quantity={part.soLuongYC} onRemove={() => void remove(part)} />
      ))}
      {opened && offered && (
        <PartSheet
          id={id}
          maintenance={opened}
          offered={offered}
          // Closes only this sheet: the user may have opened a new one before the parts were saved.
          onClose={() => setOffered(open => (open === offered ? undefined : open))}
          onStored={reply.reload}
        />
      )}
    </MaintenanceScreen>
  );
}
