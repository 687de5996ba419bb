import { allUnits, storedUnits, type Unit } from '@/components/select/units';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import dayjs from '@/utils/dates';
import { inKnownWords } from '@/utils/merge';
import { newPhotos, type Photo } from '@/utils/photos';
import { toComparable } from '@/utils/toComparable';
import { firstError } from '@/utils/validation';

import { codesOf, unitsToSend } from '../plans/requests';
import { FREE_ANSWER, isChoice, type QuestionKinds } from './answers';
import { picturesOf } from './rules';
import type { SavedSurvey, SurveyAnswer, SurveyQuestionItem, WholeSurvey } from './types';

/** A survey while it is being edited. */
export interface SurveyDraft {
  tieuDe: string;
  noiDung: string;
  units: readonly Unit[];
  /** The number of its kind. */
  idTypeSurvey: number | undefined;
  /** "YYYY-MM", or nothing. */
  month: string;
  photos: Photo[];
  questions: readonly SurveyQuestionItem[];
}

export const emptyDraft: SurveyDraft = {
  tieuDe: '',
  noiDung: '',
  units: [],
  idTypeSurvey: undefined,
  month: '',
  photos: [],
  questions: [],
};

const ALL = 'Tất cả';

export function draftOf(whole: WholeSurvey): SurveyDraft {
  const { survey, donViTiepNhan, questions } = whole;
  const { tieuDe, noiDung, idTypeSurvey, month, year, txtBoPhanTiepNhan } = survey;
  const rows = donViTiepNhan.map(({ maDonViCha, maBoPhan = null }) => ({ maDonViCha, maBoPhan }));
  return {
    tieuDe,
    noiDung,
    idTypeSurvey,
    questions,
    units: txtBoPhanTiepNhan === ALL ? [allUnits] : storedUnits(rows),
    month: month && year ? `${year}-${String(month).padStart(2, '0')}` : '',
    photos: picturesOf(whole),
  };
}

/** Fields that a template or sample has filled in, without empty ones. */
export type Brought = Partial<SurveyDraft>;

/**
 * Fields that a template or sample fills in. The kind and a chosen month are kept, and samples don't set the
 * units.
 */
export function broughtBy(whole: WholeSurvey, isSample: boolean, chosenMonth: string): Brought {
  const { idTypeSurvey: _, units, month, ...rest } = draftOf(whole);
  const all = { ...rest, units: isSample ? [] : units, month: chosenMonth ? '' : month };
  return Object.fromEntries(Object.entries(all).filter(([, value]) => value.length > 0));
}

/** Removes what a template has filled in. The user's own input, the kind and the month stay. */
export const withoutBrought = (draft: SurveyDraft, brought: Brought): SurveyDraft => ({
  ...draft,
  tieuDe: draft.tieuDe === brought.tieuDe ? '' : draft.tieuDe,
  noiDung: draft.noiDung === brought.noiDung ? '' : draft.noiDung,
  units: draft.units === brought.units ? [] : draft.units,
  photos: draft.photos === brought.photos ? [] : draft.photos,
  questions: draft.questions.filter(question => !brought.questions?.includes(question)),
});

/** Whether a template would replace something that the user has written. */
export function replacesWritten(draft: SurveyDraft, brought: Brought, next: Brought): boolean {
  const written = withoutBrought(draft, brought);
  const fields = ['tieuDe', 'noiDung', 'units', 'photos', 'questions'] as const;
  return fields.some(field => next[field] !== undefined && written[field].length > 0);
}

/** Temporary negative ID for a question or answer that isn't saved yet. */
export const newId = (ids: number[]) => Math.min(0, ...ids) - 1;

const tooLong = (name: string, text: string, limit: number): [boolean, string] => [
  text.length >= limit,
  `${name} dài quá ${limit} ký tự, đang thừa ${text.length - limit + 1} ký tự`,
];

/** Error messages by field, for a survey that can't be saved yet. */
export function draftRefusals({ tieuDe, noiDung, units, month, idTypeSurvey, questions }: SurveyDraft) {
  const checks: Record<string, [refused: boolean, text: string][]> = {
    tieuDe: [[!tieuDe.trim(), 'Chưa nhập tiêu đề'], tooLong('Tiêu đề', tieuDe, 150)],
    noiDung: [[!noiDung.trim(), 'Chưa nhập nội dung'], tooLong('Nội dung', noiDung, 1500)],
    units: [[!units.length, 'Chưa chọn đơn vị tiếp nhận']],
    idTypeSurvey: [[idTypeSurvey === undefined, 'Chưa chọn loại khảo sát']],
    month: [[!month, 'Chưa chọn thời gian khảo sát']],
    questions: [[!questions.length, 'Chưa có câu hỏi nào được thêm']],
  };
  const refusals: Record<string, string> = {};
  for (const field in checks) {
    const text = firstError(checks[field]);
    if (text) refusals[field] = text;
  }
  return refusals;
}

