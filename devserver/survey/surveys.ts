import type * as app from '@/features/survey/surveys/requests';

import type { Area, ReplyTo } from '../area';
import { colleagues, units } from '../company';
import { pick, times, today } from '../demo';
import { records } from '../records';
import { type HeldPlan, isAsked, planRoutes } from './plans';
import { aboutMeals, aboutTraining, aboutWork, type Asked, ONE, SEVERAL } from './questions';

interface Reply {
  /** The places of the chosen answers, by that of their question. */
  chosen: number[];
  text: string;
}

interface HeldSurvey extends HeldPlan {
  idSurvey: number;
  tieuDe: string;
  noiDung: string;
  idTypeSurvey: number;
  month: number;
  year: number;
  /** The path of its picture. */
  picture?: { link: string; mime: string; size: number; createdAt: string };
  /** Its questions have new numbers each time it is saved. */
  firstQuestion: number;
  questions: Asked[];
  answers: Map<string, Reply[]>;
}

const subjects = [
  ['Môi trường làm việc', 'Ý kiến của bạn giúp xưởng sắp xếp lại chỗ làm.', 1, aboutWork],
  ['Sau buổi đào tạo an toàn lao động', 'Mất khoảng một phút.', 2, aboutTraining],
  ['Chất lượng bữa ăn ca', 'Nhà ăn đọc mọi câu trả lời.', 3, aboutMeals],
] as const;

const [, month, year] = today();

function survey(number: number): HeldSurvey {
  const [subject, noiDung, idTypeSurvey, questions] = pick(subjects, number - 1);
  const isWide = number % 4 === 1;
  const unit = pick(units, number);
  const held: HeldSurvey = {
    ...{
      idSurvey: number,
      tieuDe: `${subject}${number > 3 ? `, đợt ${Math.ceil(number / 3)}` : ''}`,
      noiDung,
    },
    ...{ idTypeSurvey, month, year, questions: [...questions], firstQuestion: number * 100 },
    units: isWide ? [] : [{ maDonViCha: unit.maDonVi, maBoPhan: null }],
    create_user: number % 3 ? 'QEL000432' : 'QEL000001',
    isRunning: number <= 6,
    isArchived: false,
    answers: new Map(),
  };
  for (const [place, person] of colleagues.filter(person => isAsked(held, person)).entries()) {
    // Not everybody has answered.
    if ((place + number) % 3 === 0) continue;
    const replies = questions.map(({ typeQuestion, answers }, question) => {
      const first = (place * 2 + question) % answers.length;
      const second = (first + 1) % answers.length;
      const chosen = typeQuestion === SEVERAL && place % 2 ? [first, second] : [first];
      const isFree = typeQuestion !== ONE && typeQuestion !== SEVERAL;
      return { chosen, text: isFree ? 'Mong công ty có thêm quạt ở cuối chuyền' : '' };
    });
    held.answers.set(person.maNS, replies);
  }
  return held;
}

export const questionnaires: Area = () => {
  const surveys = records(times(14, survey), 'idSurvey', 'SURVEY_404', 'Không tìm thấy khảo sát');
  const plans = planRoutes({
    base: '/zund/api/surveys',
    idName: 'idSurvey',
    plans: surveys,
    right: 'surveyAdmin',
    textOf: ({ tieuDe }) => tieuDe,
  });
  const rowOf = (held: HeldSurvey) => {
    const { idSurvey, tieuDe, noiDung, idTypeSurvey, month, year, create_user, isRunning } = held;
    const names = units.filter(({ maDonVi }) => held.units.some(({ maDonViCha }) => maDonViCha === maDonVi));
    return {
      ...{ idSurvey, tieuDe, noiDung, idTypeSurvey, month, year, create_user, isRunning },
      txtBoPhanTiepNhan: names.map(({ tenTat }) => tenTat).join(', ') || 'Tất cả',
      countQuestion: held.questions.length,
      ...plans.counts(held),
    };
  };
  return {
    functions: [{ id: 21, stt: 10, name: 'Khảo sát', screen: 'Survey' }],
    rights: ['surveyAdmin', 'surveyAdd', 'surveyAdd_All', 'surveyAdd_Meal'],
    holders: { QEL000432: ['surveyAdd'] },
    routes: {
      ...plans.routes,
      'GET /zund/api/surveys': ({ query }, user): ReplyTo<typeof app.askSurveys> => {
        const { page, answered } = plans.page(query, user);
        return {
          results: {
            listSurvey: page.map(rowOf),
            listYourResponse: answered.map(({ idSurvey }) => ({ idSurvey })),
          },
        };
      },
      'GET /zund/api/surveys/overview': ({ query }): ReplyTo<typeof app.getSurvey_Detail_OverViewAdmin> => {
        const held = surveys.find(query.idSurvey);
        const donViTiepNhan = held.units.map(unit => ({ ...unit, maBoPhan: unit.maBoPhan ?? undefined }));
        return { results: { survey: rowOf(held), donViTiepNhan, files: held.picture } };
      },
    },
  };
};
