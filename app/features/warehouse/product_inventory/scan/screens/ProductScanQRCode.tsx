/*
 * Resolves one scanned code and replaces this screen with the matching detail screen. A code
 * containing `SHU` goes straight to its detail; any other code is looked up first, and the
 * location found is opened together with the stored branch.
 */
import { useAsk } from '@/components/hooks/useAsk';
import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { replace } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';

import type { ChiNhanh } from '../../types';
import { getLocationProductWithScanQRCode, type ScannedLocation } from '../actions';
import { ScanQRCodeSlice } from '../slice';

/** Opens what a plate or a carton's label stands for, in place of itself: back leads to the menu. */
export default function ProductScanQRCode() {
  const ask = useAsk();
  // The branch chosen elsewhere in the app.
  const [branch] = useStoredChoice<ChiNhanh>('chiNhanh', { maCN: '00', tenCN: 'Chọn chi nhánh' });

  // The `SHU` test is case-sensitive and matches anywhere in the text, so such codes cause no
  // lookup here.
  const look = async (qrcode: string, isHere: () => boolean) => {
    if (qrcode.includes('SHU')) return replace('SHUQrCodeDetail', { qrCode: qrcode });
    const found: ScannedLocation[] = [];
    // The action hands its result to a callback, so it is collected in an array and read after the
    // wait. An empty array ends the scan without a message.
    await ask(getLocationProductWithScanQRCode({ qrcode }, location => found.push(location)));
    const [location] = found;
    // `isHere` is asked after the wait, because the user may have left meanwhile and a late
    // `replace` would swap out another screen.
    if (!location || !isHere()) return;
    if (location.id_ViTriKho)
      replace('ProductDiagramDetail', { ...branch, id_ViTriKho: location.id_ViTriKho });
    else await dialogs.tell('Cảnh báo', 'Vị trí không hợp lệ', 'warning');
  };
  return (
    <FeatureScreen slice={ScanQRCodeSlice} title="Quét QRCode">
      <ScanView onCode={look} />
    </FeatureScreen>
  );
}