/** False for the placeholder answer of a free question. */
const isWritten = ({ answer }: SurveyAnswer) => answer !== FREE_ANSWER;

/** Content of a question without its IDs, which change with each save. */
const asked = ({ question, typeQuestion, isRequire, listResponse }: SurveyQuestionItem) =>
  [question, typeQuestion, isRequire, ...listResponse.filter(isWritten).map(answerToSend)] as const;

/** Replaces units and questions that haven't changed with the user's own version of them. */
export const inOwnWords = (stored: SurveyDraft, known: readonly SurveyDraft[]) =>
  inKnownWords(stored, known, { units: codesOf, questions: questions => questions.map(asked) });

/** Merges the user's input into the current survey, which colleagues may have changed. */
export function onNewest(draft: SurveyDraft, known: readonly SurveyDraft[], newest: WholeSurvey) {
  // An uploaded picture is returned with another URL, so a difference doesn't mean that a colleague has changed
  // it.
  const hasSentPicture = known.some(({ photos }) => newPhotos(photos).length);
  return resolveConflicts(draft, known, inOwnWords(draftOf(newest), [draft, ...known]), {
    tieuDe: 'Tiêu đề',
    noiDung: 'Nội dung',
    units: () => `Đơn vị tiếp nhận: ${newest.survey.txtBoPhanTiepNhan}`,
    idTypeSurvey: () => 'Loại khảo sát: loại khác',
    month: 'Thời gian',
    photos: hasSentPicture ? null : ({ photos }) => `Ảnh: ${photos.length ? 'ảnh khác' : 'không có'}`,
    questions: ({ questions }) => `Câu hỏi: ${questions.map(({ question }) => question).join('; ')}`,
  });
}

const answerToSend = ({ answer, selected_DapAnPhu }: SurveyAnswer) => ({ answer, selected_DapAnPhu });

export function draftToSend(
  { tieuDe, noiDung, units, idTypeSurvey, month, questions }: SurveyDraft,
  /** `undefined` for a new survey. */
  idSurvey: number | undefined,
  /** All units, and the names of the chosen ones as one text. */
  tree: readonly Unit[],
  txtBoPhanTiepNhan: string,
  kinds: QuestionKinds,
): SavedSurvey {
  const day = dayjs(`${month}-01`);
  return {
    idSurvey,
    tieuDe,
    noiDung,
    txtBoPhanTiepNhan,
    donViTiepNhan: unitsToSend(units, tree),
    questions: questions.map(question => {
      const { typeQuestion, isRequire, listResponse } = question;
      const needsOne = !isChoice(question, kinds) && !listResponse.length;
      const answers = needsOne
        ? [{ answer: FREE_ANSWER, selected_DapAnPhu: false }]
        : listResponse.map(answerToSend);
      return { cauHoi: question.question, typeQuestion, answers, isRequire };
    }),
    idTypeSurvey,
    month: day.month() + 1,
    year: day.year(),
  };
}

/** Why a question can't be taken into the survey yet. */
export const questionRefusal = (
  { question, typeQuestion, listResponse }: SurveyQuestionItem,
  kinds: QuestionKinds,
) =>
  firstError([
    [!question.trim(), 'Chưa có nội dung câu hỏi'],
    [!typeQuestion, 'Chưa chọn loại câu hỏi'],
    [isChoice({ typeQuestion }, kinds) && filled(listResponse).length < 2, 'Phải tạo ít nhất 2 đáp án'],
  ]);

/** Drops answers without text. */
export const filled = (answers: readonly SurveyAnswer[]) => answers.filter(({ answer }) => answer.trim());

export const newQuestion = (others: readonly SurveyQuestionItem[]): SurveyQuestionItem => ({
  idQuestion: newId(others.map(({ idQuestion }) => idQuestion)),
  question: '',
  typeQuestion: 0,
  isRequire: false,
  listResponse: [],
});

/**
 * Replaces the question `former`, or appends the edited one if it is new. A draft of it can be older than the last
 * save, which has given all questions new IDs.
 */
export function withQuestion(
  questions: readonly SurveyQuestionItem[],
  edited: SurveyQuestionItem,
  former: SurveyQuestionItem,
) {
  const replaced =
    questions.find(({ idQuestion }) => idQuestion === former.idQuestion) ??
    questions.find(question => toComparable(asked(question)) === toComparable(asked(former)));
  return replaced
    ? questions.map(question => (question === replaced ? edited : question))
    : [...questions, edited];
}
