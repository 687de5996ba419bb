/*
 * Holds surveys in memory and serves the requests to list, show, answer, write, edit and report on
 * them. Question and answer IDs are worked out from firstQuestion and the positions when a survey
 * is sent out, and turned back into positions when a reply comes in. Replies are kept per person
 * in the order of the questions, so reports can count them by position. Saving a survey therefore
 * gives it a new block of IDs and no replies. Reports on presenters read the grading records
 * instead.
 */
import type * as app from '@/features/survey/surveys/requests';
import type { SavedSurvey, SurveyAnswerItem } from '@/features/survey/surveys/types';

import { type Area, type ReplyTo, shared, withRight } from '../area';
import { colleagues, type Person, units } from '../company';
import { day, pick, times, today } from '../demo';
import { Refusal } from '../http';
import { page, part, records } from '../records';
import { keep } from '../uploads';
import { gradingsOf } from './grading';
import { askedOf, type HeldPlan, isAsked, planRoutes } from './plans';
import {
  aboutMeals,
  aboutTraining,
  aboutWork,
  type Asked,
  kinds,
  ONE,
  questionTypes,
  SEVERAL,
} from './questions';

/** Reply to one question. */
interface Reply {
  /** Indexes of the chosen answers. */
  chosen: number[];
  text: string;
}

/**
 * Three things are tied together by position: the reply at index 2 belongs to the question at
 * index 2, and its chosen indexes point into that question's answers. Changing questions without
 * emptying answers would attach old replies to the wrong questions.
 */
interface HeldSurvey extends HeldPlan {
  idSurvey: number;
  tieuDe: string;
  noiDung: string;
  idTypeSurvey: number;
  month: number;
  year: number;
  /** The survey's picture, with its path on the file server. */
  picture?: { link: string; mime: string; size: number; createdAt: string };
  /** ID of the first question. The questions get new IDs whenever the survey is saved. */
  firstQuestion: number;
  questions: Asked[];
  answers: Map<string, Reply[]>;
}

/**
 * The order matters: template looks up a title and text at idTypeSurvey - 1, so the type in each
 * row must be its place plus one.
 */
const subjects = [
  ['Môi trường làm việc', 'Ý kiến của bạn giúp xưởng sắp xếp lại chỗ làm.', 1, aboutWork],
  ['Sau buổi đào tạo an toàn lao động', 'Mất khoảng một phút.', 2, aboutTraining],
  ['Chất lượng bữa ăn ca', 'Nhà ăn đọc mọi câu trả lời.', 3, aboutMeals],
] as const;

/**
 * Read once when the module loads, so the sample surveys keep that month even if the server runs
 * past the end of it.
 */
const [, month, year] = today();

/** Templates for new surveys. */
const samples = [
  { id: 1, idSurveyMau: 901, idLoaiSurvey: 1, tenMau: 'Môi trường làm việc', questions: aboutWork },
  { id: 2, idSurveyMau: 902, idLoaiSurvey: 2, tenMau: 'Sau đào tạo', questions: aboutTraining },
];

const menuPicture = { link: 'posts/Thực đơn tuần.png', mime: 'image/png', size: 40_000, createdAt: day(-3) };

/**
 * Builds a sample survey from its number. Numbers 1, 5, 9 and so on name no unit, which the list
 * shows as 'Tất cả'; the others go to one unit. Number 5 gets the title suffix ', đợt 2', as 5 / 3
 * rounds up to 2, and question IDs from 500.
 */
function survey(number: number): HeldSurvey {
  const [subject, noiDung, idTypeSurvey, questions] = pick(subjects, number - 1);
  const isWide = number % 4 === 1;
  const unit = pick(units, number);
  const held: HeldSurvey = {
    idSurvey: number,
    tieuDe: `${subject}${number > 3 ? `, đợt ${Math.ceil(number / 3)}` : ''}`,
    noiDung,
    idTypeSurvey,
    month,
    year,
    questions: [...questions],
    firstQuestion: number * 100,
    units: isWide ? [] : [{ maDonViCha: unit.maDonVi, maBoPhan: null }],
    create_user: number % 3 ? 'QEL000432' : 'QEL000001',
    isRunning: number <= 6,
    isArchived: false,
    picture: idTypeSurvey === 3 ? menuPicture : undefined,
    answers: new Map(),
  };
  // The replies are added after held is built because isAsked needs the finished survey to tell
  // who is asked.
  for (const [index, person] of colleagues.filter(person => isAsked(held, person)).entries()) {
    // Some people haven't answered.
    if ((index + number) % 3 === 0) continue;
    const replies = questions.map(({ typeQuestion, answers }, question) => {
      // Shifts the choice by person and question so that the report shows varied counts. Person 3
      // at question 1 with four answers gets (6 + 1) % 4 = 3, and the second choice wraps round to
      // 0.
      const first = (index * 2 + question) % answers.length;
      const second = (first + 1) % answers.length;
      const chosen = typeQuestion === SEVERAL && index % 2 ? [first, second] : [first];
      const isFree = typeQuestion !== ONE && typeQuestion !== SEVERAL;
      return { chosen, text: isFree ? 'Mong công ty có thêm quạt ở cuối chuyền' : '' };
    });
    held.answers.set(person.maNS, replies);
  }
  return held;
}

