import { useIsFocused } from '@react-navigation/native';
import { use, useState } from 'react';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { UnsavedTrackerContext } from '@/components/unsaved/unsavedTracker';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';

const otherItem =
  'Mã hàng KẾ HOẠCH CẮT và MÃ HÀNG VẬT TƯ là khác nhau, bạn vẫn muốn tiếp tục chọn cuộn vải này chứ, ấn OK để tiếp tục';

interface Options<Roll> {
  /** Item that is being cut. If a roll is meant for another item, the user is asked first. */
  maHang: string;
  /** Creates the request that finds a roll by its code. */
  ask: (qrcode: string, answer: (roll: Roll) => void) => AppAction;
  itemOf: (roll: Roll) => string;
  onRoll: (roll: Roll) => void;
  /** Opens a new form for the scanned roll: one that is saved or unconfirmed mustn't be overwritten. */
  onNext?: ((roll: Roll) => void) | false;
  /** Roll in the form: its label may still be in front of the camera when the next one is to be scanned. */
  inForm?: { cayVai: string; soLot: string };
  /** The form has unsaved changes. */
  unsaved?: boolean;
}

/** Scans the label of a roll: `open` shows the scanner, which the screen has to render as `scanner`. */
export function useRollScan<Roll extends { soCayVai: string; lot_No: string }>({
  maHang,
  ask,
  itemOf,
  onRoll,
  onNext,
  inForm,
  unsaved,
}: Options<Roll>) {
  const holder = use(UnsavedTrackerContext);
  const [scanning, setScanning] = useState(false);
  const read = useLoadOnDemand(useIsFocused());

  const find = async (qr: string) => {
    if (!qr.trim()) return;
    setScanning(false);
    const found: Roll[] = [];
    // Also stops here if the user has left the screen meanwhile.
    if (!(await read(ask(qr.trim(), roll => found.push(roll))))) return;
    const [roll] = found;
    const isSame = roll.soCayVai === inForm?.cayVai && roll.lot_No === inForm.soLot;
    const again = `Cây ${roll.soCayVai} vừa được nhập. Nhập thêm lần nữa?`;
    if (onNext && isSame && !(await dialogs.ask('Cây vừa nhập', again, ['Nhập thêm', 'Hủy']))) return;
    if (itemOf(roll) !== maHang && !(await dialogs.ask('CẢNH BÁO', otherItem, ['OK', 'Hủy']))) return;
    if (onNext) confirmDiscard(holder?.holds() ?? false, () => onNext(roll));
    else onRoll(roll);
  };
  return {
    isForNext: !!onNext && !unsaved,
    open: () => setScanning(true),
    scanner: (
      <ScanQRPopup
        isShow={scanning}
        onClose={() => setScanning(false)}
        onScanned={({ qr }) => void find(qr)}
      />
    ),
  };
}
