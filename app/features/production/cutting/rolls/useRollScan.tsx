import { useIsFocused } from '@react-navigation/native';
import { use, useState } from 'react';

import { useAsk } from '@/components/hooks/useAsk';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';
import { askToDrop } from '@/components/unsaved/leaving';
import { HolderContext } from '@/components/unsaved/unsaved';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';

const otherItem =
  'Mã hàng KẾ HOẠCH CẮT và MÃ HÀNG VẬT TƯ là khác nhau, bạn vẫn muốn tiếp tục chọn cuộn vải này chứ, ấn OK để tiếp tục';

interface Options<Roll> {
  /** The item being cut. Fabric meant for another one is only taken after a question. */
  maHang: string;
  /** Asks what the code on a roll stands for. */
  ask: (qrcode: string, answer: (roll: Roll) => void) => AppAction;
  itemOf: (roll: Roll) => string;
  onRoll: (roll: Roll) => void;
  /** Begins with another roll, where the one in the form is stored, or may be: it mustn't be overwritten. */
  onNext?: ((roll: Roll) => void) | false;
  /** Something in the form has still to be stored. */
  unsaved?: boolean;
}

/** Scans the label of a roll: `open` shows the scanner, which the screen draws as `scanner`. */
export function useRollScan<Roll>({ maHang, ask, itemOf, onRoll, onNext, unsaved }: Options<Roll>) {
  const holder = use(HolderContext);
  const [scanning, setScanning] = useState(false);
  const read = useAsk(useIsFocused());

  const find = async (qr: string) => {
    if (!qr.trim()) return;
    setScanning(false);
    const found: Roll[] = [];
    // Not true either where the screen was left meanwhile.
    if (!(await read(ask(qr.trim(), roll => found.push(roll))))) return;
    const [roll] = found;
    if (itemOf(roll) !== maHang && !(await dialogs.ask('CẢNH BÁO', otherItem, ['OK', 'Hủy']))) return;
    if (onNext) askToDrop(holder?.holds() ?? false, () => onNext(roll));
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
