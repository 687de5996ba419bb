import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

import type { AuditRights } from '../../auditPlans/steps';
import { canApproval1IQA, canApproval2IQA, canUpdateIQA } from '../../iqa/permissions';
import {
  canApproval5S,
  canApprovalHS,
  canApprovalSocial,
  canUpdate5S,
  canUpdateHS,
  canUpdateSocial,
} from '../permissions';
import { texts } from '../texts';

interface Group {
  /** If missing, the area's name is shown. */
  title?: string;
  update: () => boolean;
  /** Missing where nobody approves. */
  approve?: () => boolean;
}

/** 1 social, 2 internal quality, 3 5S, 4 hygiene, 5 devices, 6 labour union. */
export type GroupID = number;

/** Only social evaluations and those of devices require documents. */
export const SOCIAL: GroupID = 1;
export const DEVICES: GroupID = 5;

const { label } = texts;
const groups: Record<GroupID, Group | undefined> = {
  [SOCIAL]: { title: label.evaluationSocial, update: canUpdateSocial, approve: canApprovalSocial },
  2: { update: canUpdateIQA, approve: () => canApproval1IQA() || canApproval2IQA() },
  3: { title: label.evaluation5S, update: canUpdate5S, approve: canApproval5S },
  4: { title: label.evaluationHS, update: canUpdateHS, approve: canApprovalHS },
  [DEVICES]: { title: label.evaluationDevice, update: canUpdateSocial, approve: canApprovalSocial },
  6: { update: canUpdateSocial },
};

export const titleOf = (groupID: GroupID) =>
  groups[groupID]?.title ?? Strings.screens.welcome.functions.evaluate;

export function rightsOf(groupID: GroupID): AuditRights {
  const { update, approve } = groups[groupID] ?? {};
  return {
    update: update?.() ?? false,
    approve: approve?.() ?? false,
    unapproved: update !== undefined && !approve,
    whole: true,
  };
}

/** Re-renders when the rights are loaded, which may be after the screen has opened. */
export function useRights(groupID: GroupID) {
  useAppSelector(state => state.EvaluationReducer.permissions);
  return rightsOf(groupID);
}
