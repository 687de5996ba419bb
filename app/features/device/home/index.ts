import type { Feature } from '../../manifest';
import type { DeviceLocation } from '../types';

declare global {
  namespace App {
    interface Routes {
      /** Reads the declared location itself. */
      LocationDevice: Partial<DeviceLocation> | undefined;
      GetDataLocation: undefined;
      QrCodeScan: undefined;
    }
  }
}

/** The way to the machines: where the phone is, and the scanner that finds them. */
export const home: Feature = { key: 'device/home' };
