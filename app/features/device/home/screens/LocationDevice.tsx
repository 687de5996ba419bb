/*
 * Shows the menu of the machines with the phone's location above it. A press on the banner opens
 * the scanner, and the location it declares goes directly into the state that the banner shows.
 */
import { useState } from 'react';

import { useLoad } from '@/components/hooks/useLoad';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { loadPermissions } from '@/features/audits/evaluation/actions';
import { Strings } from '@/i18n';

import { DeviceSlice } from '../../slice';
import { useDeclaredLocation } from '../location';
import { LocationBanner } from '../LocationBanner';
import { LocationScan } from '../LocationScan';

/** Menu of everything about machines, below the phone's location. */
export default function LocationDevice() {
  // The permissions decide whether the evaluations of devices are offered.
  useLoad(loadPermissions(), { reloads: false });
  // Undefined until it has been read, when the banner stays out; null shows the banner with its
  // warning. This avoids a false warning while reading.
  const [location, setLocation] = useDeclaredLocation();
  const [scanning, setScanning] = useState(false);
  return (
    <MenuScreen
      slice={DeviceSlice}
      title={Strings.screens.welcome.functions.device}
      menu="LocationDevice"
      iconRight={false}
      above={
        <>
          {location !== undefined && <LocationBanner location={location} onScan={() => setScanning(true)} />}
          <LocationScan visible={scanning} onClose={() => setScanning(false)} onDeclared={setLocation} />
        </>
      }
    />
  );
}
