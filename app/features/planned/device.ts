/*
 * Adds an entry for `BienBanTiepNhan` at place 10 of the `LocationDevice` menu and types that
 * route as `ToCome`.
 */
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      BienBanTiepNhan: ToCome;
    }
  }
}

export const device: Feature = {
  key: 'planned/device',
  menus: {
    LocationDevice: [
      {
        place: 10,
        label: 'Biên bản tiếp nhận',
        iconName: 'document-text-outline',
        screen: 'BienBanTiepNhan',
      },
    ],
  },
};
