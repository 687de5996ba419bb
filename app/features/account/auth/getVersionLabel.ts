import { device } from '@/platform/device';
import { AppStore } from '@/store/AppStore';

export function getVersionLabel(): string {
  const { codePushVersion } = AppStore.getState().AuthReducer;
  return `Version ${device.appVersion}${codePushVersion ? ` (${codePushVersion})` : ''}`;
}
