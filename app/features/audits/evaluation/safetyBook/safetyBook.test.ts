import { EnvConfig } from '@/config/EnvConfig';
import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';

import { checkAndGet_IdStatusLevel, leftIn, mayAct, mayTurnBack, ownState, recorded, slotOf } from './levels';
import { canAdminSafetyBook, canKiemTra1, canKiemTra2, wordsOf } from './permissions';
import { updateSafetyBookState } from './slice';
import type { SafetyAreaItem, SafetyCheckDetail } from './types';

const grant = (reply: unknown) => AppStore.dispatch(updateSafetyBookState({ permissions: wordsOf(reply) }));
beforeAll(startFeatures);

const privileged = EnvConfig.USER_ZELTA;
afterEach(() => {
  EnvConfig.USER_ZELTA = privileged;
  grant(null);
});

test.each([
  [null, []],
  [{ canKiemTra1: false, canKiemTra2: 0, admin: '' }, []],
  [{ canKiemTra1: '0', canKiemTra2: 'false', admin: { all: [] } }, []],
  [{ canKiemTra1: true, canKiemTra2: 1 }, ['canKiemTra1', 'canKiemTra2']],
  [['canKiemTra12'], ['canKiemTra1']],
  [[{ role: 'safety-admin' }], ['admin']],
])('%j grants %j', (reply, rights) => {
  EnvConfig.USER_ZELTA = '';
  grant(reply);
  const held = { canKiemTra1: canKiemTra1(), canKiemTra2: canKiemTra2(), admin: canAdminSafetyBook() };
  expect(Object.entries(held).flatMap(([right, has]) => (has ? right : []))).toEqual(rights);
});

test('each level goes on with its own checks, and only the later ones turn them back', () => {
  EnvConfig.USER_ZELTA = '';
  grant(['canKiemTra2', 'canKiemTra4']);
  expect(ownState()).toBe(1);
  const levels = [undefined, 6, 1, 2, 3, 4, 5].map(idStatusLevel => ({ idStatusLevel }));
  expect(levels.map(mayAct)).toEqual([false, false, true, false, true, false, false]);
  expect(levels.map(mayTurnBack)).toEqual([false, false, true, false, true, false, false]);
  grant(['canKiemTra1']);
  expect(levels.map(mayAct)).toEqual([true, true, false, false, false, false, false]);
  expect(levels.some(mayTurnBack)).toBe(false);
});

test('a result goes into the slot of its area, after the last level into none', () => {
  expect([undefined, 0, '2', 7, 2].map(checkAndGet_IdStatusLevel)).toEqual([6, 6, 6, 6, 2]);
  const slots = [undefined, 6, 1, 2, 3, 4, 5].map(idStatusLevel => slotOf({ idStatusLevel }));
  const [one, two, three, four] = ['kiemTra1', 'kiemTra2', 'kiemTra3', 'kiemTra4'];
  expect(slots).toEqual([one, one, one, two, three, four, undefined]);

  const area = { idStatusLevel: 6 } as SafetyAreaItem;
  const check = { idStatusLevel: 6, danhSachKiemTra: [area] } as SafetyCheckDetail;
  expect(leftIn(check)).toBe(1);
  expect(leftIn({ ...check, danhSachKiemTra: [recorded(area, 0)] })).toBe(0);
});
