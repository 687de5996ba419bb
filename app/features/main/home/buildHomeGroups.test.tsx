import { startFeatures } from '@/features';

import { buildHomeGroups } from './buildHomeGroups';
import type { MenuFunction } from './types';

beforeAll(startFeatures);

test('matches the back end’s functions by their screen, whatever their IDs', () => {
  const known = buildHomeGroups(20);
  const salary = known.find(({ screen }) => screen === 'Salary')!;
  const granted = [
    { id: 901, stt: 3, name: null, screen: 'Unbuilt', image: null },
    { id: 27, stt: 2, name: 'Phiếu lương', screen: 'Salary', image: 'luong.png', badgeNumber: null },
    { id: 14, stt: 1, name: '', screen: 'Report', image: { uri: 'https://erp/a.png' } },
  ] as unknown as MenuFunction[];
  const [report, pay, unbuilt] = buildHomeGroups(20, { maNS: 'QEL000001' }, granted);
  expect(report).toMatchObject({ id: 14, name: 'Báo cáo', image: { uri: 'https://erp/a.png' } });
  expect(pay).toMatchObject({ id: 27, name: 'Phiếu lương', image: salary.image });
  expect(unbuilt).toMatchObject({ name: '', iconComp: expect.anything() });
});
