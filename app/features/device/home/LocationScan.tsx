/*
 * Turns a scanned code into the phone's location by way of `declareBy`, which looks it up and
 * persists it, and then hands it to the parent.
 */
import { useIsFocused } from '@react-navigation/native';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';

import type { DeviceLocation } from '../types';
import { declareBy } from './location';

interface Props {
  visible: boolean;
  onClose: () => void;
  onDeclared: (location: DeviceLocation) => void;
}

/** Scanner for a location's code: the scanned location is persisted as the phone's. */
export function LocationScan({ visible, onClose, onDeclared }: Props) {
  const ask = useLoadOnDemand(useIsFocused());
  const take = async (code: string) => {
    // Closes the popup before the lookup starts, so it closes even when the code turns out to be
    // no location.
    onClose();
    const location = await declareBy(code, ask);
    if (location) onDeclared(location);
  };
  return <ScanQRPopup isShow={visible} onClose={onClose} onScanned={({ qr }) => void take(qr)} />;
}
