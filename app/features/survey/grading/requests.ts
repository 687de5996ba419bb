import type { Unit } from '@/components/select/units';
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { unlessRefused } from '@/services/saidDone';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/sound';

import { planRequests } from '../plans/requests';
import type { PlanQuery } from '../plans/types';
import { type GradedLine, marksToSend } from './marks';
import type { planToSend } from './presenters';
import { EmpGradingSlice, PREFIX } from './slice';
import { gradingLine, gradingPage, overviewReply, staff } from './types';

const { reads, sends } = requestsOf(PREFIX, EmpGradingSlice);

/** With the marks of a member of the panel; without one the presenters as the plan has them. */
export const getDetailByUserEmpGrading = reads(
  'EMP_GRADING_DETAIL_BY_USER',
  (idEmpGrading: number, responseUser: string) =>
    told({ results: [gradingLine] }, request(main('grading/lines'), 'get', { idEmpGrading, responseUser })),
);

export const onResponseEmpGrading = sends(
  'EMP_GRADING_RESPONSE',
  (idEmpGrading: number, lines: readonly GradedLine[]) => {
    const answer = { idEmpGrading, lstNhanSu: marksToSend(lines) };
    return unlessRefused(
      told({ total: 0 }, request(main('grading/answers'), 'post', answer)),
      ({ total }) => total !== 1 && new Failure('LỖI', 'Kết quả chấm điểm chưa được lưu'),
    );
  },
);

/** The people of a unit, or of some of its departments. */
export const getList_User_By_DVPB = reads('EMP_GRADING_USERS', ({ maDonVi, donViCon }: Unit) =>
  told(
    { results: [staff] },
    request(main('grading/staff'), 'get', {
      lst_DonVi: maDonVi,
      lst_PB: donViCon.map(({ maBoPhan }) => `${maBoPhan},`).join(''),
    }),
  ),
);

type Days = Record<'from' | 'to', string>;

/** Refuses what there is no report for. */
export const checkReport = (asked: Days & { toMail: string }) =>
  request<unknown>(main('grading/report-check'), 'get', asked);

export const reportUrl = (days: Days) => fillUrl(main('grading/report.xls?from={from}&to={to}'), days);

export const askGradingPlans = (query: PlanQuery & { iPage: number }) =>
  told(gradingPage, request(main('grading'), 'get', query));

export const gradingRequests = planRequests({
  prefix: PREFIX,
  slice: EmpGradingSlice,
  stem: 'EMP_GRADING',
  idName: 'idEmpGrading',
  addresses: {
    startStop: main('grading/start-stop'),
    archive: main('grading/archive'),
    remove: main('grading'),
    units: main('grading/units'),
  },
});

export const getEmpGrading_Detail_OverViewAdmin = reads(
  'EMP_GRADING_GET_DETAIL_OVERVIEW_ADMIN',
  (idEmpGrading: number) => told(overviewReply, request(main('grading/overview'), 'get', { idEmpGrading })),
);

type SentPlan = ReturnType<typeof planToSend>;

export const onAddEmpGrading = sends('EMP_GRADING_ADD', (plan: SentPlan) =>
  request<unknown>(main('grading'), 'post', plan),
);

export const onEditEmpGrading = sends('EMP_GRADING_EDIT', (plan: SentPlan) =>
  request<unknown>(main('grading/edit'), 'post', plan),
);
