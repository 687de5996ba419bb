/*
 * Runs the menu's two flows through the real store against a test back end: making login codes,
 * and signing out with its questions. Alerts are collected in place of being shown, so the test
 * can answer them itself. The sign-out test goes from a kept session to an ended one, so its parts
 * depend on their order.
 */
import { startFeatures } from '@/features';
import { features } from '@/features/registered';
import { type Alert, AppGlobals } from '@/notices/AppGlobals';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, holding, until, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../../account/auth/actions';
import { submitUpdatePhone } from '../../account/profile/actions';
import { onCreateCodeLoginOtherDevice } from './actions';
import { signOut } from './signOut';
import type { CodeOwner, LoginCodeRequest } from './types';

withBackEnd();
beforeAll(startFeatures);

const state = () => AppStore.getState();
const signIn = (username: string) =>
  new Promise<void>(resolve =>
    AppStore.dispatch(submitLogin({ username, password: 'demo123', confirmCode: '' }, resolve)),
  );

/** The owner of the code that was made, or the code of the refusal. */
async function codeFor(request: LoginCodeRequest) {
  // Stays undefined when the request is refused, as the callback isn't run then; the slice's error
  // code is returned in its place.
  let owner: CodeOwner | undefined;
  await dispatchAndWait(onCreateCodeLoginOtherDevice(request, (_code, person) => (owner = person)));
  return owner?.maNS ?? state().MenuReducer.errorCode;
}

test('a login code is made for oneself, and with the right for others', async () => {
  await signIn('QEL000405');
  expect(await codeFor({})).toBe('QEL000405');
  expect(await codeFor({ maNS_Request: 'QEL000102' })).toBe('NO_RIGHT');
  await signIn('QEL000001');
  // The code goes out in lower case and the owner comes back as 'QEL000102', so case doesn't
  // matter here.
  expect(await codeFor({ maNS_Request: 'qel000102' })).toBe('QEL000102');
});

test('signing out asks first, and warns of changes that were never sent', async () => {
  await signIn('QEL000405');
  const shown: Alert[] = [];
  AppGlobals.AlertModal = { show: alert => void shown.push(alert), hide: () => {}, drop: () => {} };
  let unsent = true;
  // A made-up feature whose title must appear in brackets in the warning. `isThere` reads `unsent`
  // at each call, so changing the variable later is enough to withdraw it.
  features.push({ key: 'drafts', unsent: { title: 'Lịch', isThere: async () => unsent } });

  const kept = signOut();
  const warning = await until(() => shown.pop());
  expect(warning.message).toMatch(/chưa lưu xong trên máy chủ \(Lịch\)\. .*có thể bị mất/);
  warning.onCancel!();
  await kept;
  expect(state().AuthReducer.user?.maNS).toBe('QEL000405');

  unsent = false;
  // Holds the phone change back, so that it is still being sent when the sign-out looks for unsent
  // work. The warning must then come although `unsent` is false.
  const answer = await fault('PUT /zund/api/profile/phone', { delay: 60_000, times: 1 });
  const change = dispatchAndWait(submitUpdatePhone('0987654321'));
  await holding('PUT /zund/api/profile/phone');
  const keptAgain = signOut();
  const sendingWarning = await until(() => shown.pop());
  expect(sendingWarning.message).toMatch(/chưa lưu xong/);
  sendingWarning.onCancel!();
  await keptAgain;
  // Lets the held request finish first, since the last part expects the plain question without a
  // warning.
  await answer();
  await change;

  signOut();
  const question = await until(() => shown.pop());
  expect(question.message).toBe('Bạn có chắc muốn đăng xuất khỏi ứng dụng?');
  question.onOk!();
  await until(() => !state().AuthReducer.user);
});
