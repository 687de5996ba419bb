import type { HrmChatMessage } from '@/features/hrm/types';
import type { Feature } from '@/features/manifest';
import { texts as reports } from '@/features/report/texts';
import type { SlicesState } from '@/store/createReducer';

import { canViewTongHopYKienNguoiLaoDong } from './permissions';
import { SupportCongDoanSlice } from './slice';
import type { AnswerTexts, EmployeeFeedback } from './types';

const slices = [SupportCongDoanSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      HomeSupport_CongDoan: undefined;
      /** Chat messages to sum up, in the order they were written. */
      SupportCD_Create: { messages: HrmChatMessage[]; onSaved: () => void } | undefined;
      SupportCD_Detail: { id_Support: number };
      /** The one text to change, as it is now. */
      SupportCD_Update: { id_Support: number } & AnswerTexts;
      SupportCD_ScanQR: undefined;
      EmployeeFeedback: Pick<EmployeeFeedback, 'donViID'>;
    }
  }
}

/** Workers give their opinion after scanning a code on the wall, and the union follows it up. */
export const opinions: Feature = {
  key: 'engagement/opinions',
  slices,
  routes: {
    HomeSupport_CongDoan: () => import('./screens/HomeSupport_CongDoan'),
    SupportCD_Create: () => import('./screens/SupportCD_Create'),
    SupportCD_Detail: () => import('./screens/SupportCD_Detail'),
    SupportCD_Update: () => import('./screens/SupportCD_Update'),
    SupportCD_ScanQR: () => import('./screens/SupportCD_ScanQR'),
    EmployeeFeedback: () => import('./screens/EmployeeFeedback'),
  },
  // Identified by ids, not by the texts in the params, which can change.
  records: {
    // Drafts on phones name a new opinion by an empty list.
    SupportCD_Create: ({ messages = [] }) => messages.map(({ id }) => id),
    SupportCD_Update: ({ id_Support, ...texts }) => `${id_Support} ${Object.keys(texts).join()}`,
  },
  functions: [{ name: 'Ý kiến người lao động', screen: 'SupportCD_ScanQR', image: 'y_kien_nguoi_lao_dong' }],
  menus: {
    Report: [
      {
        place: 13,
        label: reports.tongHopYKien,
        iconSet: 'fa5',
        iconName: 'people-arrows',
        screen: 'HomeSupport_CongDoan',
        visible: canViewTongHopYKienNguoiLaoDong,
      },
    ],
  },
};
