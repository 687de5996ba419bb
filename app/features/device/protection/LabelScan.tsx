import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppGlobals } from '@/notices/AppGlobals';

import { codeOn } from './codes';

interface Props {
  title: string;
  /** Looks up the code of a label. */
  onCode: (code: string, ask: LoadOnDemand) => Promise<unknown>;
}

export const tellNothing = (text1: string) => AppGlobals.showToast({ type: 'info', text1 });

/** Scans labels until one leads to a piece of equipment. */
export const LabelScan = ({ title, onCode }: Props) => (
  <FeatureScreen title={title}>
    <ScanView
      onCode={(label, ask) => {
        const code = codeOn(label);
        return code ? onCode(code, ask) : tellNothing('Mã QR này không phải của thiết bị');
      }}
    />
  </FeatureScreen>
);
