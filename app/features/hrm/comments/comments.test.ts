import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { perform } from '@/store/dispatch';

import { withBackEnd } from '../../../../tests/backEnd';
import { doLogout, submitLogin } from '../../account/auth/actions';
import { getHrm_ListPost } from '../posts/actions';
import * as actions from './actions';
import { countComments } from './thread';

withBackEnd();
beforeAll(startFeatures);
afterEach(() => perform(doLogout()));

/** A post with some pages of comments. */
const idPost_text = '997';
const state = () => AppStore.getState().HrmReducer;
const thread = () => state().currentListComment;
const told = () =>
  state().dataAllHistory.results.find(post => post.idPost_text === idPost_text)!.countMessage;
const read = (loadMore: boolean) => perform(actions.getHrm_ListComment(loadMore, { idPost_text }));

test('a long thread loses no comment when one is deleted between its pages, and its post counts them all', async () => {
  await perform(submitLogin({ username: 'QEL000001', password: 'demo123' }));
  await perform(getHrm_ListPost(false, { maNSCheck: 'QEL000001', status: 'all' }));
  const before = told();
  await read(false);
  const [first, second, third] = thread().results;
  const gone = countComments([first, second]);
  await perform(actions.onDeleteHrm_Comment({ id: first.id }));
  await perform(actions.onDeleteHrm_Comment({ id: second.id }));
  expect(told()).toBe(before - gone);

  await perform(actions.onEditHrm_Comment({ idComment: third.id, noiDung: 'Sửa lại' }));
  expect(thread().next).toBe(true);
  while (thread().next) await read(true);
  expect(thread().results[0].content).toBe('Sửa lại');
  expect(countComments(thread().results)).toBe(before - gone);
  expect(told()).toBe(before - gone);
});
