/*
 * Turns a scanned text into a screen. `readCode` tells the kind of label: cartons and items are
 * first looked up by their code through `ask`, as their screens need an ID, while the code of a
 * location already holds its ID and opens at once.
 */
import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { replace } from '@/navigation/NavigationService';

import { readCode, showWrongCode } from '../../codes';
import { getAttachmentItemDetailWithQRCode, getCartonDetailWithQRCode } from '../../requests';

/** Scans a label and opens what it is stuck on in place of the scanner, so that back leads to the menu. */
export default function KhoPL_TrucQuan_ScanQRCode() {
  const open = (text: string, ask: LoadOnDemand) => {
    const code = readCode(text);
    switch (code?.kind) {
      case 'carton':
        return ask(
          getCartonDetailWithQRCode(code.qrcode, ({ result: { id_Carton } }) => {
            replace('TrucQuan_CartonDetail', { id_Carton });
          }),
        );
      case 'item':
        return ask(
          getAttachmentItemDetailWithQRCode(code.qrcode, ({ result: { id_ItemDetail } }) => {
            replace('KhoPL_ItemDetail', { id_ItemDetail });
          }),
        );
      case 'location':
        return replace('KhoPL_TrucQuan_Detail', { id_ViTriKho: code.id_ViTriKho });
      // A text that gives no `code` ends up here too, as `code?.kind` is undefined then.
      default:
        return showWrongCode();
    }
  };
  return (
    <FeatureScreen title="Quét QRCode">
      <ScanView onCode={open} />
    </FeatureScreen>
  );
}
