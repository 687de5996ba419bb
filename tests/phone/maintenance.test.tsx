import type { watchMaintenance } from '@/platform/maintenance';

import { until } from '../backEnd';

const mockWatch = jest.fn(
  (_switch: unknown, _onData: (snapshot: object) => void, _onError: () => void) => {},
);
jest.mock('firebase/app', () => ({ getApps: () => [{}] }));
jest.mock('firebase/auth', () => ({
  getAuth: () => ({ authStateReady: async () => {}, currentUser: {} }),
}));
jest.mock('firebase/firestore', () => ({ doc: () => {}, getFirestore: () => {}, onSnapshot: mockWatch }));

test('the app is uncovered if the cloud stops reporting during the maintenance', async () => {
  const covers = jest.fn();
  const { watchMaintenance: watch } = jest.requireActual<{ watchMaintenance: typeof watchMaintenance }>(
    '@/platform/maintenance',
  );
  watch(covers);
  await until(() => mockWatch.mock.calls.length > 0);
  const [, onData, onError] = mockWatch.mock.calls[0];
  onData({ data: () => ({ updating: true }) });
  onError();
  expect(covers.mock.calls).toEqual([[true], [false]]);
});
