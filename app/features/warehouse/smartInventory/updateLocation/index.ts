/*
 * Registers the feature that puts rolls on a location: its slice, menu entry and two screens. It
 * also adds the slice's state and the routes to the global types, so selectors and navigation are
 * checked against them.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import { UpdateLocationSlice } from './slice';

const slices = [UpdateLocationSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** Opened after `sendDataToUpdateLocation`, or with the rolls that were scanned before. */
      UpdateLocation: undefined;
      UpdateLocationScanQRCode: undefined;
    }
  }
}

/** Puts rolls on a location. */
export const updateLocation: Feature = {
  key: 'warehouse/smartInventory/updateLocation',
  slices,
  menus: {
    SmartInventory: [
      { place: 3, label: texts.updateLocation, iconName: 'location-outline', screen: 'UpdateLocation' },
    ],
  },
  routes: {
    // The screen's module is imported inside a function, so it isn't loaded with the manifest.
    UpdateLocation: () => import('./screens/UpdateLocation'),
    UpdateLocationScanQRCode: () => import('./screens/UpdateLocationScanQRCode'),
  },
};
