import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { replace } from '@/navigation/NavigationService';

import { DeviceSlice } from '../../slice';
import { declareBy } from '../location';

/** Where the phone is has to be known before the machines there open. */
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
