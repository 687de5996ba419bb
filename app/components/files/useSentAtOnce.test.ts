import AsyncStorage from '@react-native-async-storage/async-storage';
import { act } from 'react-test-renderer';

import { updateAuthState } from '@/features/account/auth/actions';
import { AuthSlice } from '@/features/account/auth/slice';
import { AppStore, startStore, startWatchers } from '@/store/AppStore';
import { requestsOf } from '@/store/requests';

import { heldHook } from '../../../tests/heldHook';
import { watchPhone } from '../unsaved/draftSlots';
import { useSentAtOnce } from './useSentAtOnce';

jest.mock('@react-navigation/native', () => ({
  createNavigationContainerRef: () => ({ isReady: () => true, getCurrentRoute: () => undefined }),
  NavigationRouteContext: jest.requireActual('react').createContext({ name: 'Todo' }),
}));

interface Photo {
  uri: string;
}
const photo: Photo = { uri: 'a.jpg' };

let end = (_isUp: boolean) => {};
const upload = requestsOf('files/').sends(
  'UPLOAD',
  (photos: Photo[]) =>
    new Promise<{ data: Photo[] }>((resolve, reject) => {
      end = isUp => (isUp ? resolve({ data: photos }) : reject(new Error('Network Error')));
    }),
);

const settle = () => act(() => new Promise<void>(resolve => setTimeout(resolve)));
const answer = (isUp: boolean) => {
  end(isUp);
  return settle();
};
const open = () => heldHook(() => useSentAtOnce<Photo>([7], upload));
const onPhone = async () => {
  // Written a second after the change.
  await act(() => new Promise<void>(resolve => setTimeout(resolve, 1100)));
  return (await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).join();
};

beforeAll(async () => {
  startStore([AuthSlice]);
  startWatchers();
  AppStore.dispatch(updateAuthState({ user: { maNS: 'QEL000001' }, withoutStore: true }));
  watchPhone();
  await settle();
});

test('keeps a photo on the phone until it is uploaded, and offers it again only after a failure', async () => {
  const first = open();
  act(() => first.now().send([photo]));
  await settle();
  expect(await onPhone()).toMatch('a.jpg');

  first.leave();
  expect(await onPhone()).toMatch('a.jpg');
  const second = open();
  expect(second.now().waiting).toEqual([]);
  second.leave();
  await answer(false);

  const third = open();
  expect(third.now().failed).toEqual([photo]);
  act(() => third.now().sendAgain());
  await settle();
  third.leave();
  await answer(true);
  expect(open().now().waiting).toEqual([]);
  expect(await onPhone()).not.toMatch('a.jpg');
});
