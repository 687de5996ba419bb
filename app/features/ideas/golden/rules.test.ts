import { startFeatures } from '@/features';
import { updateAuthState } from '@/features/account/auth/actions';
import { AppStore } from '@/store/AppStore';

import { branchesOf, levelOf, mayDecide, writtenBranches } from './rules';
import { openedTab } from './tabs';
import { readDecided } from './types';

beforeAll(startFeatures);

const detail = (level_Action: number | undefined, type_Duyet = 'DUYET') => ({
  yTuong: { idPost: 1, type_Duyet, level_Action },
  files: [],
  reviewers: [],
});

test('the files and reviewers of an idea are found whatever their lists are called', () => {
  const [file, reviewer] = [
    { idFile: 1, link: 'http://a/1.png' },
    { maNS: 'QEL000413', reason: null },
  ];
  const read = readDecided({ results: { yTuong: { idPost: 5 }, listFile: [file], nguoiDuyet: [reviewer] } });
  expect(read.results).toMatchObject({
    yTuong: { idPost: 5 },
    files: [file],
    reviewers: [{ maNS: 'QEL000413' }],
  });
  expect(readDecided(null).results).toMatchObject({ files: [], reviewers: [] });
});

test.each<[right: string, levels: boolean[]]>([
  ['none', [true, false, false, false]],
  ['ideaApprove2', [true, true, false, false]],
  ['ideaApprove3', [true, false, true, false]],
  ['ideaV2Admin', [true, true, true, false]],
])('with the right %s the buttons stand at these levels: %p', (right, levels) => {
  AppStore.dispatch(
    updateAuthState({ user: { maNS: 'QEL000002', permissions: [right] }, withoutStore: true }),
  );
  const approved = [undefined, 1, 2, 3];
  expect(approved.map(level => levelOf(detail(level)))).toEqual([1, 2, 3, 4]);
  expect(approved.map(level => mayDecide(detail(level)))).toEqual(levels);
  expect(approved.map(level => mayDecide(detail(level, 'TU_CHOI')))).toEqual(levels);
});

test('branches are known by their names, and go out by their codes', () => {
  const units = ['Văn phòng công ty', 'CHI NHÁNH May Bến Tre', 'Công ty may - chi nhánh Vĩnh Long'];
  const branches = branchesOf(units.map((tenDonVi, index) => ({ maDonVi: `0${index}`, tenDonVi })));
  expect(branches).toEqual([
    { maDonVi: '01', tenDonVi: 'Bến Tre' },
    { maDonVi: '02', tenDonVi: '- Vĩnh Long' },
  ]);
  expect([writtenBranches(['01', '02']), writtenBranches([])]).toEqual(['01,02,', '']);
});

test.each([
  [5, 5],
  ['6', 6],
  [undefined, 4],
  [7, 4],
  ['', 4],
])('a notification about tab %p opens %p', (told, opened) => expect(openedTab(told)).toBe(opened));
