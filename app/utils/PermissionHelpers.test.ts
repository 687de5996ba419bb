import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';
import { updateAuthState } from '@/features/account/auth/actions';
import type { UserRecord } from '@/features/account/auth/types';
import { AppStore } from '@/store/AppStore';

import { hasRight, hasRightOrZelta, isZelta } from './PermissionHelpers';

const code = EnvConfig.USER_ZELTA;

beforeAll(startFeatures);
afterEach(() => {
  EnvConfig.USER_ZELTA = code;
});

test.each<[string, UserRecord | undefined, string, granted: boolean[]]>([
  ['nobody signed in', undefined, code, [false, false, false]],
  ['one of the rights', { maNS: 'QEL000001', permissions: ['newsView'] }, code, [true, false, false]],
  ['the right itself', { maNS: 'QEL000001', permissions: ['mealAdmin'] }, code, [false, true, false]],
  ['part of a name', { maNS: 'QEL000001', permissions: ['mealAdmins'] }, code, [false, false, false]],
  ['the support user, without any right', { maNS: code }, code, [false, true, true]],
  ['the same in lower case', { maNS: code.toLowerCase() }, code, [false, false, true]],
  ['no code, where the installation has no support user', { maNS: '' }, '', [false, false, false]],
])('%s', (_, user, setting, granted) => {
  EnvConfig.USER_ZELTA = setting;
  AppStore.dispatch(updateAuthState({ user, withoutStore: true }));
  expect([hasRight('chatView', 'newsView')(), hasRightOrZelta('mealAdmin')(), isZelta()]).toEqual(granted);
});

test('a right has the names that the installation gives it, one or several', () => {
  const rights: Record<string, string | string[]> = EnvConfig.RIGHTS;
  const { newsView, reportView } = rights;
  Object.assign(rights, { newsView: 'xemTinTuc', reportView: ['xemBaoCao', 'lapBaoCao'] });
  const shownTo = (...permissions: string[]) => {
    AppStore.dispatch(updateAuthState({ user: { permissions }, withoutStore: true }));
    return [hasRight('newsView')(), hasRight('reportView')()];
  };
  expect(shownTo('xemTinTuc')).toEqual([true, false]);
  expect(shownTo('lapBaoCao')).toEqual([false, true]);
  expect(shownTo('newsView', 'reportView')).toEqual([false, false]);
  Object.assign(rights, { newsView, reportView });
});
