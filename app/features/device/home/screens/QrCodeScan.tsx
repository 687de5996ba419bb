import { useAsk } from '@/components/hooks/useAsk';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { replace } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';

import { DeviceSlice } from '../../slice';
import { useDeclare } from '../location';
import { qrCodeScanned } from '../requests';

/** Opens the machine whose tag it reads; the code of a place says where the phone is. */
export default function QrCodeScan() {
  const declare = useDeclare();
  const ask = useAsk();
  const read = async (text: string, isHere: () => boolean) => {
    if (text.includes('location')) {
      const location = await declare(text);
      if (!location || !isHere()) return;
      const { tenViTri, tenChiNhanh } = location;
      await dialogs.tell('Thành công', `Bạn đang ở: ${tenViTri}\n${tenChiNhanh} `, 'success');
      return;
    }
    const found: number[] = [];
    const isRead = await ask(
      qrCodeScanned(text, ({ result }) => found.push(...result.map(({ id_TaiSan }) => id_TaiSan))),
    );
    if (!isRead || !isHere()) return isRead;
    if (found.length) replace('DetailDevice', { id_TaiSan: found[0] });
    else AppGlobals.showToast({ type: 'info', text1: 'Không tìm thấy tài sản có mã này' });
  };
  return (
    <FeatureScreen slice={DeviceSlice} title="Quét QRCode">
      <ScanView onCode={read} />
    </FeatureScreen>
  );
}
