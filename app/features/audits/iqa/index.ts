import type { Feature } from '../../manifest';
import type { AuditCap, AuditMode } from '../auditPlans/types';
import { showIQA } from './permissions';
import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      iqa: typeof texts;
    }
    interface Routes {
      IQAInit: undefined;
      IQAPlan: { mode: AuditMode };
      IQADetail: { idKeHoach: number; tenDonVi?: string; mode: 'view' | 'update' };
      /** Without `idKeHoach` the plan is made first, beginning on `date` (YYYY-MM-DD) or today. */
      IQANew: undefined | { date?: string; idKeHoach?: number; tenDonVi?: string };
      IQACapList: undefined;
      IQACapDetail: { cap: Pick<AuditCap, 'idThucTe' | 'tenDonVi'> };
      IQAReport: undefined;
      IQARating: undefined;
    }
  }
}

/** Internal quality audits of the branches: planned, scored, approved, mended and ranked. */
export const iqa: Feature = {
  key: 'audits/iqa',
  texts: { iqa: texts },
  routes: {
    IQAInit: () => import('./screens/IQAInit'),
    IQAPlan: () => import('./screens/IQAPlan'),
    IQADetail: () => import('./screens/IQADetail'),
    IQANew: () => import('./screens/IQANew'),
    IQACapList: () => import('./screens/IQACapList'),
    IQACapDetail: () => import('./screens/IQACapDetail'),
    IQAReport: () => import('./screens/IQAReport'),
    IQARating: () => import('./screens/IQARating'),
  },
  menus: {
    QualityHome: [
      {
        place: 1,
        label: texts.label,
        iconSet: 'fa5',
        iconName: 'clipboard-check',
        screen: 'IQAInit',
        visible: showIQA,
      },
    ],
  },
};
