/*
 * Registers the menu of the machines with its screens, texts, tile and menu entries. The tile
 * doesn't open the menu directly: `openDevices` first looks for a persisted location and otherwise
 * offers the scanner. The global declarations add this feature's state, texts and routes to the
 * app's types, so they have to match what `home` registers.
 */
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import type { SlicesState } from '@/store/createReducer';

import { showEvaluationSocial } from '../../audits/evaluation/permissions';
import { texts as evaluation } from '../../audits/evaluation/texts';
import type { Feature } from '../../manifest';
import { DeviceSlice } from '../slice';
import { declaredLocation } from './location';

const slices = [DeviceSlice];

/**
 * Its type becomes `App.Texts.device`, and the screens read it as `Strings.screens.device`; a key
 * renamed here must be renamed there.
 */
const texts = {
  locationName: 'Vị trí thiết bị',
  notLocation: 'Điện thoại chưa khai báo vị trí. Vui lòng quét mã QR của vị trí.',
};

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      device: typeof texts;
    }
    interface Routes {
      LocationDevice: undefined;
      GetDataLocation: undefined;
      QrCodeScan: undefined;
    }
  }
}

/** Opens the menu of the machines. If the phone has no location yet, offers to scan one first. */
async function openDevices() {
  if (await declaredLocation()) return navigate('LocationDevice');
  const { locationName, notLocation } = Strings.screens.device;
  // Declining leaves the user where they are. After a successful scan, GetDataLocation replaces
  // itself with the menu, so going back doesn't lead to the scanner.
  if (await dialogs.ask(locationName, notLocation, ['Quét vị trí', 'Hủy bỏ'])) navigate('GetDataLocation');
}

/** Menu of the machines, with the phone's location and the scanner that finds a machine. */
export const home: Feature = {
  key: 'device/home',
  slices,
  texts: { device: texts },
  routes: {
    LocationDevice: () => import('./screens/LocationDevice'),
    GetDataLocation: () => import('./screens/GetDataLocation'),
    QrCodeScan: () => import('./screens/QrCodeScan'),
  },
  functions: [{ name: 'Thiết bị', screen: 'LocationDevice', image: 'iconDevice' }],
  openTile: { LocationDevice: openDevices },
  menus: {
    LocationDevice: [
      { place: 1, label: 'Quét QRCode', iconName: 'qr-code-outline', screen: 'QrCodeScan' },
      {
        place: 11,
        label: evaluation.label.evaluationDevice,
        iconName: 'clipboard-outline',
        screen: 'EVLHome',
        params: { groupID: 5 },
        visible: showEvaluationSocial,
      },
    ],
  },
};
