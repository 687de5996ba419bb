import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { replace } from '@/navigation/NavigationService';

import { DeviceSlice } from '../../slice';
import { declareBy } from '../location';

/** Scans the phone's location, which has to be known before the menu of the machines opens. */
export default function GetDataLocation() {
  return (
    <FeatureScreen slice={DeviceSlice} title={Strings.screens.device.locationName}>
      <ScanView
        onCode={async (text, ask) => {
          if (!(await declareBy(text, ask))) return false;
          return replace('LocationDevice');
        }}
      />
    </FeatureScreen>
  );
}
