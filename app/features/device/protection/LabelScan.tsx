import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppGlobals } from '@/notices/AppGlobals';

import { codeOn } from './codes';

interface Props {
  title: string;
  /** Looks up the code of a label. */
  onCode: (code: string, isHere: () => boolean) => Promise<unknown>;
}

export const tellNothing = (text1: string) => AppGlobals.showToast({ type: 'info', text1 });

/** Reads labels until one leads to equipment. */
export const LabelScan = ({ title, onCode }: Props) => (
  <FeatureScreen title={title}>
    <ScanView
      onCode={(label, isHere) => {
        const code = codeOn(label);
        return code ? onCode(code, isHere) : tellNothing('Mã QR này không phải của thiết bị');
      }}
    />
  </FeatureScreen>
);
