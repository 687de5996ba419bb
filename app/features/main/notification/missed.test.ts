/*
 * Checks that a notification tapped on the login screen is kept until its user has signed in
 * again, and is dropped for anyone else. Navigation is mocked, so the test sets the current route
 * and counts the screens opened.
 */
import { startFeatures } from '@/features';
import { getCurrentRouteName } from '@/navigation/NavigationService';
import { openRoute } from '@/navigation/routes';
import { AppStore } from '@/store/AppStore';

import { updateAuthState } from '../../account/auth/actions';
import { openMissed, routeNotificationTap } from './routing';

// Replaces just the route's name and keeps the rest of the module real.
jest.mock('@/navigation/NavigationService', () => ({
  ...jest.requireActual('@/navigation/NavigationService'),
  getCurrentRouteName: jest.fn(),
}));
jest.mock('@/navigation/routes', () => ({
  ...jest.requireActual('@/navigation/routes'),
  openRoute: jest.fn(),
}));
beforeAll(startFeatures);

test.each([
  ['opens once the same user has signed in', 'QEL000102', 1],
  ['isn’t opened for another user', 'QEL000203', 0],
])('a notification that was tapped after the sign-in had expired %s', (_, maNS, times) => {
  const signIn = (user: string) =>
    AppStore.dispatch(updateAuthState({ user: { maNS: user } as never, withoutStore: true }));
  signIn('QEL000102');
  jest.mocked(getCurrentRouteName).mockReturnValue('AuthLogin');
  jest.mocked(openRoute).mockClear();
  // The record is JSON text within the message's data, as `noticeOf` expects it.
  routeNotificationTap({ data: { data: JSON.stringify({ type: 'todo', id: 5, tenCongViec: 'Cắt' }) } });
  expect(openRoute).not.toHaveBeenCalled();

  signIn(maNS);
  jest.mocked(getCurrentRouteName).mockReturnValue('Home');
  openMissed();
  // The second call must open nothing more, which is why the expected count is 1 and not 2.
  openMissed();
  expect(openRoute).toHaveBeenCalledTimes(times);
});
