/*
 * Tests the local form checks as plain functions, then the profile updates through the real store
 * against a test back end. The second group shares one signed-in session, so what a test changes
 * stays in the store for the next.
 */
import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';

import { fault, outside, until, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../auth/actions';
import { loadCredentials } from '../auth/persistence';
import { submitUpdateEmail, submitUpdatePassword, submitUpdatePhone } from './actions';
import { validateEmail, validatePassword, validatePhone } from './refusals';
import { emailTexts, profileTexts } from './texts';

withBackEnd();
beforeAll(startFeatures);

const { errors } = profileTexts;

// A number that starts with 0 needs 10 characters, any other 9. '+84912345' has 9 and passes here,
// which lets a later test send it and have the back end refuse it.
test.each([
  ['', errors.emptyPhone],
  ['0912345678', undefined],
  ['912345678', undefined],
  ['+84912345', undefined],
  ['091234567', errors.invalidPhone],
  ['09123456789', errors.invalidPhone],
  ['9123456789', errors.invalidPhone],
])('phone number %j: %j', (text, refusal) => expect(validatePhone(text)).toBe(refusal));

// Rows that break two rules fix the order: 'abc12' is both short and unequal, and the length is
// reported. Blanks count, so 'matkhau9 ' only matches itself.
test.each([
  ['', 'matkhau9', 'Vui lòng nhập đầy đủ thông tin'],
  ['abc12', 'other', errors.shortPassword],
  ['matkhau9', 'matkhau9 ', errors.passwordNotMatch],
  ['079190000001', '079190000002', errors.passwordNotMatch],
  ['079190000001', '079190000001', errors.defaultPassword],
  ['matkhau9 ', 'matkhau9 ', undefined],
])('password %j, repeated %j: %j', (text, repeated, refusal) =>
  expect(validatePassword(text, repeated, '079190000001')).toBe(refusal),
);

// The code is checked for its length alone, so 'abcdef' passes, and undefined skips that check.
test.each([
  [' ', '12', emailTexts.errors.emptyEmail],
  ['ha@demo.vn ', '12', emailTexts.errors.invalidEmail],
  ['ha@demo.vn', '', emailTexts.errors.invalidCode],
  ['ha@demo.vn', 'abcdef', undefined],
  ['ha@demo.vn', undefined, undefined],
])('address %j with the code %j: %j', (text, code, refusal) =>
  expect(validateEmail(text, code)).toBe(refusal),
);

describe('signed in', () => {
  const state = () => AppStore.getState();
  beforeAll(
    () =>
      new Promise<void>(resolve =>
        AppStore.dispatch(submitLogin({ username: 'qel000405', password: 'demo123' }, resolve)),
      ),
  );

  test('a new password is saved on the phone for the personnel code, and a refused one is not', async () => {
    expect((await loadCredentials())?.username).toBe('qel000405');
    await new Promise<void>(resolve => AppStore.dispatch(submitUpdatePassword(' matkhau9', resolve)));
    // The saved name is in capitals although the sign-in used small letters, and the password
    // keeps its leading blank.
    const saved = { username: 'QEL000405', password: ' matkhau9' };
    expect(await loadCredentials()).toEqual(saved);

    // Only one request fails, so the fault doesn't outlast this update.
    await fault('PUT /zund/api/profile/password', { status: 500, times: 1 });
    AppStore.dispatch(submitUpdatePassword('another1'));
    await until(() => state().PasswordReducer.errorMessage);
    expect(await loadCredentials()).toEqual(saved);
  });

  test('a refused phone number leaves the old one and says why', async () => {
    const { user } = state().AuthReducer;
    const onSuccess = jest.fn();
    AppStore.dispatch(submitUpdatePhone('+84912345', onSuccess));
    await until(() => state().PhoneReducer.errorMessage);
    expect(state().PhoneReducer).toMatchObject({ requesting: false, errorCode: 'PHONE_INVALID' });
    // `toBe` compares identity: even an equal copy of the user would fail.
    expect(state().AuthReducer.user).toBe(user);
    expect(onSuccess).not.toHaveBeenCalled();
  });

  test('pressing twice mails one code', async () => {
    const address = 'mai.vo@demo.invalid';
    // Both dispatches happen before any answer can arrive. The promise settles at the first
    // `resolve`, and a second call would do nothing.
    await new Promise<void>(resolve => {
      AppStore.dispatch(submitUpdateEmail(address, resolve));
      AppStore.dispatch(submitUpdateEmail(address, resolve));
    });
    expect(state().AuthReducer.user).toMatchObject({ email: address, isConfirmEmail: false });
    expect(await outside('GET', `mailbox?to=${address}`)).toHaveLength(1);
  });
});
