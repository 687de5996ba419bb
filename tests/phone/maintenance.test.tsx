import AsyncStorage from '@react-native-async-storage/async-storage';

import type { watchMaintenance } from '@/platform/maintenance';

import { until } from '../backEnd';

const mockWatch = jest.fn(
  (_switch: unknown, _onData: (snapshot: object) => void, _onError: () => void) => {},
);
const mockSignIn = {
  initializeAuth: jest.fn(),
  getReactNativePersistence: (storage: object) => ({ storage }),
};
jest.mock('firebase/app', () => ({ getApps: () => [], initializeApp: () => ({}) }));
jest.mock('firebase/auth', () => ({
  ...mockSignIn,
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
  // Kept on the phone, so that a start doesn't sign in to the cloud anew.
  const persistence = { storage: AsyncStorage };
  expect(mockSignIn.initializeAuth).toHaveBeenCalledWith({}, { persistence });
  const [, onData, onError] = mockWatch.mock.calls[0];
  onData({ data: () => ({ updating: true }) });
  onError();
  expect(covers.mock.calls).toEqual([[true], [false]]);
});
