/*
 * Registers the canteen screens and the menu entries that lead to them. The home entry opens
 * `AuditHS`, whose own menu leads on to the checks and samples. The three steps share one screen
 * and differ by the route param `step`, each with its own permission.
 */
import type { Feature, MenuEntry } from '@/features/manifest';

import {
  canUpdateATVS,
  canUpdateLuuMau,
  canUpdateStep1,
  canUpdateStep2,
  canUpdateStep3,
  showEvaluationHS,
} from '../permissions';
import { texts } from '../texts';

declare global {
  namespace App {
    interface Routes {
      AuditHS: undefined;
      Audit3Step: { step: number };
      AuditST: undefined;
    }
  }
}

const { label } = texts;
/**
 * Steps 1 to 3 get places 2 to 4, between hygiene at 1 and samples at 5.
 */
const stepAt = (step: number, name: string, visible: () => boolean): MenuEntry => ({
  place: step + 1,
  label: name,
  screen: 'Audit3Step',
  params: { step },
  visible,
});

/** The canteens: their hygiene, the three checks of each meal, and the samples kept of it. */
export const foodChecks: Feature = {
  key: 'audits/evaluation/foodChecks',
  routes: {
    AuditHS: () => import('./screens/AuditHS'),
    Audit3Step: () => import('./screens/Audit3Step'),
    AuditST: () => import('./screens/AuditST'),
  },
  menus: {
    HomeEvaluation: [{ place: 6, label: label.evaluationHS, screen: 'AuditHS', visible: showEvaluationHS }],
    AuditHS: [
      { place: 1, label: label.evaluationHS, screen: 'AuditATVSList', visible: canUpdateATVS },
      stepAt(1, label.audit3Step1, canUpdateStep1),
      stepAt(2, label.audit3Step2, canUpdateStep2),
      stepAt(3, label.audit3Step3, canUpdateStep3),
      { place: 5, label: label.auditLuuMau, screen: 'AuditST', visible: canUpdateLuuMau },
    ],
  },
};
