import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, withBackEnd } from '../../../../tests/backEnd';
import { doLogout, submitLogin } from '../../account/auth/actions';
import { getHrm_ListPost } from '../posts/actions';
import { updateHrmState } from '../slice';
import * as actions from './actions';
import * as requests from './requests';
import { countComments } from './thread';

withBackEnd();
beforeAll(startFeatures);
afterEach(() => dispatchAndWait(doLogout()));

/** A post with some pages of comments. */
const idPost_text = '997';
const state = () => AppStore.getState().HrmReducer;
const thread = () => state().currentListComment;
const told = () =>
  state().dataAllHistory.results.find(post => post.idPost_text === idPost_text)!.countMessage;
const read = (loadMore: boolean) => dispatchAndWait(actions.getHrm_ListComment(loadMore, { idPost_text }));

test('a long thread loses no comment when one is deleted between its pages, and its post counts them all', async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' }));
  await dispatchAndWait(getHrm_ListPost(false, { maNSCheck: 'QEL000001', status: 'all' }));
  const before = told();
  await read(false);
  const [first, second, third] = thread().results;
  const gone = countComments([first, second]);
  await dispatchAndWait(actions.onDeleteHrm_Comment({ id: first.id }));
  await dispatchAndWait(actions.onDeleteHrm_Comment({ id: second.id }));
  expect(told()).toBe(before - gone);

  await dispatchAndWait(actions.onEditHrm_Comment({ idComment: third.id, noiDung: 'Sửa lại' }));
  expect(thread().next).toBe(true);
  while (thread().next) await read(true);
  expect(thread().results[0].content).toBe('Sửa lại');
  expect(countComments(thread().results)).toBe(before - gone);
  expect(told()).toBe(before - gone);
});

test('reloads only the page of a comment after a reply, and finds the reply if the comment has moved', async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' }));
  await read(false);
  while (thread().next) await read(true);
  const ids = thread().results.map(({ id }) => id);
  const parent = thread().results.at(-1)!;
  const pages = jest.spyOn(requests, 'getComments');
  const asked = () => pages.mock.calls.splice(0).map(([{ iPage }]) => iPage);
  const reply = (noiDung: string, lost?: actions.NewComment['lost']) =>
    dispatchAndWait(
      actions.onAddHrm_Comment({
        idPost_text,
        ownerPost: 'QEL000001',
        idParent: parent.id,
        noiDung,
        tagUser: undefined,
        createdUser: 'QEL000001',
        lost,
      }),
    );
  const replies = () =>
    thread()
      .results.at(-1)!
      .childComment.map(({ content }) => content);
  const last = thread().page;
  expect(last).toBeGreaterThan(1);
  await reply('Cảm ơn');
  expect(asked()).toEqual([last]);
  expect(replies()).toEqual([...parent.childComment.map(({ content }) => content), 'Cảm ơn']);
  expect(thread().results.map(({ id }) => id)).toEqual(ids);

  // Stored without a response, while the phone takes the comment to be on a later page than it is.
  await fault('POST /zund/api/hrm/comments', { lost: 'reply', times: 1 });
  const before = ids.concat(thread().results.flatMap(({ childComment }) => childComment.map(({ id }) => id)));
  expect(await reply('Dạ')).toBe(false);
  const held = thread();
  AppStore.dispatch(updateHrmState({ currentListComment: { ...held, pageSize: 1 } }));
  expect(await reply('Dạ', { text: 'Dạ', before })).toBe(true);
  AppStore.dispatch(updateHrmState({ currentListComment: { ...thread(), pageSize: held.pageSize } }));
  expect(replies().filter(text => text === 'Dạ')).toHaveLength(1);
  pages.mockRestore();

  // The page of the comment isn't loaded.
  await read(false);
  await reply('Vâng');
  expect(thread().results.length).toBeLessThan(ids.length);
  expect(thread().results[0]).toMatchObject({
    id: parent.id,
    childComment: expect.arrayContaining([expect.objectContaining({ content: 'Vâng' })]),
  });
});
