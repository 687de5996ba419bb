/*
 * Sends the requests for grading plans and provides the actions with which the screens and the
 * plan form start them. Plain functions such as `askLines` send a request and describe its reply;
 * `reads`, `transitions`, `creates` and `updates` turn such functions into actions. Some loaders
 * are shared: `askLines` serves both the marking sheet and the overview, and `findGrading` both
 * the overview and the question whether a plan is running. The overview joins three loads and
 * tolerates the failure of some.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { throwIfRefused } from '@/services/throwIfRefused';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { findPlan, plansBy } from '../plans/lists';
import { planRequests } from '../plans/requests';
import type { PlanQuery } from '../plans/types';
import { type GradedLine, marksToSend } from './marks';
import type { planToSend, staffQuery } from './presenters';
import { EmpGradingSlice } from './slice';
import { gradingLine, gradingPage, overviewReply, type PlanDetail, PREFIX, staff } from './types';

const { reads, creates, updates, transitions } = requestsOf(PREFIX, EmpGradingSlice);

/** Loads the presenters with the marks given by `responseUser`; if that is empty, without marks. */
const askLines = (idEmpGrading: number, responseUser: string) =>
  responseAs(
    { results: [gradingLine] },
    request(Endpoints.EMP_GRADING_DETAIL, 'get', { idEmpGrading, responseUser }),
  );

export const getDetailByUserEmpGrading = reads('EMP_GRADING_DETAIL_BY_USER', askLines);

/** All marks at once. Refused where somebody has joined whom the panel member hasn't seen. */
export const onResponseEmpGrading = transitions(
  'EMP_GRADING_RESPONSE',
  (idEmpGrading: number, lines: readonly GradedLine[]) => {
    const answer = { idEmpGrading, lstNhanSu: marksToSend(lines) };
    // A reply can arrive and still mean that nothing was stored: with a `total` of 1 the check
    // gives `false`, while 0 or 2 gives the `Failure`.
    return throwIfRefused(
      responseAs({ total: 0 }, request(Endpoints.EMP_GRADING_RESPONSE, 'post', answer)),
      ({ total }) => total !== 1 && new Failure('LỖI', 'Kết quả chấm điểm chưa được lưu'),
    );
  },
  { staleCheck: 'own' },
);

/** The people of a unit, or of some of its departments: `staffQuery` names them. */
export const getList_User_By_DVPB = reads('EMP_GRADING_USERS', (query: ReturnType<typeof staffQuery>) =>
  responseAs({ results: [staff] }, request(Endpoints.EMP_GRADING_USERS, 'get', query)),
);

type Days = Record<'from' | 'to', string>;

/** Fails if there is no report for these days. */
export const checkReport = (asked: Days & { toMail: string }) =>
  request<unknown>(Endpoints.EMP_GRADING_REPORT_CHECK, 'get', asked);

export const reportUrl = (days: Days) => fillUrl(`${Endpoints.EMP_GRADING_REPORT}?from={from}&to={to}`, days);

/**
 * Shared by the paged list and `findGrading`, so a plan that is looked up has the same fields as
 * one on the list.
 */
export const askGradingPlans = (query: PlanQuery & { iPage: number }) =>
  responseAs(gradingPage, request(Endpoints.EMP_GRADING_LIST_PLAN, 'get', query));

export const getListEmpGradingPlan = pagesOf(EmpGradingSlice)(
  'EMP_GRADING_GET_LIST',
  'data',
  plansBy('idEmpGrading', askGradingPlans),
);

export const askOverview = (idEmpGrading: number) =>
  responseAs(overviewReply, request(Endpoints.EMP_GRADING_OVERVIEW_ADMIN, 'get', { idEmpGrading }));

const findGrading = (idEmpGrading: number) => findPlan('idEmpGrading', idEmpGrading, askGradingPlans);

export const gradingRequests = planRequests({
  prefix: PREFIX,
  slice: EmpGradingSlice,
  stem: 'EMP_GRADING',
  idName: 'idEmpGrading',
  // Three outcomes: `true`, `false`, or `undefined` if `findGrading` finds no plan. Don't turn
  // `undefined` into `false`, as unknown isn't the same as stopped.
  askRunning: async id => (await findGrading(id))?.isRunning,
  addresses: {
    startStop: Endpoints.EMP_GRADING_START_STOP,
    archive: Endpoints.EMP_GRADING_ARCHIVE,
    remove: Endpoints.EMP_GRADING_DELETE,
    units: Endpoints.EMP_GRADING_LIST_BO_PHAN,
  },
});

/**
 * Drops the reason of a failed load, so check for failures that must be reported before calling
 * this.
 */
const valueOf = <T>(asked: PromiseSettledResult<T>) =>
  asked.status === 'fulfilled' ? asked.value : undefined;

/** A plan with its units and who presents. */
export const getEmpGrading_Detail_OverViewAdmin = reads(
  'EMP_GRADING_GET_DETAIL_OVERVIEW_ADMIN',
  async (idEmpGrading: number) => {
    // `allSettled` waits for all three and doesn't reject, so one failed load leaves the other two
    // usable.
    const [overview, lines, listed] = await Promise.allSettled([
      askOverview(idEmpGrading),
      askLines(idEmpGrading, ''),
      findGrading(idEmpGrading),
    ]);
    // Fails only if both the units and the presenters are missing. If just `overview` fails,
    // `donViTiepNhan` is `undefined` and the presenters still show; a failed `findGrading` alone
    // never gets here.
    if (overview.status === 'rejected' && lines.status === 'rejected') throw overview.reason;
    const data: PlanDetail = {
      donViTiepNhan: valueOf(overview)?.data.results.donViTiepNhan,
      lines: valueOf(lines)?.data.results,
      listed: valueOf(listed),
    };
    // Wrapped in `data` to have the same shape as the replies read above, such as
    // `valueOf(lines)?.data`.
    return { data };
  },
);

type SentPlan = ReturnType<typeof planToSend>;

export const onAddEmpGrading = creates('EMP_GRADING_ADD', (plan: SentPlan) =>
  request<unknown>(Endpoints.EMP_GRADING_ADD, 'post', plan),
);

/**
 * Takes no separate id: `usePlanForm` passes it to `planToSend`, which builds the body.
 */
export const onEditEmpGrading = updates('EMP_GRADING_EDIT', (plan: SentPlan) =>
  request<unknown>(Endpoints.EMP_GRADING_EDIT, 'post', plan),
);
