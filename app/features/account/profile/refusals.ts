import { Strings } from '@/i18n';
import { isValidEmail } from '@/utils/isValidEmail';
import { firstError } from '@/utils/validation';

/** These functions return why a form can't be sent, or nothing if it can. The back end has rules of its own. */

export function validatePhone(phone: string) {
  const { errors } = Strings.screens.profile;
  return firstError([
    [phone === '', errors.emptyPhone],
    [phone.length !== (phone.startsWith('0') ? 10 : 9), errors.invalidPhone],
  ]);
}

/** `code` is checked only if it is passed. */
export function validateEmail(email: string, code?: string) {
  const { errors } = Strings.screens.email;
  return firstError([
    [email.trim() === '', errors.emptyEmail],
    [!isValidEmail(email), errors.invalidEmail],
    [code !== undefined && code.length !== 6, errors.invalidCode],
  ]);
}

/** Also rejects the number of the identity card, which is the initial password of new accounts. */
export function validatePassword(password: string, repeated: string, soCMT?: string) {
  const { errors } = Strings.screens.profile;
  return firstError([
    [!password || !repeated, Strings.common.errors.allFieldsRequired],
    [password.length < 6, errors.shortPassword],
    [password !== repeated, errors.passwordNotMatch],
    [password === soCMT, errors.defaultPassword],
  ]);
}
