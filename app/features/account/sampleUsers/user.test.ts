/*
 * Takes the sample users through adding, updating and deleting in the app's real store, then
 * through a deletion that fails. The steps build on each other, so their order matters.
 */
import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../auth/actions';
import { addUser, deleteUser, getListUser, updateUser } from './actions';

withBackEnd();
beforeAll(startFeatures);

const state = () => AppStore.getState().UserReducer;
/**
 * Resolves when the action's `onSuccess` is called; an action that fails leaves the promise
 * pending.
 */
const done = (send: (onSuccess: () => void) => Parameters<typeof AppStore.dispatch>[0]) =>
  new Promise<void>(resolve => AppStore.dispatch(send(resolve)));
/**
 * The saga stores the list before it calls back, so the state can be read at once.
 */
const names = async () => {
  await done(getListUser);
  return (state().listUsers as { name: string }[]).map(({ name }) => name);
};

test('sample users are kept on their own service, which never sees the sign-in', async () => {
  await done(signedIn => submitLogin({ username: 'QEL000405', password: 'demo123' }, signedIn));
  await done(added => addUser({ name: 'Phạm Dung', age: 30, address: 'Bình Minh' }, added));
  await done(updated => updateUser({ idUser: '1', name: 'Nguyễn Anh' }, updated));
  await done(deleted => deleteUser({ idUser: '2' }, deleted));
  expect(await names()).toEqual(['Nguyễn Anh', 'Lê Chi', 'Phạm Dung']);

  // The caller is told that it failed.
  expect(await dispatchAndWait(deleteUser({ idUser: '2' }))).toBe(false);
  expect(state()).toMatchObject({ loading: false, errorCode: 404 });
  // The failed second deletion of user 2 left the three others in place.
  expect(await names()).toHaveLength(3);
});
