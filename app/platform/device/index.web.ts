import type { DeviceInfo } from './types';

/** Kept as a cookie: signing out clears the browser's storage, but the "phone" stays the same one. */
function uniqueId() {
  const known = /(?:^|; )device=(\w+)/.exec(document.cookie)?.[1];
  const id = known ?? `web${Math.random().toString(36).slice(2, 12)}`;
  document.cookie = `device=${id}; max-age=31536000; path=/`;
  return id;
}

/** The browser passes for an Android phone. */
export const device: DeviceInfo = {
  platform: 'android',
  appVersion: '1.0.0',
  buildNumber: 100,
  systemName: 'Web',
  systemVersion: '1',
  getName: async () => 'Trình duyệt',
  getUniqueId: async () => uniqueId(),
};
