import { useState } from 'react';

import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatchAndWait } from '@/store/dispatch';
import { asText } from '@/utils/common';

import { getDataTestWithQRCode, postDataTestWithQRCode } from '../requests';
import type { BaiThiItem } from '../types';

/** Scans one exam paper at a time: the next one only once this one has been dealt with. */
export default function CollectTest() {
  /** Code of the last paper sent, to be named in messages that arrive after the user has left. */
  const [sent, setSent] = useState<string>();
  const collect = async (code: string, ask: LoadOnDemand) => {
    let paper: BaiThiItem | undefined;
    const well = await ask(
      getDataTestWithQRCode(code, ({ result }) => {
        paper = result;
      }),
    );
    if (!well) return well;
    if (!paper) {
      AppGlobals.showToast({ type: 'error', text1: 'Mã QR này không phải của bài thi nào' });
      return undefined;
    }
    const { collectTest } = Strings.screens.check_in;
    if (!(await dialogs.ask(asText(paper.qrcode), collectTest, ['Xác nhận', 'Hủy'], 'success')))
      return undefined;
    setSent(asText(paper.qrcode));
    // A refusal looks like a success: only its message tells the difference.
    return dispatchAndWait(
      postDataTestWithQRCode(paper, ({ message, code: text2 }) =>
        AppGlobals.showToast({
          type: 'info',
          visibilityTime: 2000,
          text1: asText(message),
          text2: asText(text2) || undefined,
        }),
      ),
    );
  };
  return (
    <FeatureScreen title={Strings.screens.check_in.thuBaiThi} about={sent}>
      <ScanView onCode={collect} />
    </FeatureScreen>
  );
}
