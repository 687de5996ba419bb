export interface DeviceInfo {
  platform: 'android' | 'ios';
  appVersion: string;
  buildNumber: number;
  systemName: string;
  systemVersion: string;
  getName: () => Promise<string>;
  getUniqueId: () => Promise<string>;
}
