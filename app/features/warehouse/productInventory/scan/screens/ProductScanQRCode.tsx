import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { usePersistedState } from '@/components/hooks/usePersistedState';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { replace } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';

import type { ChiNhanh } from '../../types';
import { getLocationProductWithScanQRCode } from '../requests';

/** Scans a plate or a carton's label. The result replaces the scanner, so that back leads to the menu. */
export default function ProductScanQRCode() {
  // Branch chosen in other parts of the app, not that of the finished goods.
  const [branch] = usePersistedState<ChiNhanh>('chiNhanh', { maCN: '00', tenCN: 'Chọn chi nhánh' });

  const look = async (qrcode: string, ask: LoadOnDemand) => {
    if (qrcode.includes('SHU')) return replace('SHUQrCodeDetail', { qrCode: qrcode });
    return ask(
      getLocationProductWithScanQRCode({ qrcode }, ({ result }) => {
        if (!result) void dialogs.tell('Lỗi', 'Không đọc được vị trí', 'error');
        else if (!result.id_ViTriKho) void dialogs.tell('Cảnh báo', 'Vị trí không hợp lệ', 'warning');
        else replace('ProductDiagramDetail', { ...branch, id_ViTriKho: result.id_ViTriKho });
      }),
    );
  };
  return (
    <FeatureScreen title="Quét QRCode">
      <ScanView onCode={look} />
    </FeatureScreen>
  );
}
