import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { replace } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';

import { getEmployeeFeedbackCheckQRCodeExists } from '../requests';
import { SupportCongDoanSlice } from '../slice';

/** The code on the wall tells which unit an opinion is about. */
export default function SupportCD_ScanQR() {
  return (
    <FeatureScreen slice={SupportCongDoanSlice} title="Quét QR">
      <ScanView
        onCode={(code, ask) =>
          ask(
            getEmployeeFeedbackCheckQRCodeExists(code, ({ result }) => {
              if (result) replace('EmployeeFeedback', { donViID: code.replaceAll('donvi-', '') });
              else AppGlobals.showToast({ type: 'error', text1: 'Đây không phải là mã QR góp ý của đơn vị' });
            }),
          )
        }
      />
    </FeatureScreen>
  );
}
