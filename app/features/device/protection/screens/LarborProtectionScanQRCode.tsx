import { Strings } from '@/i18n';
import { replace } from '@/navigation/NavigationService';

import { LabelScan } from '../LabelScan';
import { useLookUp } from '../useLookUp';

/** Scans a label and opens the equipment in place of the scanner, so that the user goes back to the menu. */
export default function LarborProtectionScanQRCode() {
  const { lookUp, chooser } = useLookUp(found => replace('InfoLaborProtection', found));
  return (
    <>
      <LabelScan title={Strings.screens.labor_protection.headerMain} onCode={lookUp} />
      {chooser}
    </>
  );
}
