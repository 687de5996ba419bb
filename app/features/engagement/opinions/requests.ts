import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { fillUrl } from '@/services/fillUrl';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { stillThere } from '@/store/staleCheck';
import { pick } from '@/utils/merge';

import { SupportCongDoanSlice } from './slice';
import {
  type AnswerField,
  answers,
  type AnswerTexts,
  department,
  employee,
  type EmployeeFeedback,
  handler,
  listedOpinion,
  type NewOpinion,
  opinion,
  type OpinionQuery,
  unit,
  type WholeOpinion,
} from './types';

const { reads, readsInPlace, creates, deletes, updates, transitions } = requestsOf(
  'support/',
  SupportCongDoanSlice,
);
const pages = pagesOf(SupportCongDoanSlice);

const askOpinions = (query: OpinionQuery, page: number) =>
  responseAs(
    { results: [listedOpinion], listDonVi: [unit] },
    request(Endpoints.SUPPORT_CONG_DOAN_LIST, 'get', { ...query, page }),
  );
export const getListSupportCongDoan = pages('GET_LIST_SUPPORT_CONG_DOAN', 'listSupportCongDoan', {
  ask: askOpinions,
  rowsOf: ({ results }) => results,
  idOf: ({ id_Support }) => id_Support,
  keeps: ({ listDonVi }) => ({ listDonVi }),
});

const askOpinion = (id_Support: number) =>
  responseAs(
    { ...opinion, listNguoiGiaiQuyet: [handler] },
    request(fillUrl(Endpoints.SUPPORT_CONG_DOAN_DETAIL, { id: id_Support })),
  );
export const getSupportCongDoanDetail = reads('GET_SUPPORT_CONG_DOAN_DETAIL', askOpinion);

/** Loads the current opinion before a change, and throws if it has been completed. */
async function openOpinion(id_Support: number) {
  const held = stillThere((await askOpinion(id_Support)).data);
  if (held.trangThai === 2) throw new Failure('', 'Ý kiến đã hoàn thành, không thay đổi được nữa');
  return held;
}

/** Requests to this URL have to contain the whole opinion. */
const updateOf = (id: number) => fillUrl(Endpoints.SUPPORT_CONG_DOAN_UPDATE, { id });

const titles = Object.fromEntries(
  answers.map(({ field, title }) => [field, title]),
) as ConflictLabels<AnswerTexts>;
export const putSupportCongDoanDetail = updates(
  'PUT_SUPPORT_CONG_DOAN_DETAIL',
  (id_Support: number, answered: AnswerTexts, known: readonly AnswerTexts[]) =>
    request<ServerMessage>(
      updateOf(id_Support),
      'put',
      openOpinion(id_Support).then(async held => ({
        ...held,
        ...(await resolveConflicts(
          answered,
          known,
          pick(held, Object.keys(answered) as AnswerField[]),
          titles,
        )),
      })),
    ),
);
export const moveSupportCongDoan = transitions(
  'MOVE_SUPPORT_CONG_DOAN',
  (held: WholeOpinion, trangThai: number) =>
    request<ServerMessage>(updateOf(held.id_Support), 'put', { ...held, trangThai }),
  {
    staleCheck: {
      read: async ({ id_Support }) => (await askOpinion(id_Support)).data,
      compareBy: ({ trangThai }) => trangThai,
    },
  },
);
export const deleteSupportCongDoanDetail = deletes('DELETE_SUPPORT_CONG_DOAN_DETAIL', (id_Support: number) =>
  request<ServerMessage>(
    fillUrl(Endpoints.SUPPORT_CONG_DOAN_DELETE, { id: id_Support }),
    'delete',
    openOpinion(id_Support),
  ),
);

/** Options for the officer's form. */
export const getDataCreateSupportCongDoan = readsInPlace('GET_DATA_CREATE_SUPPORT_CONG_DOAN', () =>
  responseAs(
    { listPhongBan: [department], listThongTinNhanSu: [employee], listNguoiGiaiQuyet: [handler] },
    request(Endpoints.SUPPORT_CONG_DOAN_CHOICES),
  ),
);
export const postCreateSupportCongDoan = creates('POST_CREATE_SUPPORT_CONG_DOAN', (added: NewOpinion) =>
  request<ServerMessage>(Endpoints.SUPPORT_CONG_DOAN_CREATE, 'post', added),
);

export const getEmployeeFeedbackCheckQRCodeExists = reads(
  'GET_EMPLOYEE_FEEDBACK_CHECK_QR_CODE_EXISTS',
  (qr_Code: string) =>
    responseAs({ result: false }, request(`${Endpoints.SUPPORT_CONG_DOAN}check-qr-code`, 'get', { qr_Code })),
);
export const postCreateEmployeeFeedback = creates(
  'POST_CREATE_EMPLOYEE_FEEDBACK',
  (given: EmployeeFeedback) =>
    request<ServerMessage>(`${Endpoints.SUPPORT_CONG_DOAN}create-y-kien`, 'post', given),
);
