/*
 * Checks how a survey draft is filled from a sample, edited, validated, merged with a newer stored
 * version and turned into the body of a save. The cases share one sample with a single free
 * question, the fields it brings, and an empty draft filled with them. Question objects are passed
 * on by reference, because removing a sample's questions compares identity, not content. The merge
 * cases replace the confirmation dialog with a mock that agrees at once, and read the conflicts
 * from its calls.
 */
import { allUnits } from '@/components/select/units';
import { dialogs } from '@/notices/dialogs';

import { usualKinds } from './answers';
import {
  broughtBy,
  draftOf,
  draftRefusals,
  draftToSend,
  emptyDraft,
  newQuestion,
  onNewest,
  questionRefusal,
  replacesWritten,
  type SurveyDraft,
  withoutBrought,
  withQuestion,
} from './draft';
import { overviewReply, type SurveyQuestionItem, type WholeSurvey } from './types';

/**
 * `newQuestion([])` gives this question the ID -1, and its answer list stays empty.
 */
const free: SurveyQuestionItem = { ...newQuestion([]), question: 'Góp ý?', typeQuestion: 3 };
const sample: WholeSurvey = {
  survey: {
    ...overviewReply.results.survey,
    tieuDe: 'Mẫu',
    txtBoPhanTiepNhan: 'Tất cả',
    idTypeSurvey: 2,
    month: 3,
    year: 2025,
  },
  donViTiepNhan: [],
  files: undefined,
  questions: [free],
};
/**
 * The kind is left out, and so are the units, although "Tất cả" would otherwise become `allUnits`:
 * samples bring none. The month becomes "2025-03".
 */
const brought = broughtBy(sample, true, '');
const filled = { ...emptyDraft, ...brought };

it('removes an example question from a survey, but keeps the user’s own text', () => {
  // Gets the ID -2, one below the -1 of `free`. It survives because it is another object than the
  // one in `brought.questions`.
  const own = newQuestion([free]);
  const written = { ...filled, noiDung: 'Của tôi', questions: [free, own] };
  expect(withoutBrought(written, brought)).toEqual({
    ...emptyDraft,
    month: '2025-03',
    noiDung: 'Của tôi',
    questions: [own],
  });
});

// The sample's month is blanked when one is chosen, and blank fields are dropped, so spreading the
// result can't overwrite the choice.
it('keeps a month that is chosen', () => expect(broughtBy(sample, true, '2027-01').month).toBeUndefined());

// A field counts only if the next sample sets it and the draft still has text or entries there
// after the brought ones are removed. The copied question is a new object, so it counts as the
// user's own.
it.each([
  ['an empty form', emptyDraft, false],
  ['what another sample brought', filled, false],
  ['a title', { ...filled, tieuDe: 'Của tôi' }, true],
  ['a content, which the sample leaves alone', { ...filled, noiDung: 'Của tôi' }, false],
  ['a changed question', { ...filled, questions: [{ ...free, question: 'Khác' }] }, true],
])('knows whether a sample replaces %s', (_, draft, replaces) =>
  expect(replacesWritten(draft, brought, brought)).toBe(replaces),
);

it('replaces a question that was edited before the survey was saved anew, and appends a new one', () => {
  const [first, second] = ['Một?', 'Hai?'].map((question, index) => ({
    ...free,
    question,
    idQuestion: 5 + index,
  }));
  // A save turns the IDs 5 and 6 into 15 and 16. The edited question still has 6, so only its
  // former content can find its place.
  const stored = [first, second].map(question => ({ ...question, idQuestion: question.idQuestion + 10 }));
  const corrected = { ...second, question: 'Hai hay ba?' };
  expect(withQuestion(stored, corrected, second)).toEqual([stored[0], corrected]);
  expect(withQuestion(stored, free, newQuestion(stored))).toEqual([...stored, free]);
});

