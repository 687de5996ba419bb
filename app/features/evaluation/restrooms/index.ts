/*
 * Registers the restroom checks: their routes, an entry in the `HomeEvaluation` menu and the
 * handling of their notifications. The route types are declared next to the screens that they
 * belong to.
 */
import type { Feature } from '../../manifest';
import { fields } from '../../notification/rules';
import { texts } from './texts';

/**
 * Merges into the app-wide `Routes` interface, so navigation to these screens is typed.
 * `undefined` marks a route without parameters.
 */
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
      EvaluationDetailResultWC: { id_KiemTra: number };
      EvaluationFixWC: { id_KiemTra_ChiTiet: number };
    }
  }
}

/** Restrooms are checked several times a day, device by device, and what fails is mended. */
export const restrooms: Feature = {
  key: 'evaluation/restrooms',
  routes: {
    // A function with a dynamic import, so the module of a screen is requested when the function
    // is called and not when the feature is registered.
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
  menus: { HomeEvaluation: [{ place: 10, label: texts.home, screen: 'EvaluationWC' }] },
  notifications: {
    list: [
      {
        is: ['WC'],
        // A check not done yet (0) opens its detail and a finished one (1) its result. Any other
        // value, a missing one included, gives no route. Both routes take `id_KiemTra`, so one
        // `params` serves them.
        route: ({ data: { da_KiemTra } }) => {
          if (da_KiemTra === 0) return 'EvaluationDetailWC';
          return da_KiemTra === 1 ? 'EvaluationDetailResultWC' : undefined;
        },
        params: fields('id_KiemTra'),
      },
    ],
  },
};
