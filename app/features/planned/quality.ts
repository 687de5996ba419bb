/*
 * Puts lab test results at place 6 of the `QualityHome` menu and leads `LAB` notifications to
 * `LabTestDetail`. Push and list build on one rule and differ in the delay alone: 500 against 200.
 */
import type { Feature } from '../manifest';
import { asRecord, type NotificationRule } from '../notification/rules';
import { texts as labTexts } from '../quality/labtest/texts';

declare global {
  namespace App {
    interface Texts {
      LabTest: typeof labTexts;
    }
    interface Routes {
      LabTestDetail: ToCome;
      LabTestResults: ToCome;
    }
  }
}

/**
 * Has no delay of its own, so whoever spreads it adds one.
 */
const labTest: NotificationRule = { is: ['LAB'], route: 'LabTestDetail', params: asRecord };

/** Lab tests. */
export const quality: Feature = {
  key: 'planned/quality',
  texts: { LabTest: labTexts },
  menus: {
    QualityHome: [
      { place: 6, label: labTexts.title, iconSet: 'fa5', iconName: 'flask', screen: 'LabTestResults' },
    ],
  },
  notifications: {
    push: [{ ...labTest, delay: 500 }],
    list: [{ ...labTest, delay: 200 }],
  },
};
