import * as Updates from 'expo-updates';

import { isBundleOffered, syncBundle } from '@/platform/bundle';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  runtimeVersion: '1.0.0(102)',
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => {}),
  addUpdatesStateChangeListener: () => ({ remove: () => {} }),
}));

/** Offers a bundle. The phone keeps finding it, as if it were always newer than the running one. */
function offer(id: string, runtimeVersion = '1.0.0(102)') {
  const found = { isAvailable: true, manifest: { id, runtimeVersion } } as never;
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue(found);
  jest.mocked(Updates.fetchUpdateAsync).mockResolvedValue(found);
}
const sync = (mayRestart: boolean) =>
  syncBundle(
    () => {},
    async () => mayRestart,
  );
const restarts = () => jest.mocked(Updates.reloadAsync).mock.calls.length;

test('restarts once for each new bundle, and never for one that needs another build', async () => {
  offer('for an older app', '1.0.0(101)');
  expect(await isBundleOffered()).toBe(false);
  await sync(true);
  expect(restarts()).toBe(0);

  offer('v12');
  expect(await isBundleOffered()).toBe(true);
  await sync(false);
  expect(restarts()).toBe(0);
  expect(await isBundleOffered()).toBe(true);
  await sync(true);
  expect(restarts()).toBe(1);
  expect(await isBundleOffered()).toBe(false);
  await sync(true);
  expect(restarts()).toBe(1);

  offer('v13');
  expect(await isBundleOffered()).toBe(true);
});
