/*
 * Answers what the user may see or change in the evaluation area, from the codes held in the
 * `EvaluationReducer` state. Each check reads the store when it is called, so codes loaded later
 * count from the next call on. A component that has to re-render on new codes must subscribe to
 * the state itself.
 */
import { AppStore } from '@/store/AppStore';

const codes = () => AppStore.getState().EvaluationReducer.permissions;

/** Whether the user has one of these evaluation codes, which are separate from the user's other rights. */
const hasCode =
  (...wanted: string[]) =>
  () =>
    wanted.some(code => codes().includes(code));

/**
 * Any code is enough, even one that none of the checks below asks for.
 */
export const isEvaluator = () => codes().length > 0;

export const showEvaluationSocial = hasCode(
  ...['404ID', '4040ID', '405ID', '4050ID', '406ID', '4060ID', '4061ID', '4062ID'],
);
export const canUpdateSocial = hasCode('405ID', '4050ID');
/**
 * The same check, so whoever can update social evaluations can also approve them.
 */
export const canApprovalSocial = canUpdateSocial;
export const canUpdateCapBranch = hasCode('4061ID');
export const canUpdateCapCo = hasCode('4062ID');

export const showAuditPre5S = hasCode('407ID', '4070ID', '4071ID');
export const showAudit5S = hasCode('408ID', '4080ID', '4081ID', '4082ID', '4083ID', '4084ID');
export const canUpdate5S = hasCode('407ID', '408ID');
export const canUpdatePre5S = canUpdate5S;
export const canApproval5S = hasCode('4080ID', '4081ID');

export const showEvaluationHS = hasCode('409ID', '4091ID', '410ID', '411ID', '412ID', '413ID');
export const canUpdateHS = hasCode('409ID');
export const canApprovalHS = hasCode('4091ID');
/**
 * Passes for holders of either right above, to update or to approve.
 */
export const canUpdateATVS = hasCode('409ID', '4091ID');
export const canUpdateStep1 = hasCode('410ID');
export const canUpdateStep2 = hasCode('411ID');
export const canUpdateStep3 = hasCode('412ID');
export const canUpdateLuuMau = hasCode('413ID');
