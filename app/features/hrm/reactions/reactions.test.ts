/*
 * Runs reactions through the real store against the test back end, and reads the posts again
 * before each check of the reaction, so that the back end's answer is compared and not just what
 * the phone shows.
 */
import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, withBackEnd } from '../../../../tests/backEnd';
import { doLogout, submitLogin } from '../../account/auth/actions';
import { getHrm_ListPost } from '../posts/actions';
import { onReactionHrm_Post } from './actions';

withBackEnd();
beforeAll(startFeatures);
afterEach(() => dispatchAndWait(doLogout()));

const readPosts = () => dispatchAndWait(getHrm_ListPost(false, { maNSCheck: 'QEL000001', status: 'all' }));
const newest = () => AppStore.getState().HrmReducer.dataAllHistory.results[0];
const react = (idReaction: number) => {
  const { id: idPost, typePost } = newest();
  return dispatchAndWait(onReactionHrm_Post({ idPost, typePost, idReaction }));
};

test('saves the last reaction after quick taps, and after a lost response', async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' }));
  await readPosts();
  // All four start without waiting for each other; the 3 comes last and has to win.
  await Promise.all([1, 0, 1, 3].map(react));
  await readPosts();
  expect(newest().yourReaction).toBe(3);

  // One reply gets lost, so the first 1 reports false. The 1 that follows the 2 has to count anew,
  // not as a repeat of it.
  await fault('POST /zund/api/hrm/reactions', { lost: 'reply', times: 1 });
  expect(await react(1)).toBe(false);
  await react(2);
  await react(1);
  await readPosts();
  expect(newest().yourReaction).toBe(1);
});
