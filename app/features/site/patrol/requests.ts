/*
 * Defines the requests of the patrol feature and binds most of them to a slice. Plain functions
 * such as `askToday` and `addVisit` only ask the server and are called by the sagas, which store
 * the answers themselves; the others go through the store's request helpers under the shared
 * prefix. Answers are coerced to the sample shapes from the types, so screens can rely on their
 * fields.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { coerceTo, mapResponse, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import dayjs from '@/utils/dates';
import type { Photo } from '@/utils/photos';

import { AdminPatrolSlice, PatrolCalendarSlice, PatrolProblemSlice } from './slice';
import {
  area,
  followCell,
  type FollowQuery,
  type PatrolCalendarRecord,
  type PatrolProblemItem,
  type PatrolQuery,
  type PatrolVisit,
  plannedVisit,
  point,
  PREFIX,
  problem,
  problemEntry,
  type ProblemQuery,
  problemType,
  visitPhoto,
} from './types';

/**
 * Paths are appended without a slash, so the endpoint has to bring its own separator.
 */
const { SMART_GUARD } = Endpoints;
const CALENDAR = `${SMART_GUARD}calendar`;
const PROBLEM = `${SMART_GUARD}problem`;
const FOLLOW_DETAIL = `${SMART_GUARD}followDetail`;

export const smartGuardLogin = requestsOf(PREFIX).updates(
  'SMART_GUARD_LOGIN',
  (signIn: { username: string; password: string }) =>
    responseAs({ result: { hoTen: '' } }, request(`${SMART_GUARD}login`, 'post', signIn)),
);

export const askToday = (query: PatrolQuery) =>
  responseAs({ result: [point] }, request(`${SMART_GUARD}today`, 'get', query));

/**
 * The answer is an object keyed by day, such as '2026-03-01', and the keys aren't known
 * beforehand. One sample shape can't describe it, so the outer object is coerced first and then
 * the points of each day on their own.
 */
export const askCalendar = (query: PatrolQuery) =>
  mapResponse(
    data => ({
      result: Object.fromEntries(
        Object.entries(coerceTo({ result: {} }, data).result).map(([day, points]) => [
          day,
          coerceTo([point], points),
        ]),
      ) as PatrolCalendarRecord,
    }),
    request(CALENDAR, 'get', query),
  );

/**
 * Names the six fields so that nothing else on the visit object gets into the form. The saga puts
 * the reply in place of the day's entry, so it has to hold all points of that day and not just the
 * new visit.
 */
export const addVisit = ({ date, maNS_ID, id_Diem, khuVuc_ID, thoiGian, loai }: PatrolVisit) =>
  responseAs(
    { result: [point] },
    request(
      CALENDAR,
      'post',
      formBody(Object.entries({ date, maNS_ID, id_Diem, khuVuc_ID, thoiGian, loai })),
    ),
  );

export const getPatrolCalendarDetail = requestsOf(PREFIX, PatrolCalendarSlice).readsInPlace(
  'GET_PATROL_CALENDAR_DETAIL',
  (id: number) => responseAs({ result: [visitPhoto] }, request(fillUrl(`${CALENDAR}/{id}`, { id }))),
);

export const getPatrolProblem = pagesOf(PatrolProblemSlice)('GET_PATROL_PROBLEM_START', 'listProblem', {
  ask: (query: ProblemQuery, page) =>
    responseAs({ result: [problem] }, request(PROBLEM, 'get', { ...query, page })),
  rowsOf: ({ result }) => result,
});

/**
 * Differs from the guard's list in its address and slice, and in that the answer also carries the
 * areas.
 */
export const adminGetPatrolProblem = pagesOf(AdminPatrolSlice)(
  'ADMIN_GET_PATROL_PROBLEM_START',
  'listProblem',
  {
    ask: (query: ProblemQuery, page) =>
      responseAs(
        { result: [problem], khuVuc: [area] },
        request(`${SMART_GUARD}user/problem`, 'get', { ...query, page }),
      ),
    rowsOf: ({ result }) => result,
    // Keeps the areas beside the rows, under the name `listKhuVuc`.
    keeps: ({ khuVuc: listKhuVuc }) => ({ listKhuVuc }),
  },
);

