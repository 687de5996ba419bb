import type { Answer } from '@/components/documents/replyNotice';
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX, SupportCongDoanSlice } from './slice';
import {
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

const SUPPORT_CONG_DOAN = main('support-cong-doan/');
const OPINIONS = `${SUPPORT_CONG_DOAN}opinions`;
const { reads, readsInPlace, adds, deletes, sets } = requestsOf(PREFIX, SupportCongDoanSlice);

const opinionOf = ({ id_Support }: Pick<WholeOpinion, 'id_Support'>) =>
  fillUrl(`${OPINIONS}/{id}`, { id: id_Support });

export const askOpinions = (query: OpinionQuery & { page: number }) =>
  told({ results: [listedOpinion], listDonVi: [unit] }, request(OPINIONS, 'get', query));

const askOpinion = (id_Support: number) =>
  told({ ...opinion, listNguoiGiaiQuyet: [handler] }, request(opinionOf({ id_Support })));
export const getSupportCongDoanDetail = reads('GET_SUPPORT_CONG_DOAN_DETAIL', askOpinion);
/** All of an opinion goes back, but as it is by now: another officer may have answered it since it was shown. */
export const putSupportCongDoanDetail = sets(
  'PUT_SUPPORT_CONG_DOAN_DETAIL',
  (id_Support: number, changes: Partial<WholeOpinion>) =>
    request<Answer>(
      opinionOf({ id_Support }),
      'put',
      askOpinion(id_Support).then(({ data }) => ({ ...data, ...changes })),
    ),
);
export const deleteSupportCongDoanDetail = deletes('DELETE_SUPPORT_CONG_DOAN_DETAIL', (held: WholeOpinion) =>
  request<Answer>(opinionOf(held), 'delete', held),
);

/** What the officer's form offers. */
export const getDataCreateSupportCongDoan = readsInPlace('GET_DATA_CREATE_SUPPORT_CONG_DOAN', () =>
  told(
    { listPhongBan: [department], listThongTinNhanSu: [employee], listNguoiGiaiQuyet: [handler] },
    request(`${SUPPORT_CONG_DOAN}choices`),
  ),
);
export const postCreateSupportCongDoan = adds('POST_CREATE_SUPPORT_CONG_DOAN', (added: NewOpinion) =>
  request<Answer>(OPINIONS, 'post', added),
);

export const getEmployeeFeedbackCheckQRCodeExists = reads(
  'GET_EMPLOYEE_FEEDBACK_CHECK_QR_CODE_EXISTS',
  (qr_Code: string) =>
    told({ result: false }, request(`${SUPPORT_CONG_DOAN}check-qr-code`, 'get', { qr_Code })),
);
export const postCreateEmployeeFeedback = adds('POST_CREATE_EMPLOYEE_FEEDBACK', (given: EmployeeFeedback) =>
  request<Answer>(`${SUPPORT_CONG_DOAN}create-y-kien`, 'post', given),
);
