import type { AxiosResponse } from 'axios';

import type { Unit } from '@/components/select/units';
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/sound';

import { type GradedLine, marksToSend } from './marks';
import type { planToSend } from './presenters';
import { EmpGradingSlice, PREFIX } from './slice';
import { gradingLine, gradingPlan, staff } from './types';

const { reads, readsInPlace, sends } = requestsOf(PREFIX, EmpGradingSlice);

/** With the marks of a member of the panel; without one the presenters as the plan has them. */
export const getDetailByUserEmpGrading = reads(
  'EMP_GRADING_DETAIL_BY_USER',
  (idEmpGrading: number, responseUser: string) =>
    told({ results: [gradingLine] }, request(main('grading/lines'), 'get', { idEmpGrading, responseUser })),
);

/** It refuses marks with a good status. */
async function taken(asked: Promise<AxiosResponse<unknown>>) {
  const reply = await told({ total: 0 }, asked);
  if (reply.data.total !== 1) throw new Failure('LỖI', 'Kết quả chấm điểm chưa được lưu');
  return reply;
}

export const onResponseEmpGrading = sends(
  'EMP_GRADING_RESPONSE',
  (idEmpGrading: number, lines: readonly GradedLine[]) =>
    taken(request(main('grading/answers'), 'post', { idEmpGrading, lstNhanSu: marksToSend(lines) })),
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

/** What the choice of units is made from. */
export const getListBoPhanALLEmpGrading = readsInPlace('EMP_GRADING_LIST_BPTN_ALL', () =>
  told(
    { results: [{ maDonVi: '', tenDonViCha: '', phongBanID: 0, tenPhongBan: '' }] },
    request(main('grading/units')),
  ),
);

export const getEmpGrading_Detail_OverViewAdmin = reads(
  'EMP_GRADING_GET_DETAIL_OVERVIEW_ADMIN',
  (idEmpGrading: number) =>
    told(
      {
        results: {
          emp_grading: { ...gradingPlan, isRunning: false },
          donViTiepNhan: [{ maDonViCha: '', maBoPhan: maybe(0) }],
        },
      },
      request(main('grading/plan'), 'get', { idEmpGrading }),
    ),
);

type SentPlan = ReturnType<typeof planToSend>;

export const onAddEmpGrading = sends('EMP_GRADING_ADD', (plan: SentPlan) =>
  request<unknown>(main('grading/plans'), 'post', plan),
);

export const onEditEmpGrading = sends('EMP_GRADING_EDIT', (plan: SentPlan) =>
  request<unknown>(main('grading/plans/changed'), 'post', plan),
);
