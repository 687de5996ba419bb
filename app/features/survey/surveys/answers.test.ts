/*
 * Checks how answers are chosen, read back, counted as missing, sent and kept across saves. Small
 * builders make answers and questions whose texts and ids are predictable, and the functions are
 * mostly tested in chains, so that the output of one is the input of the next.
 */
import {
  answersToSend,
  givenTo,
  keepAnswers,
  keptAnswers,
  tapped,
  typed,
  typedFreely,
  unanswered,
  usualKinds,
} from './answers';
import type { SurveyAnswer, SurveyQuestionItem } from './types';

const answer = (idAnswer: number, told: Partial<SurveyAnswer> = {}): SurveyAnswer => ({
  idAnswer,
  answer: `Đáp án ${idAnswer}`,
  selected_DapAnPhu: false,
  replyContent: '',
  responseUser: null,
  ...told,
});
/**
 * Only the third answer asks for a reason.
 */
const [one, two, other] = [answer(1), answer(2), answer(3, { selected_DapAnPhu: true })];
/**
 * The kind doubles as the id, and all questions share one text, so keeping answers has to tell
 * them apart by order.
 */
const question = (typeQuestion: number, listResponse = [one, two, other]): SurveyQuestionItem => ({
  idQuestion: typeQuestion,
  question: '?',
  typeQuestion,
  isRequire: true,
  listResponse,
});

describe('the reason that goes with the chosen answers', () => {
  // Goes through answersToSend, so the cases check what is sent and not the order of taps: ticking
  // 3 and then 1 still gives [1, 3].
  const sent = (given: ReturnType<typeof tapped>, type: number) => {
    const [{ text, idAnswerSelected }] = answersToSend([question(type)], () => given, usualKinds);
    return [text, idAnswerSelected];
  };
  const reasoned = typed([], other, 'Ồn', true);
  it.each([
    ['stays when a plain answer is ticked as well', tapped(reasoned, one, true), 2, ['Ồn', [1, 3]]],
    ['goes with its answer', tapped(reasoned, other, true), 2, ['', []]],
    ['unchooses it when it is emptied', typed(reasoned, other, '', true), 2, ['', []]],
    ['leaves a single choice chosen when it is emptied', typed(reasoned, other, '', false), 1, ['', [3]]],
    ['goes with another single choice', tapped(reasoned, two, false), 1, ['', [2]]],
    ['stays when a single choice is tapped again', tapped(reasoned, other, false), 1, ['Ồn', [3]]],
  ])('%s', (_, given, type, expected) => expect(sent(given, type)).toEqual(expected));
});

it('takes up what was answered before, but not the text that stands for a free answer', () => {
  const chosen = answer(3, { responseUser: 'QEL000405', replyContent: 'Nhập câu trả lời' });
  // The placeholder text is read as blank, but the choice itself remains.
  expect(givenTo(question(2, [one, chosen, two]), usualKinds)).toEqual([{ idAnswer: 3, text: '' }]);
  const answered = { responseUser: 'QEL000405', replyContent: 'Ồn' };
  const held = [answer(1, answered), answer(3, { ...answered, selected_DapAnPhu: true })];
  // The same text is stored under both answers, yet only the one that asks for a reason keeps it.
  expect(givenTo(question(2, held), usualKinds)).toEqual([
    { idAnswer: 1, text: '' },
    { idAnswer: 3, text: 'Ồn' },
  ]);
  expect(givenTo(question(3, [answer(9, { replyContent: 'Nhập câu trả lời' })]), usualKinds)).toEqual([]);
  expect(givenTo(question(3, [answer(9, { replyContent: 'Thêm quạt' })]), usualKinds)).toEqual([
    { idAnswer: 9, text: 'Thêm quạt' },
  ]);
});

it('names the questions that still need an answer, blanks being none', () => {
  const free = question(3, [answer(9)]);
  const questions = [question(1), free, { ...question(2), isRequire: false }];
  // All three questions get the same blank text. The choice counts as answered because something
  // is given, the free question doesn't, and the third isn't required.
  expect(unanswered(questions, () => typedFreely(free, '  '), usualKinds)).toEqual([2]);
  expect(unanswered(questions, () => [], usualKinds)).toEqual([1, 2]);
});

it('keeps answers when the survey is saved anew, which gives everything another id', () => {
  const asked = (first: number, answers: string[]) => [
    { ...question(1, [answer(first + 9)]), idQuestion: first },
    {
      ...question(2),
      idQuestion: first + 1,
      listResponse: answers.map((text, index) => answer(first + index, { answer: text })),
    },
  ];
  // The second question has the answers 100 and 101.
  const before = asked(100, ['Ồn', 'Nóng']);
  const given = [100, 101].map(idAnswer => ({ idAnswer, text: `${idAnswer}` }));
  const kept = keepAnswers(before[1], before, given);
  const after = asked(200, ['Tối', 'Nóng']);
  // The first question had nothing kept. In the second, the answer whose text is gone is dropped,
  // while the other is found by its text under its new id 201.
  expect(after.map(each => keptAnswers(each, after, kept))).toEqual([
    undefined,
    [{ idAnswer: 201, text: '101' }],
  ]);
});

it('keeps the chosen one of two answers with the same text', () => {
  const asked = question(
    1,
    ['Có', 'Khác', 'Khác'].map((text, index) => answer(index, { answer: text })),
  );
  const given = [{ idAnswer: 2, text: '' }];
  // Ids 1 and 2 share a text; the key counts the second as 1, so id 2 comes back instead of the
  // first match.
  expect(keptAnswers(asked, [asked], keepAnswers(asked, [asked], given))).toEqual(given);
});

it('shows the answers in a draft of an earlier version, which has ids', () => {
  const asked = question(1, [answer(1), answer(2)]);
  const given = [{ idAnswer: 2, text: 'Ồn' }];
  // No key made from the text exists here, so the lookup falls back to the question's id and
  // matches the answer by its own.
  expect(keptAnswers(asked, [asked], { [asked.idQuestion]: given })).toEqual(given);
});
