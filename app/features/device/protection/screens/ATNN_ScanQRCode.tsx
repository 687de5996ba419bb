import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { Strings } from '@/i18n';
import { replace } from '@/navigation/NavigationService';

import { LabelScan, tellNothing } from '../LabelScan';
import { onScanQRCode_ThietBi_ATNN } from '../requests';

/** Scans the label of equipment that has to be inspected by law, and opens its registration data. */
export default function ATNN_ScanQRCode() {
  const lookUp = (code: string, ask: LoadOnDemand) =>
    ask(
      onScanQRCode_ThietBi_ATNN(code, ({ results: [thietBi] }) => {
        if (thietBi) replace('ATNN_Info', { thietBi });
        else tellNothing('Không tìm thấy thiết bị có mã này');
      }),
    );
  return <LabelScan title={Strings.screens.labor_protection.headerMain_ATNN} onCode={lookUp} />;
}
