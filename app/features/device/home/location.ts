import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { Ask } from '@/components/hooks/useAsk';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';
import { isLike, stored } from '@/utils/stored';

import { DeviceSlice } from '../slice';
import { type DeviceLocation, deviceLocation, PREFIX } from '../types';

const { reads } = requestsOf(PREFIX, DeviceSlice);

const deviceLocationCheckQRCodeLocation = reads(
  'DEVICE_LOCATION_CHECK_QRCODE_LOCATION',
  (qrcode_ViTri: string) =>
    told({ result: deviceLocation }, request(`${Endpoints.DEVICE}vitri`, 'get', { qrcode_ViTri })),
);

const entry = stored<DeviceLocation | null>('location', null);

/** Where the phone is, by the code that it scanned last. */
export async function declaredLocation(): Promise<DeviceLocation | null> {
  const held = await entry.get();
  return isLike(held, { id_ViTri: 0, tenViTri: '' }) && held.id_ViTri ? held : null;
}

/** The same for a screen; undefined until the phone has told. What was scanned on another one counts too. */
export function useDeclaredLocation() {
  const focused = useIsFocused();
  const [location, setLocation] = useState<DeviceLocation | null>();
  useEffect(() => {
    if (focused) void declaredLocation().then(setLocation);
  }, [focused]);
  return [location, setLocation] as const;
}

/** Takes a scanned code for the phone's new location; nothing comes of a code that is none. */
export async function declareBy(code: string, ask: Ask): Promise<DeviceLocation | undefined> {
  const found: DeviceLocation[] = [];
  await ask(deviceLocationCheckQRCodeLocation(code, ({ result }) => found.push(result)));
  const [location] = found;
  if (!location?.id_ViTri) return undefined;
  await entry.set(location);
  return location;
}
