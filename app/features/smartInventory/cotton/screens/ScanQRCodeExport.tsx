/*
 * Collects scanned rolls in a form and issues them on one bill in a single request. A label first
 * makes sure that the bill's details are there, then the roll is looked up, and only a roll
 * without a refusal joins the list. The rolls stay local to this screen until they are submitted;
 * success is told first, and the screen is left after that.
 */
import { useRef } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useAsk } from '@/components/hooks/useAsk';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { gathered } from '@/components/scan/gathered';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';

import { insertExport, listDetailExport } from '../requests';
import { codeOf, issueRefusal } from '../rules';
import { CottonDiagramSlice } from '../slice';
import type { CottonExportDetail, CottonRoll } from '../types';
import { useRollScan } from '../useRollScan';

/** Gathers rolls of one type that a bill orders, and puts them on it. */
export default function ScanQRCodeExport() {
  const { id_XuatKho_ThanhPham, id_LoaiVatTu } = useParams<'ScanQRCodeExport'>();
  const leave = useLeave();
  const ask = useAsk();
  const scan = useRollScan();
  const { value, change, sending, submit } = useForm(
    { rolls: [] as CottonRoll[] },
    {
      // Only the ids are sent; the whole rolls are held for the count and for recognising labels
      // already read.
      send: ({ rolls }) =>
        insertExport(
          { id_XuatKho_ThanhPham, rolls: rolls.map(({ id }) => id) },
          () => void dialogs.tell('SUCCESS', 'Xuất thành công!', 'success').then(leave),
        ),
    },
  );
  const { rolls } = value;

  /** What it orders and has already; read with the first label, and with the next where that failed. */
  const bill = useRef<CottonExportDetail>(undefined);
  const take = async (code: string) => {
    // Awaited before the roll is looked up, because the check below needs the bill. Once it is
    // held, later labels skip this request.
    if (!bill.current)
      await ask(
        listDetailExport(id_XuatKho_ThanhPham, reply => {
          bill.current = reply;
        }),
      );
    const known = bill.current;
    // Still empty when the request brought no reply; this label is then dropped and has to be read
    // again.
    if (!known) return;
    await scan(code, roll => {
      // Judged against the bill as well as the rolls already gathered, which are not on the bill
      // yet.
      const refusal = issueRefusal(roll, id_LoaiVatTu, known, rolls);
      // Builds on the list the form holds at that moment, with the roll's id telling rolls apart.
      if (refusal) void dialogs.tell('Thông báo', refusal, 'warning');
      else change(held => ({ rolls: gathered(held.rolls, [roll], ({ id }) => id) }));
    });
  };
  return (
    <GatherScreen
      slice={CottonDiagramSlice}
      title="Quét QRCode"
      count={rolls.length}
      unit="cây"
      isHeld={code => rolls.some(roll => codeOf(roll) === code)}
      onCode={take}
    >
      <ButtonBar
        buttons={[
          {
            label: `Xuất ${rolls.length} cây`,
            disabled: sending || !rolls.length,
            onPress: () => submit(),
          },
        ]}
      />
    </GatherScreen>
  );
}
