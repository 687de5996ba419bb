import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { likeSample, told, toldBy } from '@/store/told';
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

const { SMART_GUARD } = Endpoints;
const CALENDAR = `${SMART_GUARD}calendar`;
const PROBLEM = `${SMART_GUARD}problem`;
const FOLLOW_DETAIL = `${SMART_GUARD}followDetail`;

export const smartGuardLogin = requestsOf(PREFIX).sets(
  'SMART_GUARD_LOGIN',
  (signIn: { username: string; password: string }) =>
    told({ result: { hoTen: '' } }, request(`${SMART_GUARD}login`, 'post', signIn)),
);

export const askToday = (query: PatrolQuery) =>
  told({ result: [point] }, request(`${SMART_GUARD}today`, 'get', query));

export const askCalendar = (query: PatrolQuery) =>
  toldBy(
    data => ({
      result: Object.fromEntries(
        Object.entries(likeSample({ result: {} }, data).result).map(([day, points]) => [
          day,
          likeSample([point], points),
        ]),
      ) as PatrolCalendarRecord,
    }),
    request(CALENDAR, 'get', query),
  );

export const addVisit = ({ date, maNS_ID, id_Diem, khuVuc_ID, thoiGian, loai }: PatrolVisit) =>
  told(
    { result: [point] },
    request(
      CALENDAR,
      'post',
      formBody(Object.entries({ date, maNS_ID, id_Diem, khuVuc_ID, thoiGian, loai })),
    ),
  );

export const getPatrolCalendarDetail = requestsOf(PREFIX, PatrolCalendarSlice).readsInPlace(
  'GET_PATROL_CALENDAR_DETAIL',
  (id: number) => told({ result: [visitPhoto] }, request(fillUrl(`${CALENDAR}/{id}`, { id }))),
);

export const getPatrolProblem = pagesOf(PatrolProblemSlice)('GET_PATROL_PROBLEM_START', 'listProblem', {
  ask: (query: ProblemQuery, page) =>
    told({ result: [problem] }, request(PROBLEM, 'get', { ...query, page })),
  rowsOf: ({ result }) => result,
});

export const adminGetPatrolProblem = pagesOf(AdminPatrolSlice)(
  'ADMIN_GET_PATROL_PROBLEM_START',
  'listProblem',
  {
    ask: (query: ProblemQuery, page) =>
      told(
        { result: [problem], khuVuc: [area] },
        request(`${SMART_GUARD}user/problem`, 'get', { ...query, page }),
      ),
    rowsOf: ({ result }) => result,
    keeps: ({ khuVuc: listKhuVuc }) => ({ listKhuVuc }),
  },
);

const problems = requestsOf(PREFIX, PatrolProblemSlice);

export const getPatrolProblemDetail = problems.reads('GET_PATROL_PROBLEM_DETAIL', (id: number) =>
  told({ result: problem, detail: [problemEntry] }, request(fillUrl(`${PROBLEM}/{id}`, { id }))),
);

export const getListLoaiVanDe = problems.readsInPlace('GET_LIST_DM_LOAI_VAN_DE', () =>
  told({ result: [problemType] }, request(`${SMART_GUARD}problemCreate`)),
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

export const postPatrolProblem = problems.adds(
  'POST_PATROL_PROBLEM_START',
  (files: Photo[], added: NewProblem) =>
    request<unknown>(
      PROBLEM,
      'post',
      formBody([...files.map((photo): FormField => ['files', photo]), ...Object.entries(added)]),
    ),
);

interface ProblemChange extends PatrolProblemItem {
  action: 'drop';
  ghiChu: string;
  search: string;
}

export const putPatrolProblem = problems.steps(
  'PUT_PATROL_PROBLEM_START',
  (changed: ProblemChange) =>
    request<unknown>(fillUrl(`${PROBLEM}/{id}`, { id: changed.id }), 'put', changed),
  { restsOn: 'same' },
);

const administration = requestsOf(PREFIX, AdminPatrolSlice);

export const adminGetPatrolFollow = administration.reads(
  'ADMIN_GET_PATROL_FOLLOW_START',
  (query: { month: number; year: number; id_KhuVuc: number; maNS: 0 }) =>
    told({ result: [followCell], khuVuc: [area] }, request(`${SMART_GUARD}partrolFollow`, 'get', query)),
);

export const getPatrolFollowDetail = administration.reads(
  'ADMIN_GET_PATROL_FOLLOW_DETAIL',
  (query: FollowQuery) => told({ result: [plannedVisit] }, request(FOLLOW_DETAIL, 'get', query)),
);

interface ApprovedVisit {
  date: string;
  maNS_ID: number;
  id_Diem: number;
  id_KhuVuc: number;
  thoiGian: string;
  loai: 0;
}

export const postPatrolFollowDetail = administration.steps(
  'ADMIN_POST_PATROL_FOLLOW_DETAIL',
  (visit: ApprovedVisit) => told({ result: [plannedVisit] }, request(FOLLOW_DETAIL, 'post', visit)),
  { restsOn: 'same' },
);