it('is saved with an answer for free questions, and its month as numbers', () => {
  // The month "2025-03" is read as 1 March 2025; its zero-based month 2 is sent as 3.
  const sent = draftToSend({ ...filled, units: [allUnits] }, undefined, [], 'Tất cả', usualKinds);
  expect(sent).toMatchObject({
    txtBoPhanTiepNhan: 'Tất cả',
    month: 3,
    year: 2025,
    donViTiepNhan: [{ maDonVi: '00', donViCon: [], statusSelected: 'SELECTED_ALL' }],
    questions: [{ cauHoi: 'Góp ý?', answers: [{ answer: 'Nhập câu trả lời', selected_DapAnPhu: false }] }],
  });
});

it('is refused from 150 characters of title on', () => {
  // The limit itself is already too long: 150 - 150 + 1 gives one character too many, so 149 is
  // the longest title accepted.
  const refusalOf = (length: number) => draftRefusals({ ...filled, tieuDe: 'a'.repeat(length) }).tieuDe;
  expect(refusalOf(149)).toBeUndefined();
  expect(refusalOf(150)).toBe('Tiêu đề dài quá 150 ký tự, đang thừa 1 ký tự');
});

it('counts the answers of a question that have a text', () => {
  const answer = {
    idAnswer: 1,
    answer: 'Có',
    selected_DapAnPhu: false,
    replyContent: '',
    responseUser: null,
  };
  const refusalOf = (second: string) =>
    questionRefusal(
      { ...free, typeQuestion: 1, listResponse: [answer, { ...answer, idAnswer: 2, answer: second }] },
      usualKinds,
    );
  // A blank answer is trimmed away, which leaves one of the two that a choice question needs.
  expect(refusalOf(' ')).toBe('Phải tạo ít nhất 2 đáp án');
  expect(refusalOf('Không')).toBeUndefined();
});

const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(true);
/**
 * Returns the conflicts listed below the first line of each dialog. `splice(0)` also empties the
 * calls, so the next test doesn't see them again.
 */
const asked = () => ask.mock.calls.splice(0).flatMap(([, question]) => question.split('\n').slice(1));
/**
 * The survey as returned after a save: its questions have new IDs, its units no names, and its picture another
 * URL.
 */
const storedAs = ({ tieuDe, noiDung, questions, photos }: SurveyDraft): WholeSurvey => ({
  ...sample,
  survey: { ...sample.survey, tieuDe, noiDung, txtBoPhanTiepNhan: 'Bình Minh' },
  donViTiepNhan: [{ maDonViCha: '01', maBoPhan: undefined }],
  files: photos.length ? { link: 'posts/a.png', mime: '', size: 1, createdAt: '' } : undefined,
  questions: questions.map(question => ({ ...question, idQuestion: 77 })),
});

it('changes a survey as a colleague has left it, and asks where both have changed the same', async () => {
  const begun = draftOf(sample);
  const entered = { ...begun, tieuDe: 'Của tôi', questions: [{ ...free, isRequire: true }] };
  // Only the title was changed on both sides. The content is the colleague's alone, and the
  // question's new ID 77 is no change, as IDs aren't compared.
  const newest = { ...storedAs({ ...begun, tieuDe: 'Của bạn', noiDung: 'Ngắn' }) };
  expect(await onNewest(entered, [begun], newest)).toMatchObject({
    tieuDe: 'Của tôi',
    noiDung: 'Ngắn',
    questions: entered.questions,
  });
  expect(asked()).toEqual(['Tiêu đề: Của bạn']);
});

it('doesn’t take for a colleague’s what the user has sent himself without an answer', async () => {
  const begun = draftOf(sample);
  const tried = {
    ...begun,
    tieuDe: 'Thử',
    units: [{ maDonVi: '01', tenDonViCha: 'Xưởng may Bình Minh', donViCon: [] }],
    photos: [{ id: 1, uri: 'blob:a' }],
    questions: [{ ...free, question: 'Thử?' }],
  };
  const own = {
    ...tried,
    tieuDe: 'Của tôi',
    questions: [{ ...free, question: 'Của tôi?' }],
    units: [allUnits],
  };
  // The unanswered save may have failed or succeeded, so the newest survey is either the sample or
  // what was tried. Both are known to the user, and neither may raise a question.
  for (const newest of [sample, storedAs(tried)])
    expect(await onNewest(own, [begun, tried], newest)).toEqual(own);
  expect(asked()).toEqual([]);
});
