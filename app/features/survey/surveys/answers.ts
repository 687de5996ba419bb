import { restoreRaw } from '@/services/response/rawValues';
import { toComparable } from '@/utils/toComparable';

import type { SurveyAnswer, SurveyAnswerItem, SurveyQuestionItem } from './types';

/** The ids of the kinds of questions. */
export interface QuestionKinds {
  CHON_MOT: number;
  CHON_NHIEU: number;
  NHAP_CHU: number;
}
export const usualKinds: QuestionKinds = { CHON_MOT: 1, CHON_NHIEU: 2, NHAP_CHU: 3 };

/** The back end's IDs, assigned by position: it lists the kinds in this order. */
export const kindsOf = (told: readonly { id: number }[] = []): QuestionKinds => ({
  CHON_MOT: told[0]?.id ?? usualKinds.CHON_MOT,
  CHON_NHIEU: told[1]?.id ?? usualKinds.CHON_NHIEU,
  NHAP_CHU: told[2]?.id ?? usualKinds.NHAP_CHU,
});

export const isChoice = ({ typeQuestion }: { typeQuestion: number }, kinds: QuestionKinds) =>
  typeQuestion === kinds.CHON_MOT || typeQuestion === kinds.CHON_NHIEU;

/** Placeholder answer of a free question, which has no choices. */
export const FREE_ANSWER = 'Nhập câu trả lời';
const typedText = (text: string) => (text.trim() === FREE_ANSWER ? '' : text);

/** The chosen answers with the texts typed for them; the one typed last is at the end. */
export type Given = readonly { idAnswer: number; text: string }[];

/** The saved answer to a question. */
export function givenTo(question: SurveyQuestionItem, kinds: QuestionKinds): Given {
  const { listResponse } = question;
  if (isChoice(question, kinds)) {
    return listResponse
      .filter(({ responseUser }) => responseUser)
      .map(({ idAnswer, replyContent, selected_DapAnPhu }) => ({
        idAnswer,
        // Back ends may keep one text under all chosen answers: it belongs to those that ask for a reason.
        text: selected_DapAnPhu ? typedText(replyContent) : '',
      }));
  }
  const text = listResponse.map(({ replyContent }) => typedText(replyContent)).find(Boolean);
  return text ? [{ idAnswer: listResponse[0].idAnswer, text }] : [];
}

const isOf =
  ({ idAnswer }: Pick<SurveyAnswer, 'idAnswer'>) =>
  (held: { idAnswer: number }) =>
    held.idAnswer === idAnswer;

/** Answers after a tap: toggles the answer if several can be chosen, otherwise selects it. */
export function tapped(given: Given, answer: SurveyAnswer, several: boolean): Given {
  const held = given.find(isOf(answer));
  if (!several) return [held ?? { idAnswer: answer.idAnswer, text: '' }];
  return held ? given.filter(other => other !== held) : [...given, { idAnswer: answer.idAnswer, text: '' }];
}

/** Typing a reason selects its answer. If several can be chosen, emptying the reason deselects it. */
export function typed(given: Given, answer: SurveyAnswer, text: string, several: boolean): Given {
  const others = several ? given.filter(held => !isOf(answer)(held)) : [];
  return several && !text ? others : [...others, { idAnswer: answer.idAnswer, text }];
}

/** Answer to a free question; an empty text means no answer. */
export const typedFreely = ({ listResponse }: SurveyQuestionItem, text: string): Given =>
  // If the question has no placeholder answer, 0 is used as its ID.
  text ? [{ idAnswer: listResponse[0]?.idAnswer ?? 0, text }] : [];

/**
 * Answers by the texts of their questions: questions and answers get new ids whenever the survey is saved, even
 * if only its title is corrected.
 */
export type KeptAnswers = Record<string, readonly KeptAnswer[] | undefined>;
interface KeptAnswer {
  answer?: string;
  text: string;
  /** In drafts of earlier versions of the app, which keep answers by the ids of their questions. */
  idAnswer?: number;
}

/** Identifies a question or an answer by its text; those with the same text are told apart by their order. */
function keyOf<T>(asked: T, all: readonly T[], textOf: (one: T) => string) {
  const text = textOf(asked);
  return `${all.filter(one => textOf(one) === text).indexOf(asked)} ${text}`;
}
const keyOfQuestion = (asked: SurveyQuestionItem, questions: readonly SurveyQuestionItem[]) =>
  keyOf(asked, questions, ({ question }) => question);
const keyOfAnswer = (one: SurveyAnswer, { listResponse }: SurveyQuestionItem) =>
  keyOf(one, listResponse, ({ answer }) => answer);

export const keepAnswers = (
  asked: SurveyQuestionItem,
  questions: readonly SurveyQuestionItem[],
  given: Given,
): KeptAnswers => ({
  [keyOfQuestion(asked, questions)]: given.map(held => {
    const chosen = asked.listResponse.find(isOf(held));
    return { answer: chosen && keyOfAnswer(chosen, asked), text: held.text };
  }),
});

/** The kept answers to a question, without those that can't be chosen any more; `undefined` if there are none. */
export const keptAnswers = (
  asked: SurveyQuestionItem,
  questions: readonly SurveyQuestionItem[],
  kept: KeptAnswers,
): Given | undefined =>
  (kept[keyOfQuestion(asked, questions)] ?? kept[asked.idQuestion])?.flatMap(({ answer, text, idAnswer }) => {
    const found = asked.listResponse.find(
      one => one.idAnswer === idAnswer || keyOfAnswer(one, asked) === answer,
    );
    return found || answer === undefined ? [{ idAnswer: found?.idAnswer ?? 0, text }] : [];
  });

const isAnswered = (question: SurveyQuestionItem, given: Given, kinds: QuestionKinds) =>
  given.some(({ text }) => isChoice(question, kinds) || text.trim());

type GivenOf = (question: SurveyQuestionItem) => Given;

/** Numbers, starting at 1, of the required questions that have no answer. */
export const unanswered = (
  questions: readonly SurveyQuestionItem[],
  givenOf: GivenOf,
  kinds: QuestionKinds,
): number[] =>
  questions.flatMap((question, index) =>
    question.isRequire && !isAnswered(question, givenOf(question), kinds) ? [index + 1] : [],
  );

export const answersToSend = (
  questions: readonly SurveyQuestionItem[],
  givenOf: GivenOf,
  kinds: QuestionKinds,
): SurveyAnswerItem[] =>
  questions.map(asked => {
    const { question, idQuestion, typeQuestion, isRequire } = restoreRaw(asked);
    const held = givenOf(asked);
    const given = isAnswered(asked, held, kinds) ? held : [];
    return {
      question,
      idQuestion,
      typeQuestion,
      isRequire,
      text: given.findLast(({ text }) => text.trim())?.text ?? '',
      idAnswerSelected: asked.listResponse
        .filter(one => given.some(isOf(one)))
        .map(({ idAnswer }) => idAnswer),
    };
  });

/**
 * Whether the back end has saved these answers. Compares request bodies, as it returns the answers in another
 * order.
 */
export function areStored(questions: readonly SurveyQuestionItem[], givenOf: GivenOf, kinds: QuestionKinds) {
  const stored = answersToSend(questions, question => givenTo(question, kinds), kinds);
  return toComparable(answersToSend(questions, givenOf, kinds)) === toComparable(stored);
}
