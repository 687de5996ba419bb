/*
 * Checks the pure functions on a plan's presenters: editing and picking them, merging them with a
 * newer list from the back end, and building the request. The merge can ask the user about
 * conflicts, so the dialog is replaced by a mock whose questions the tests read with `asked`. The
 * lists in `three` are shared by the tests, which works because the functions return new arrays
 * and leave their input alone.
 */
import { dialogs } from '@/notices/dialogs';

import {
  notOffered,
  onNewest,
  pickedPresenters,
  planToSend,
  presentersOf,
  without,
  withText,
} from './presenters';

/**
 * Every question is answered with true, which in these tests keeps the user's own text.
 */
const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(true);
/**
 * Drops the first line of each question and returns the rest, one entry per conflict. `splice(0)`
 * also empties the record of calls, so questions already read don't turn up again.
 */
const asked = () => ask.mock.calls.splice(0).flatMap(([, question]) => question.split('\n').slice(1));

const line = { idEmpGrading_NhanSu: 1, idEmpGrading: 1, replyContent: '', point: undefined };
const three = presentersOf(
  ['A', 'B', 'C'].map(maNS => ({
    ...line,
    maNS,
    hoTen: maNS,
    noiDungCaiTien: `Dự án ${maNS}`,
    acceptResponse: true,
  })),
);
const textsOf = (presenters: typeof three) => presenters.map(held => [held.maNS, held.noiDungCaiTien]);

test('sends the person whose text was typed last as the last one, and keeps the texts of the others', () => {
  const typed = withText(three, 'A', 'Gá mới');
  expect(textsOf(typed)).toEqual([
    ['B', 'Dự án B'],
    ['C', 'Dự án C'],
    ['A', 'Gá mới'],
  ]);
  // The code has a blank at its end and still matches 'B', since codes are compared trimmed.
  expect(textsOf(without(typed, 'B '))).toEqual([
    ['C', 'Dự án C'],
    ['A', 'Gá mới'],
  ]);
});

test('keeps the text of a person who is selected again, and recognizes presenters who have left', () => {
  const staff = { maNSID: 2, hoDem: '', ten: '', chucDanh: '', avatarUrl: '', tenPhongBan: '' };
  const blank = three.map(held => ({ ...held, noiDungCaiTien: '' }));
  // The picked people come with empty texts, as from the staff list. C gets the text back from the
  // former list, while D wasn't in it and stays empty.
  expect(textsOf(pickedPresenters([blank[2], { ...blank[0], maNS: 'D' }], three))).toEqual([
    ['C', 'Dự án C'],
    ['D', ''],
  ]);
  expect(notOffered(three, [{ ...staff, maNS: 'B' }]).map(({ maNS }) => maNS)).toEqual(['A', 'C']);
});

test('keeps people that a colleague has added to a list, and asks if both have changed a text', async () => {
  // The user has removed B and changed A, which also moves A behind C.
  const own = withText(without(three, 'B'), 'A', 'Của tôi');
  const [a, b, c] = three;
  const joined = { ...c, maNS: 'D', noiDungCaiTien: 'Mới' };
  const newest = [{ ...a, noiDungCaiTien: 'Của bạn' }, b, { ...c, noiDungCaiTien: 'Rõ hơn' }, joined];
  // C takes the colleague's text, as the user hasn't touched it. B stays removed because it was in
  // a known version, and D is added at the end because it was in none.
  expect(textsOf(await onNewest(own, [three], newest))).toEqual([
    ['C', 'Rõ hơn'],
    ['A', 'Của tôi'],
    ['D', 'Mới'],
  ]);
  // Only A was changed on both sides, so there is a single question.
  expect(asked()).toEqual(['A: Của bạn']);
});

test('doesn’t take the user’s own text from a request without a response for a colleague’s', async () => {
  const tried = withText(three, 'A', 'Gá cũ');
  const own = withText(tried, 'A', 'Gá mới');
  // The request without a response may or may not have been carried out, so the newest list can
  // equal either known version. Neither counts as a colleague's change.
  for (const newest of [three, tried])
    expect(textsOf(await onNewest(own, [three, tried], newest))).toContainEqual(['A', 'Gá mới']);
  expect(asked()).toEqual([]);
});

test('keeps a presenter who was removed in a request without a response and then added again', async () => {
  const tried = without(three, 'A');
  // One known version lacks A, so A counts as changed by the user and is kept even where the
  // newest list doesn't have her.
  for (const newest of [three, tried])
    expect(textsOf(await onNewest(three, [three, tried], newest))).toEqual(textsOf(three));
  // A colleague has taken her out.
  expect(textsOf(await onNewest(three, [three], tried))).toEqual(textsOf(tried));
});

test('a plan is named by its units, also where they were stored without their names', () => {
  const units = ['Xưởng may Bình Minh', 'Xưởng may Sông Hậu'].map((tenDonViCha, index) => ({
    maDonVi: `0${index + 1}`,
    tenDonViCha,
    donViCon: [],
  }));
  // The stored units have only their codes, so the names have to come from the full list given as
  // the second argument.
  const stored = units.map(unit => ({ ...unit, tenDonViCha: '' }));
  // The names are shortened in the text, 'Xưởng may Bình Minh' to 'Xưởng Bình Minh', but stay
  // whole in `donViTiepNhan`. Units without chosen departments are sent as selected entirely.
  expect(planToSend({ units: stored, presenters: three.slice(0, 1) }, units, '')).toEqual({
    idEmpGrading: undefined,
    tieuDe: 'tieu_de',
    noiDung: 'noi_dung',
    txtBoPhanTiepNhan: 'Xưởng Bình Minh, Xưởng Sông Hậu',
    donViTiepNhan: units.map(unit => ({ ...unit, isShowAllChild: false, statusSelected: 'SELECTED_ALL' })),
    lstNhanSu: [{ maNSID: undefined, maNS: 'A', noiDungCaiTien: 'Dự án A' }],
  });
});
