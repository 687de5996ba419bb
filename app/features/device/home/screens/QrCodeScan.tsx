/*
 * Reads a code and decides by its text what it is: a location is declared as the phone's, anything
 * else is looked up as a machine's tag. A machine that is found replaces this screen, so going
 * back skips the scanner.
 */
import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { replace } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';

import { DeviceSlice } from '../../slice';
import { declareBy } from '../location';
import { qrCodeScanned } from '../requests';

/** Scans the tag of a machine and opens it, or the code of a location and makes it the phone's. */
export default function QrCodeScan() {
  const read = async (text: string, ask: LoadOnDemand) => {
    if (text.includes('location')) {
      const location = await declareBy(text, ask);
      if (!location) return false;
      const { tenViTri, tenChiNhanh } = location;
      return dialogs.tell('Thành công', `Bạn đang ở: ${tenViTri}\n${tenChiNhanh} `, 'success');
    }
    // Filled by the callback of the request, so it can be read only after `ask` has resolved.
    const found: number[] = [];
    const isRead = await ask(
      qrCodeScanned(text, ({ result }) => found.push(...result.map(({ id_TaiSan }) => id_TaiSan))),
    );
    if (!isRead) return isRead;
    // With several matches the first is opened: ids 12 and 15 open 12.
    if (found.length) replace('DetailDevice', { id_TaiSan: found[0] });
    else AppGlobals.showToast({ type: 'info', text1: 'Không tìm thấy tài sản có mã này' });
  };
  return (
    <FeatureScreen slice={DeviceSlice} title="Quét QRCode">
      <ScanView onCode={read} />
    </FeatureScreen>
  );
}
