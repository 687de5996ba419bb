import { EnvConfig } from '@/config/EnvConfig';
import { device } from '@/platform/device';

/** Where the phone gets the newest build of the app. */
export const storeLink = () =>
  device.platform === 'ios'
    ? `itms-services://?action=download-manifest&url=${EnvConfig.IOS_INSTALL_MANIFEST_URL}`
    : 'market://details?id=vn.qel.office';
