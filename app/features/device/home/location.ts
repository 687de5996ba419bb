import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import { isLike, storageItem } from '@/utils/storageItem';

import { DeviceSlice } from '../slice';
import { type DeviceLocation, deviceLocation, PREFIX } from '../types';

const { reads } = requestsOf(PREFIX, DeviceSlice);

const deviceLocationCheckQRCodeLocation = reads(
  'DEVICE_LOCATION_CHECK_QRCODE_LOCATION',
  (qrcode_ViTri: string) =>
    responseAs({ result: deviceLocation }, request(`${Endpoints.DEVICE}vitri`, 'get', { qrcode_ViTri })),
);

const entry = storageItem<DeviceLocation | null>('location', null);

/** Location of the phone, persisted when it was last scanned; null if there is none. */
export async function declaredLocation(): Promise<DeviceLocation | null> {
  const held = await entry.get();
  return isLike(held, { id_ViTri: 0, tenViTri: '' }) && held.id_ViTri ? held : null;
}

/**
 * Location of the phone, for a screen; undefined until it has been read. Each time the screen gets the focus it
 * is read again, as another screen may have scanned a new one.
 */
export function useDeclaredLocation() {
  const focused = useIsFocused();
  const [location, setLocation] = useState<DeviceLocation | null>();
  useEffect(() => {
    if (focused) void declaredLocation().then(setLocation);
  }, [focused]);
  return [location, setLocation] as const;
}

/** Persists the location of a scanned code as the phone's; returns undefined for any other code. */
export async function declareBy(code: string, ask: LoadOnDemand): Promise<DeviceLocation | undefined> {
  const found: DeviceLocation[] = [];
  await ask(deviceLocationCheckQRCodeLocation(code, ({ result }) => found.push(result)));
  const [location] = found;
  if (!location?.id_ViTri) return undefined;
  await entry.set(location);
  return location;
}
