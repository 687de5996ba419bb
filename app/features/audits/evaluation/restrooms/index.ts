import type { Feature } from '@/features/manifest';

import { texts } from './texts';

declare global {
  namespace App {
    interface Routes {
      EvaluationWC: undefined;
      QRCodeWC: undefined;
      EvaluationCreateWC: undefined;
      EvaluationWCSheet: undefined;
      EvaluationCheckWC: undefined;
      /** The day is written "DD-MM-YYYY". */
      NumberOfCheckView: { viTri_ID: number; ngayKiemTra: string };
      EvaluationDetailWC: { id_KiemTra: number };
      /** `duyet` comes from the lists. */
      EvaluationDetailResultWC: { id_KiemTra: number; duyet?: number };
      EvaluationFixWC: { id_KiemTra_ChiTiet: number };
    }
  }
}

/** Screens by whether the check is done; notifications contain that as a number or as text. */
const sheets: Record<string, App.RouteName | undefined> = {
  0: 'EvaluationDetailWC',
  1: 'EvaluationDetailResultWC',
};

/** Restrooms are checked several times a day, device by device, and what fails is mended. */
export const restrooms: Feature = {
  key: 'audits/evaluation/restrooms',
  routes: {
    EvaluationWC: () => import('./screens/EvaluationWC'),
    QRCodeWC: () => import('./screens/QRCodeWC'),
    EvaluationCreateWC: () => import('./screens/EvaluationCreateWC'),
    EvaluationWCSheet: () => import('./screens/EvaluationWCSheet'),
    EvaluationCheckWC: () => import('./screens/EvaluationCheckWC'),
    NumberOfCheckView: () => import('./screens/NumberOfCheckView'),
    EvaluationDetailWC: () => import('./screens/EvaluationDetailWC'),
    EvaluationDetailResultWC: () => import('./screens/EvaluationDetailResultWC'),
    EvaluationFixWC: () => import('./screens/EvaluationFixWC'),
  },
  records: { EvaluationDetailResultWC: ({ id_KiemTra }) => id_KiemTra },
  menus: { HomeEvaluation: [{ place: 10, label: texts.home, screen: 'EvaluationWC' }] },
  notifications: {
    list: [
      {
        is: ['WC'],
        route: ({ data }) => sheets[data.da_KiemTra],
        params: ({ id_KiemTra }) => ({ id_KiemTra: Number(id_KiemTra) }),
      },
    ],
  },
};
