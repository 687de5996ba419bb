import { asRecord, type NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      LabTest: typeof texts;
    }
    interface Routes {
      LabTestMenu: undefined;
      LabTestResults: undefined;
      /** A scanned code holds the order's id alone. */
      LabTestDetail: { data: { id_dmDonHang: number | string } };
      LabTestReport: undefined;
      /** Without a report the screen asks which one to build. */
      LabTestReportDetail: { id_baoCao: number | null; id_dm_loaiBaoCao: number | null };
      /** Order whose failed tests are shown. */
      LabTestFailDetail: { data: { id_dmDonHang?: number } };
    }
  }
}

const order: NotificationRule = { is: ['LAB'], route: 'LabTestDetail', params: asRecord };

/** What the laboratories of the branches test, and what came of it. */
export const labTests: Feature = {
  key: 'quality/labTests',
  texts: { LabTest: texts },
  records: { LabTestDetail: ({ data }) => String(data.id_dmDonHang) },
  routes: {
    LabTestMenu: () => import('./screens/LabTestMenu'),
    LabTestResults: () => import('./screens/LabTestResults'),
    LabTestDetail: () => import('./screens/LabTestDetail'),
    LabTestReport: () => import('./screens/LabTestReport'),
    LabTestReportDetail: () => import('./screens/LabTestReportDetail'),
    LabTestFailDetail: () => import('./screens/LabTestFailDetail'),
  },
  functions: [{ name: 'Lab Test', screen: 'LabTestMenu', image: 'iconLab' }],
  menus: {
    QualityHome: [
      { place: 6, label: texts.title, iconSet: 'fa5', iconName: 'flask', screen: 'LabTestResults' },
    ],
  },
  notifications: { push: [{ ...order, delay: 500 }], list: [{ ...order, delay: 200 }] },
};
