import { AppImages } from '@/config/AppImages';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { stored } from '@/utils/stored';

import type { Feature } from '../manifest';

const texts = {
  locationName: 'Vị trí thiết bị',
  notLocation: 'Điện thoại chưa khai báo vị trí. Vui lòng quét mã QR của vị trí.',
};

declare global {
  namespace App {
    interface Texts {
      device: typeof texts;
    }
    interface Routes {
      ReportSucChuaKho: ToCome;
      GetDataLocation: ToCome;
      LocationDevice: ToCome;
      YeuCau_SuaChua: ToCome;
    }
  }
}

const location = stored<object | null>('location', null);

/** The devices at the phone's declared location; without one the user is offered to scan it. */
async function openDeviceLocation() {
  const declared = await location.get();
  if (declared) return navigate('LocationDevice', declared);
  const { locationName, notLocation } = Strings.screens.device;
  if (await dialogs.ask(locationName, notLocation, ['Quét vị trí', 'Hủy bỏ'])) navigate('GetDataLocation');
}

export const device: Feature = {
  key: 'planned/device',
  texts: { device: texts },
  functions: [{ id: 9, name: 'Thiết bị', screen: 'LocationDevice', image: AppImages.iconDevice }],
  openTile: { LocationDevice: openDeviceLocation },
  notifications: {
    push: [{ is: ['device', 'device_repair'], route: 'YeuCau_SuaChua', delay: 500 }],
    list: [{ is: ['device'], route: 'YeuCau_SuaChua' }],
  },
};