/**
 * An empty file is refused by keep before a picture is made of it.
 */
const pictureOf = (file: File) => ({
  link: keep(file),
  mime: file.type,
  size: file.size,
  createdAt: day(0),
});

export const surveysOf = shared(() =>
  records(times(14, survey), 'idSurvey', 'SURVEY_404', 'Không tìm thấy khảo sát'),
);

export const questionnaires: Area = (accounts, outside) => {
  const surveys = surveysOf(accounts);
  const plans = planRoutes({
    base: '/zund/api/surveys',
    idName: 'idSurvey',
    plans: surveys,
    right: 'surveyAdmin',
    textOf: ({ tieuDe }) => tieuDe,
  });
  // Goes through the company's units rather than the receivers, so a unit with several chosen
  // departments is named once. When no unit matches, the joined text is empty and 'Tất cả' takes
  // its place.
  const scopeOf = (held: HeldSurvey) =>
    units
      .filter(({ maDonVi }) => held.units.some(({ maDonViCha }) => maDonViCha === maDonVi))
      .map(({ tenTat }) => tenTat)
      .join(', ') || 'Tất cả';
  const rowOf = (held: HeldSurvey) => ({
    ...part(held, 'idSurvey', 'tieuDe', 'month', 'year', 'create_user'),
    txtBoPhanTiepNhan: scopeOf(held),
    countQuestion: held.questions.length,
    ...plans.counts(held),
  });

  /** Returns a template as an unsaved survey without answers. */
  const template = (questions: Asked[], idTypeSurvey: number): HeldSurvey => ({
    ...survey(1),
    idSurvey: 0,
    tieuDe: subjects[idTypeSurvey - 1][0],
    noiDung: subjects[idTypeSurvey - 1][1],
    questions,
    idTypeSurvey,
    answers: new Map(),
  });
  // Template IDs are tried before stored surveys and compared as text, since query values are
  // text. '901' thus returns the work template with idSurvey 0, and an ID that isn't a template's
  // goes to the stored surveys.
  const readOf = ({ idSurvey }: Record<string, string>) => {
    const sample = samples.find(({ idSurveyMau }) => String(idSurveyMau) === idSurvey);
    return sample ? template(sample.questions, sample.idLoaiSurvey) : surveys.find(idSurvey);
  };
  // Without an ID the meal form gets the standard meal questions to start from.
  const mealOf = ({ idSurvey }: Record<string, string>) =>
    idSurvey ? surveys.find(idSurvey) : template(aboutMeals, 3);

  // Question 101 gives its third answer the ID 1012. This leaves room for ten answers a question:
  // an eleventh would get 1020, which is the first answer of question 102. The answers route
  // reverses the sum, so both must change together.
  const idOfAnswer = (question: number, index: number) => question * 10 + index;
  const overviewOf = (held: HeldSurvey): ReplyTo<typeof app.askOverview> => {
    const donViTiepNhan = held.units.map(unit => ({ ...unit, maBoPhan: unit.maBoPhan ?? undefined }));
    const survey = {
      ...part(held, 'tieuDe', 'noiDung', 'idTypeSurvey', 'month', 'year'),
      txtBoPhanTiepNhan: scopeOf(held),
    };
    return { results: { survey, donViTiepNhan, files: held.picture } };
  };
  const questionsOf = (held: HeldSurvey, maNS: string): ReplyTo<typeof app.askQuestions> => {
    // Undefined if this person hasn't answered; then no answer below is marked as chosen and the
    // texts stay empty.
    const replies = held.answers.get(maNS);
    return {
      file: held.picture,
      results: held.questions.map(({ cauHoi, typeQuestion, isRequire, answers }, questionIndex) => {
        const idQuestion = held.firstQuestion + questionIndex;
        const reply = replies?.[questionIndex];
        const listResponse = answers.map(({ answer, selected_DapAnPhu }, index) => {
          const isChosen = reply?.chosen.includes(index);
          // The text belongs to the reply as a whole, so it is shown just at a chosen answer that
          // takes text: one with an extra field, or one of a question that is neither ONE nor
          // SEVERAL.
          const takesText = selected_DapAnPhu || (typeQuestion !== ONE && typeQuestion !== SEVERAL);
          return {
            idAnswer: idOfAnswer(idQuestion, index),
            answer,
            selected_DapAnPhu,
            replyContent: isChosen && takesText ? reply!.text : '',
            responseUser: isChosen ? maNS : null,
          };
        });
        return { idQuestion, question: cauHoi, typeQuestion, isRequire, listResponse };
      }),
    };
  };

  /** Reads a submitted survey. */
  const savedOf = ({ data, file }: { data: string; file?: File }, held?: HeldSurvey) => {
    const { donViTiepNhan, questions, ...rest }: SavedSurvey = JSON.parse(data);
    if (!rest.tieuDe?.trim() || !questions?.length) {
      throw new Refusal(400, 'SURVEY_400', 'Khảo sát chưa có tiêu đề hoặc câu hỏi');
    }
    // A file whose name is an address is the picture that is already saved.
    const picture = file?.name.includes('http') ? held?.picture : file && pictureOf(file);
    const { tieuDe, noiDung, idTypeSurvey, month, year } = rest;
    // Question IDs are handed out in blocks of 100 above the highest in use: after 1400 comes
    // 1500. An edited survey gets a new block too, so a form opened before the edit sends IDs that
    // no longer match. The replies start empty because they refer to positions in the former
    // questions.
    return {
      tieuDe,
      noiDung,
      idTypeSurvey: idTypeSurvey!,
      month,
      year,
      questions,
      picture,
      units: askedOf(donViTiepNhan as Parameters<typeof askedOf>[0]),
      firstQuestion: Math.max(...surveys.all.map(({ firstQuestion }) => firstQuestion)) + 100,
      answers: new Map<string, Reply[]>(),
    };
  };
  const mayWrite = ['surveyAdd', 'surveyAdd_All', 'surveyAdd_Meal', 'surveyAdmin'] as const;
  /** Returns a survey if the user may manage it; participants only see its questions. */
  const overseen = (held: HeldSurvey, { maNS, permissions }: Person) => {
    // The survey's creator needs no right; for others one of the listed rights is enough.
    if (held.create_user !== maNS && !mayWrite.some(right => permissions.includes(right)))
      throw new Refusal(403, 'SURVEY_403', 'Bạn không được quản lý khảo sát này');
    return held;
  };

  // Counts people per answer. Someone who chose two answers to a question counts at both, so the
  // counts of a question can add up to more than the number of people who replied.
  const countsOf = (query: Record<string, string>, user: Person): ReplyTo<typeof app.getReportSurvey> => {
    const held = plans.managed(query.idSurvey, user);
    const all = [...held.answers.values()];
    return {
      results: held.questions.map(({ cauHoi, answers }, questionIndex) => ({
        idQuestion: held.firstQuestion + questionIndex,
        question: cauHoi,
        listResponse: answers.map(({ answer }, index) => ({
          idAnswer: idOfAnswer(held.firstQuestion + questionIndex, index),
          answer,
          count: all.filter(replies => replies[questionIndex].chosen.includes(index)).length,
        })),
      })),
    };
  };
  const gradings = gradingsOf(accounts);
  /** Marks of each presenter, in the format of answers to a question. */
  const marksOf = (query: Record<string, string>): ReplyTo<typeof app.getReportSurvey> => {
    const { presenters, answers } = gradings.find(query.idEmpGrading);
    // Each person's marks form a list of their own; flattening them lets ofLine collect one
    // presenter's marks from everybody.
    const given = [...answers.values()].flat();
    const ofLine = (id: number) => given.filter(({ idEmpGrading_NhanSu }) => idEmpGrading_NhanSu === id);
    // Each different mark a presenter got becomes an answer, in the order in which the marks first
    // appear. Marks 8, 9 and 8 give the answer '8' with count 2 and '9' with count 1; a presenter
    // without marks gets an empty list.
    return {
      results: presenters.map(({ idEmpGrading_NhanSu: idQuestion, hoTen }) => ({
        idQuestion,
        question: hoTen,
        listResponse: [...new Set(ofLine(idQuestion).map(({ point }) => point))].map((mark, index) => ({
          idAnswer: idOfAnswer(idQuestion, index),
          answer: String(mark),
          count: ofLine(idQuestion).filter(({ point }) => point === mark).length,
        })),
      })),
    };
  };

  // The routes of plans are spread first, so a route below with the same key would replace the one
  // from there.
  return {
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
      'GET /zund/api/surveys/overview': ({ query }, user) => overviewOf(overseen(readOf(query), user)),
      'GET /zund/api/surveys/meal/overview': ({ query }) => overviewOf(mealOf(query)),
      'GET /zund/api/surveys/questions': ({ query }) => questionsOf(readOf(query), query.responseUser),
      'GET /zund/api/surveys/meal/questions': ({ query }) => questionsOf(mealOf(query), ''),
      'GET /zund/api/surveys/question-types': (): ReplyTo<typeof app.getTypeQuestionSurvey> => ({
        results: questionTypes,
      }),
      'GET /zund/api/surveys/kinds': (): ReplyTo<typeof app.getList_Type_Survey> => ({
        results: { loai: kinds, mau: samples.map(({ questions, ...sample }) => sample) },
      }),
      'POST /zund/api/surveys/answers': ({ body }, user) => {
        const held = surveys.find(body.idSurvey);
        // Checked here as well as in the app, because a survey can be stopped while somebody still
        // has its form open.
        if (!held.isRunning) throw new Refusal(409, 'SURVEY_409', 'Khảo sát đã dừng, không nhận câu trả lời');
        const sent: SurveyAnswerItem[] = body.questions;
        // Goes through the held questions, not the sent ones, so the replies end up in question
        // order however they were sent. A question without a reply means that the form shows an
        // older version of the survey.
        const replies = held.questions.map((_, index): Reply => {
          const idQuestion = held.firstQuestion + index;
          const reply = sent.find(other => other.idQuestion === idQuestion);
          if (!reply) throw new Refusal(409, 'SURVEY_410', 'Khảo sát vừa được sửa, hãy tải lại');
          // Turns answer IDs back into indexes: for question 101, ID 1012 becomes 1012 - 1010 = 2.
          const chosen = reply.idAnswerSelected.map(id => id - idOfAnswer(idQuestion, 0));
          return { chosen, text: reply.text };
        });
        // A required question needs a chosen answer; text alone doesn't count as a reply.
        if (held.questions.some(({ isRequire }, index) => isRequire && !replies[index].chosen.length)) {
          throw new Refusal(400, 'SURVEY_401', 'Chưa trả lời đủ câu hỏi bắt buộc');
        }
        // Stored after all checks, so a refused form changes nothing. Sending again replaces the
        // person's earlier replies.
        held.answers.set(user.maNS, replies);
      },
      'POST /zund/api/surveys': withRight(mayWrite, ({ body }, { maNS }) => {
        // A new survey starts stopped and takes no answers until isRunning is set.
        const state = { create_user: maNS, isRunning: false, isArchived: false };
        surveys.all.unshift({ ...savedOf(body), ...state, idSurvey: surveys.newId() });
      }),
      'POST /zund/api/surveys/edit': ({ body }, user) => {
        const held = plans.managed(JSON.parse(body.data).idSurvey, user);
        // Copies the new content over the stored survey but keeps its ID, creator and running
        // state, which savedOf doesn't return. If no file was sent, picture is copied as
        // undefined, which removes the earlier one.
        Object.assign(held, savedOf(body, held));
        return { results: 1 };
      },
      'GET /zund/api/surveys/report': ({ query }, user) =>
        query.idEmpGrading ? marksOf(query) : countsOf(query, user),
      'GET /zund/api/surveys/report/answers': ({ query }) => {
        const held = query.idEmpGrading ? gradings.find(query.idEmpGrading) : surveys.find(query.idSurvey);
        return {
          results: page([...held.answers.keys()], query, 20).map(maNS => ({
            maNS,
            hoTen: accounts.of(maNS)?.person.hoTen,
          })),
        };
      },
      'GET /zund/api/surveys/report/mail': ({ query }, user): ReplyTo<typeof app.onExportReportSurvey> => {
        // Empty parts of the address list are dropped, so a trailing comma doesn't cause a mail
        // without a receiver.
        const { tieuDe } = plans.managed(query.idSurvey, user);
        for (const to of query.toMail.split(',').filter(Boolean))
          outside.mail(to, 'Báo cáo khảo sát', tieuDe);
        return { results: 1 };
      },
    },
  };
};