const problems = requestsOf(PREFIX, PatrolProblemSlice);

/**
 * Shared by the detail screen's read and by the stale check before a problem is closed.
 */
const askProblem = (id: number) =>
  responseAs({ result: problem, detail: [problemEntry] }, request(fillUrl(`${PROBLEM}/{id}`, { id })));
export const getPatrolProblemDetail = problems.reads('GET_PATROL_PROBLEM_DETAIL', askProblem);

export const getListLoaiVanDe = problems.readsInPlace('GET_LIST_DM_LOAI_VAN_DE', () =>
  responseAs({ result: [problemType] }, request(`${SMART_GUARD}problemCreate`)),
);

interface NewProblem {
  tieuDe: string;
  noiDung: string;
  idLoaiVanDe: number;
  mucDo: number;
  maNS: string;
  id_KhuVuc: number;
  thoiGian: string;
}

/**
 * Each photo becomes a form field of its own, all named `files`, followed by the fields of the
 * problem. Two photos and seven fields make nine entries.
 */
export const postPatrolProblem = problems.creates(
  'POST_PATROL_PROBLEM_START',
  (files: Photo[], added: NewProblem) =>
    request<unknown>(
      PROBLEM,
      'post',
      formBody([...files.map((photo): FormField => ['files', photo]), ...Object.entries(added)]),
    ),
);

/** Closes a problem. `search` is empty, as the lists are reloaded afterwards. */
export const putPatrolProblem = problems.transitions(
  'PUT_PATROL_PROBLEM_START',
  (seen: PatrolProblemItem, ghiChu: string) =>
    request<unknown>(fillUrl(`${PROBLEM}/{id}`, { id: seen.id }), 'put', {
      ...seen,
      search: '',
      action: 'drop',
      ghiChu,
      thoiGian: dayjs().format('YYYY-MM-DD'),
    }),
  {
    staleCheck: {
      // Reads the problem afresh, to compare it with the one the user saw.
      read: async ({ id }) => (await askProblem(id)).data.result,
      // Only the status counts: a problem whose other fields have changed can still be closed.
      compareBy: ({ trangThai }) => trangThai,
    },
  },
);

const administration = requestsOf(PREFIX, AdminPatrolSlice);

export const adminGetPatrolFollow = administration.reads(
  'ADMIN_GET_PATROL_FOLLOW_START',
  (query: { month: number; year: number; id_KhuVuc: number; maNS: 0 }) =>
    responseAs(
      { result: [followCell], khuVuc: [area] },
      request(`${SMART_GUARD}partrolFollow`, 'get', query),
    ),
);

export const getPatrolFollowDetail = administration.reads(
  'ADMIN_GET_PATROL_FOLLOW_DETAIL',
  (query: FollowQuery) => responseAs({ result: [plannedVisit] }, request(FOLLOW_DETAIL, 'get', query)),
);

/**
 * `date` is the day that the visit is listed under, while `thoiGian` is the time it is recorded
 * with.
 */
interface ApprovedVisit {
  date: string;
  maNS_ID: number;
  id_Diem: number;
  id_KhuVuc: number;
  thoiGian: string;
  loai: 0;
}

/**
 * The reply has the same shape as that of `getPatrolFollowDetail`, so the screen can put it
 * straight in place of the visits it shows.
 */
export const postPatrolFollowDetail = administration.transitions(
  'ADMIN_POST_PATROL_FOLLOW_DETAIL',
  (visit: ApprovedVisit) => responseAs({ result: [plannedVisit] }, request(FOLLOW_DETAIL, 'post', visit)),
  { staleCheck: 'same' },
);
