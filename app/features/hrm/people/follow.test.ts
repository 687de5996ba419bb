/*
 * Runs the follow actions through the real store against the test back end, including a reply that
 * gets lost.
 */
import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, withBackEnd } from '../../../../tests/backEnd';
import { doLogout, submitLogin } from '../../account/auth/actions';
import { getHrm_ListFollowUser, onFollowUserHrm } from './actions';

withBackEnd();
beforeAll(startFeatures);
// The store is shared by the whole module, so the session is ended after each test.
afterEach(() => dispatchAndWait(doLogout()));

const maNS_follow = 'QEL000423';

test('follows and unfollows once each, even if the first response was lost', async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' }));
  const press = () => dispatchAndWait(onFollowUserHrm({ maNS_follow }));
  const isFollowed = () => AppStore.getState().HrmReducer.listFollowUser.includes(maNS_follow);
  await dispatchAndWait(getHrm_ListFollowUser());
  await fault('POST /zund/api/hrm/follows', { lost: 'reply', times: 1 });
  expect(await press()).toBe(false);
  // Following is a toggle, so a repeat counted as a second press would undo the first. The person
  // must end up followed.
  await press();
  expect(isFollowed()).toBe(true);
  await press();
  // Loads the list again, so that the last check does not rest on the state left by the press
  // alone.
  await dispatchAndWait(getHrm_ListFollowUser());
  expect(isFollowed()).toBe(false);
});
