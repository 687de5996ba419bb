import type { State } from '@/components/rows/StateChip';
import { AppColors } from '@/theme';

import type { OpenPlan } from './types';

/** Approvals that a plan can wait for. */
const FIRST = 1;
const SECOND = 4;
const P2 = 5;

export const PlanStages = [
  { id: FIRST, name: 'Chờ duyệt 1' },
  { id: SECOND, name: 'Chờ duyệt 2' },
  { id: P2, name: 'Chờ duyệt P2' },
  { id: 0, name: 'All' },
];

type Flags = Pick<OpenPlan, 'deNghi_HuyDuyet' | 'trinhDuyet1' | 'giamDocPD' | 'pheDuyet2'>;

/** Colour of the latest stage that the plan has reached. */
export function planColor(plan: Flags): string {
  if (plan.pheDuyet2) return AppColors.success;
  if (plan.giamDocPD) return AppColors.mangoTango;
  if (plan.trinhDuyet1) return AppColors.section;
  if (plan.deNghi_HuyDuyet) return AppColors.danger;
  return AppColors.greyMVA;
}

/**
 * False if the back end doesn't say how far the plan has come: then only the back end knows which decisions are
 * possible.
 */
export const isStageKnown = ({ trinhDuyet1, giamDocPD, pheDuyet2, thongTinP2 }: OpenPlan) =>
  pheDuyet2 && thongTinP2
    ? thongTinP2.daDuyet !== undefined
    : [trinhDuyet1, giamDocPD, pheDuyet2].some(flag => flag !== undefined);

/** The stage whose approval a plan waits for: none while it is being drawn up, and none at its end. */
export function stageOf({ trinhDuyet1, giamDocPD, pheDuyet2, thongTinP2 }: OpenPlan): number | undefined {
  if (pheDuyet2) return thongTinP2 && !thongTinP2.daDuyet ? P2 : undefined;
  if (giamDocPD) return SECOND;
  return trinhDuyet1 ? FIRST : undefined;
}

export function planState(plan: OpenPlan): State {
  const stage = PlanStages.find(({ id }) => id === stageOf(plan));
  if (stage) return { name: stage.name, tone: 'waits' };
  return plan.pheDuyet2 ? { name: 'Đã duyệt', tone: 'done' } : { name: 'Đang lập', tone: 'draft' };
}
