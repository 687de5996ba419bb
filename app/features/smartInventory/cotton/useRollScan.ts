import { useAsk } from '@/components/hooks/useAsk';
import { dialogs } from '@/notices/dialogs';

import { scanQRCode } from './requests';
import type { ScannedRoll } from './types';

/** Looks up the roll with a label; the user is told where there is none. */
export function useRollScan() {
  const ask = useAsk();
  return (code: string, onFound: (roll: ScannedRoll) => void) =>
    ask(
      scanQRCode(code, ({ result }) =>
        result
          ? onFound(result)
          : void dialogs.tell('Thông báo', 'Không tìm thấy cây bông có mã này', 'warning'),
      ),
    );
}
