import { useRef } from 'react';

import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { gathered } from '@/components/scan/gathered';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';

import { insertExport, listDetailExport } from '../requests';
import { RollScan } from '../RollScan';
import { idOfRoll, isIssued, issueRefusal } from '../rules';
import type { CottonExportDetail, ScannedRoll } from '../types';
import { useRollsNow } from '../useRollsNow';

/** Scans rolls of one type that a bill orders, and puts them on the bill. */
export default function ScanQRCodeExport() {
  const { id_XuatKho_ThanhPham, id_LoaiVatTu } = useParams<'ScanQRCodeExport'>();
  const leave = useCloseScreen();
  const ask = useLoadOnDemand();
  const { value, change, reset, sending, submit } = useForm(
    { rolls: [] as ScannedRoll[] },
    {
      send: ({ rolls }) =>
        insertExport(
          { id_XuatKho_ThanhPham, rolls: rolls.map(idOfRoll) },
          () => void dialogs.tell('SUCCESS', 'Xuất thành công!', 'success').then(leave),
        ),
    },
  );
  const { rolls } = value;

  /** Bill with its ordered types and rolls. Loaded with the first scan or, if that fails, the next one. */
  const bill = useRef<CottonExportDetail>(undefined);
  useRollsNow(rolls, {
    isDone: roll => roll.id_XuatKho_ThanhPham === id_XuatKho_ThanhPham,
    done: 'đã có trên phiếu',
    change: next => {
      bill.current = undefined;
      reset(held => ({ rolls: next(held.rolls) }));
    },
  });
  const readBill = async () => {
    if (!bill.current)
      await ask(
        listDetailExport(id_XuatKho_ThanhPham, reply => {
          bill.current = reply;
        }),
      );
    return bill.current !== undefined;
  };
  const take = (roll: ScannedRoll) => {
    const refusal = bill.current && issueRefusal(roll, id_LoaiVatTu, bill.current, rolls);
    if (refusal) void dialogs.tell('Thông báo', refusal, 'warning');
    else change(held => ({ rolls: gathered(held.rolls, [roll], idOfRoll) }));
  };
  return (
    <RollScan
      rolls={rolls}
      prepare={readBill}
      onFound={take}
      onTakeOut={({ id }) => change(held => ({ rolls: held.rolls.filter(roll => roll.id !== id) }))}
      button={{
        label: `Xuất ${rolls.length} cây`,
        disabled: sending || !rolls.length || rolls.some(isIssued),
        waits: true,
        onPress: () => submit(),
      }}
    />
  );
}
