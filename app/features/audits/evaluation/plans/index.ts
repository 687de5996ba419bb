/*
 * Registers the screens for evaluating the branches, with the parameters that each route takes,
 * and adds three entries to the `HomeEvaluation` menu. The entries open the same screen,
 * `EVLHome`, and differ in the group they pass to it. Screens are given as functions that import
 * them, so reading this feature doesn't load their code.
 */
import type { Feature, MenuEntry } from '@/features/manifest';

import type { AuditCap } from '../../auditPlans/types';
import { showEvaluationSocial } from '../permissions';
import { texts } from '../texts';
import { DEVICES, type GroupID, SOCIAL } from './groups';

/**
 * Declaration merging adds these routes to the app-wide `Routes`, so a route's parameters are
 * declared next to the feature that owns it. The names have to match the keys of `routes` below.
 */
declare global {
  namespace App {
    interface Routes {
      EVLHome: { groupID: GroupID };
      EVLPlan: { groupID: GroupID; isPlan: boolean };
      /** The plan begins on `date` (YYYY-MM-DD), or today. */
      EVLCreate: { groupID: GroupID; date?: string };
      EVLDetail: { idKeHoach: number; tenDonVi?: string; mode: 'view' | 'update' };
      EVLCaps: { groupID: GroupID };
      /**
       * Just these two fields are needed, so the screen can be opened without a complete record.
       */
      EVLCapDetail: { cap: Pick<AuditCap, 'idThucTe' | 'tenDonVi'> };
      EVLReport: { groupID: GroupID };
      EVLRating: { groupID: GroupID };
      EVLDocument: { groupID: GroupID };
      EVLDocumentDetail: {
        plan: { idKeHoach: number; tenDonVi: string };
        /** The user can add and delete files. */
        update: boolean;
        /** The user can score the plan. */
        evaluate: boolean;
      };
    }
  }
}

const { label } = texts;
/**
 * One right shows all three entries, whatever their group; what the user can do within a group is
 * decided by `rightsOf`. The places 2, 3 and 7 leave room for entries of other features, such as
 * the hub's at 1.
 */
const plansOf = (place: number, groupID: GroupID, name: string): MenuEntry => ({
  place,
  label: name,
  screen: 'EVLHome',
  params: { groupID },
  visible: showEvaluationSocial,
});

/** Evaluations of the branches by group: planned, scored, approved, mended and ranked. */
export const plans: Feature = {
  key: 'audits/evaluation/plans',
  routes: {
    EVLHome: () => import('./screens/EVLHome'),
    EVLPlan: () => import('./screens/EVLPlan'),
    EVLCreate: () => import('./screens/EVLCreate'),
    EVLDetail: () => import('./screens/EVLDetail'),
    EVLCaps: () => import('./screens/EVLCaps'),
    EVLCapDetail: () => import('./screens/EVLCapDetail'),
    EVLReport: () => import('./screens/EVLReport'),
    EVLRating: () => import('./screens/EVLRating'),
    EVLDocument: () => import('./screens/EVLDocument'),
    EVLDocumentDetail: () => import('./screens/EVLDocumentDetail'),
  },
  menus: {
    HomeEvaluation: [
      plansOf(2, SOCIAL, label.evaluationSocial),
      plansOf(3, DEVICES, label.evaluationDevice),
      plansOf(7, 6, label.evaluationLaborUnion),
    ],
  },
};
