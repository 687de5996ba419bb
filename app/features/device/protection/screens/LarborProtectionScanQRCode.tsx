import { Strings } from '@/i18n';
import { replace } from '@/navigation/NavigationService';

import { LabelScan } from '../LabelScan';
import { useLookUp } from '../useLookUp';

/** Opens the equipment whose label it reads; from there the way back leads to the menu. */
export default function LarborProtectionScanQRCode() {
  const { lookUp, chooser } = useLookUp(found => replace('InfoLaborProtection', found));
  return (
    <>
      <LabelScan title={Strings.screens.labor_protection.headerMain} onCode={lookUp} />
      {chooser}
    </>
  );
}
