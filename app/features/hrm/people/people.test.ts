/*
 * Checks the pure functions behind the directory, namely query, validation and grouping, and the
 * choice of a tab for a notification. No store or back end is needed.
 */
import type { Contact } from '../types';
import { contactQuery, lettersOf, noFilter, validateFilter } from './contacts';
import { tabOf } from './tabs';

test('searches in lower case with tones, and sends only filters that narrow the list', () => {
  const all = { lst_DonVi: null, sex: null, yFrom: null, yTo: null };
  // The space at the end stays: the text is put in lower case but not trimmed.
  expect(contactQuery('Đỗ HÙNG ', noFilter)).toEqual({ ...all, search: 'đỗ hùng ' });
  const dataYear = { from: '1990', to: '' };
  // Both sexes ticked and an empty last year limit nothing, so both are sent as null.
  expect(contactQuery('', { lstDonVi: ['CN1'], listSex: [true, false], dataYear })).toEqual({
    ...all,
    search: '',
    lst_DonVi: 'CN1',
    yFrom: 1990,
  });
  expect(contactQuery('', { ...noFilter, lstDonVi: ['CN1', 'CN2'], listSex: [false] })).toMatchObject({
    lst_DonVi: 'CN1,CN2',
    sex: false,
  });
});

test('rejects a range of birth years that ends before it begins', () => {
  const refused = (from: string, to: string) => !!validateFilter({ ...noFilter, dataYear: { from, to } });
  // Equal years are a valid range, and one with an open end cannot be the wrong way round.
  expect([refused('1990', '1980'), refused('1980', '1980'), refused('1990', '')]).toEqual([
    true,
    false,
    false,
  ]);
});

test('groups people by the first letter of their given name without its tone, and keeps their order', () => {
  const names = ['Đức', 'ân', ' Ánh', '(mới)', 'Dũng', 'An', ''];
  const sections = lettersOf(names.map(ten => ({ ten }) as Contact));
  // A bracket and an empty name both fall under the empty title, which sorts first. ' Ánh' is
  // trimmed only to find its letter and keeps its space. Đ counts as D, and within a letter the
  // given order stays.
  expect(sections.map(({ title, data }) => [title, data.map(({ ten }) => ten)])).toEqual([
    ['', ['(mới)', '']],
    ['A', ['ân', ' Ánh', 'An']],
    ['D', ['Đức', 'Dũng']],
  ]);
});

test('more people follow below those that are shown', () => {
  const people = ['Bình', 'Ánh', 'Bảo', 'An', 'Cao'].map(ten => ({ ten }) as Contact);
  const shown = (count: number) =>
    lettersOf(people.slice(0, count), 2).map(({ title, data }) => `${title}: ${data.map(({ ten }) => ten)}`);
  expect(shown(2)).toEqual(['A: Ánh', 'B: Bình']);
  // With pages of 2, Bình and Ánh are sorted first, then Bảo and An, then Cao alone. A and B
  // therefore come twice, and the first two sections are the same as before.
  expect(shown(5)).toEqual(['A: Ánh', 'B: Bình', 'A: An', 'B: Bảo', 'C: Cao']);
  // Here the first page ends with B and the second starts with it, so Bảo joins Bình's section
  // instead of opening another: one person under A, two under B.
  expect(lettersOf([people[1], people[0], people[2]], 2).map(({ data }) => data.length)).toEqual([1, 2]);
});

// 'HrmList' is accepted only along with `route`, 'HrmChatList' also without it, and a route that
// is no tab gives undefined.
test.each([
  [undefined, undefined],
  [{ dataRoute: 'HrmChatList' }, 'HrmChatList'],
  [{ dataRoute: 'HrmList' }, undefined],
  [{ dataRoute: 'HrmList', route: true }, 'HrmList'],
  [{ dataRoute: 'HrmUserHistory', maNS: 'QEL000405', route: true }, undefined],
])('a notification with %j shows the tab %p', (entry, tab) => expect(tabOf(entry)).toBe(tab));
