import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import { IdeasDetailSlice, IdeasSlice } from './slice';
import type { IdeaDetailRecord } from './types';

const slices = [IdeasSlice, IdeasDetailSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** The author's code, where it is known. */
      IdeasDetail: { idea: { id_Ytuong: number; nguoiTao?: string } };
      /** The idea to be changed; without it a new one is written. */
      IdeasAdd: { editData?: IdeaDetailRecord } | undefined;
      Ideas_detail_score: { id_Ytuong: number };
    }
  }
}

const idea: NotificationRule = {
  is: ['ADD_IDEA', 'EDIT_IDEA', 'RATE_IDEA', 'COMMENT_IDEA'],
  route: 'IdeasDetail',
};

/** The ideas themselves: written with pictures, talked about, graded and taken up by others. */
export const proposals: Feature = {
  key: 'ideas/proposals',
  slices,
  routes: {
    IdeasDetail: () => import('./screens/IdeasDetail'),
    IdeasAdd: () => import('./screens/IdeasAdd'),
    Ideas_detail_score: () => import('./screens/Ideas_detail_score'),
  },
  records: {
    // `Number`, as a notification may contain the ID as a string.
    IdeasDetail: ({ idea }) => Number(idea?.id_Ytuong),
    IdeasAdd: ({ editData }) => editData?.idea[0]?.id_Ytuong,
  },
  notifications: {
    push: [{ ...idea, params: ({ id_Ytuong }) => ({ idea: { id_Ytuong } }) }],
    list: [{ ...idea, params: ({ id }) => ({ idea: { id_Ytuong: id } }) }],
  },
};
