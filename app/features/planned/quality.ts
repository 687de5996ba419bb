import type { Feature } from '../manifest';
import { asRecord, fromNotification, type NotificationRule } from '../notification/rules';
import { texts as labTexts } from '../quality/labtest/texts';
import { canViewPreFinal_Final } from '../quality/permissions';
import { texts } from '../quality/texts';

declare global {
  namespace App {
    interface Texts {
      LabTest: typeof labTexts;
    }
    interface Routes {
      LabTestDetail: ToCome;
      LabTestResults: ToCome;
      PreFinalDetailView: ToCome;
      PreFinalView: ToCome;
      QCEmployee: ToCome;
      QCLocation: ToCome;
      QCMeasureReport: ToCome;
      QCReportHour: ToCome;
      QCReportTrafficLightByMocGio: ToCome;
      QCReportTrafficLightByMonth: ToCome;
    }
  }
}

const labTest: NotificationRule = { is: ['LAB'], route: 'LabTestDetail', params: asRecord };
const inspection: NotificationRule = {
  route: 'PreFinalDetailView',
  params: data => ({ data: { dataPlan: fromNotification(data) } }),
};

/** Final inspections, lab tests and reports on quality. */
export const quality: Feature = {
  key: 'planned/quality',
  texts: { LabTest: labTexts },
  menus: {
    QualityHome: [
      {
        place: 4,
        label: texts.line.pre_final_final,
        iconSet: 'fa5',
        iconName: 'award',
        screen: 'PreFinalView',
        visible: canViewPreFinal_Final,
      },
      { place: 6, label: labTexts.title, iconSet: 'fa5', iconName: 'flask', screen: 'LabTestResults' },
    ],
  },
  notifications: {
    push: [
      { ...labTest, delay: 500 },
      { has: 'FINAL_FAIL', ...inspection, delay: 200 },
    ],
    list: [
      { ...labTest, delay: 200 },
      { is: ['FINAL_FAIL'], ...inspection, delay: 100 },
    ],
  },
};
