import { AppStore } from '@/store/AppStore';
import { isPrivileged } from '@/utils/PermissionHelpers';

const isDenied = (value: unknown) => value == null || /^(false|0|)$/i.test(String(value).trim());

/** All names and values in a response, whatever its structure, except denied or empty ones. */
export function wordsOf(reply: unknown): string[] {
  if (Array.isArray(reply)) return reply.flatMap(wordsOf);
  if (reply === null || typeof reply !== 'object') return isDenied(reply) ? [] : [String(reply)];
  return Object.entries(reply).flatMap(([name, value]) => {
    const words = wordsOf(value);
    return words.length ? [name, ...words] : [];
  });
}

const grantedBy = (right: string) => () => {
  const { AuthReducer, SafetyBookReducer } = AppStore.getState();
  return (
    SafetyBookReducer.permissions.some(word => word.includes(right)) || isPrivileged(AuthReducer.user?.maNS)
  );
};

/** Makes checks and records them. */
export const canKiemTra1 = grantedBy('canKiemTra1');
export const canKiemTra2 = grantedBy('canKiemTra2');
export const canKiemTra3 = grantedBy('canKiemTra3');
export const canKiemTra4 = grantedBy('canKiemTra4');
/** Says which areas are checked, and removes checks. */
export const canAdminSafetyBook = grantedBy('admin');
