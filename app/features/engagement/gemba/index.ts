import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { fields, type NotificationRule } from '../../main/notification/rules';
import { GembaDetailSlice } from './slice';
import { texts } from './texts';
import type { GembaBranchRow, GembaKind } from './types';

const slices = [GembaDetailSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      gemba: typeof texts;
    }
    interface Routes {
      GembaWalkHome: undefined;
      /** 1 for the managers' walks; otherwise those of team leaders and staff. */
      GembaWalkTab: { loaiGemba?: number } | undefined;
      GembaWalkList: { loaiGemba?: number } | undefined;
      GembaWalkReport: { loaiGemba?: number } | undefined;
      GembaWalkPersional: undefined;
      /** Without an ID, the screen creates a finding of the given kind. */
      GembaWalkDetail: { id: number | null; loaiGemba?: GembaKind };
      GembaWalkEdit: { id: number };
      /** `week` is 0 for the whole year. */
      GembaWalkUser: {
        maNS_ID: number;
        hoTen: string;
        tenDonVi: string;
        week: number;
        year: number;
      };
      GembaWalkBranch: {
        donVi: Pick<GembaBranchRow, 'donViID' | 'tenDonVi'>;
        week: number;
        year: number;
        loaiGemba: GembaKind;
      };
    }
  }
}

const walk: NotificationRule = { is: ['gembaWalk'], route: 'GembaWalkDetail', params: fields('id') };

/** Gemba walks: users record problems that they find in the factory, and others fix them. */
export const gemba: Feature = {
  key: 'engagement/gemba',
  slices,
  texts: { gemba: texts },
  routes: {
    GembaWalkHome: () => import('./screens/GembaWalkHome'),
    GembaWalkTab: () => import('./screens/GembaWalkTab'),
    GembaWalkDetail: () => import('./screens/GembaWalkDetail'),
    GembaWalkEdit: () => import('./screens/GembaWalkEdit'),
    GembaWalkUser: () => import('./screens/GembaWalkUser'),
    GembaWalkBranch: () => import('./screens/GembaWalkBranch'),
  },
  records: { GembaWalkDetail: ({ id }) => String(id) },
  functions: [{ name: 'Gemba walk', screen: 'GembaWalkHome', image: 'gembaWalk_icon' }],
  notifications: { push: [walk], list: [walk] },
};
