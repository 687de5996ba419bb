import type { RewardKind } from './kinds';

type Count = number | null;

const getLargetNumber = (a: number, b: number, c: number) => Math.max(a, b, c);

/** The tab a run opens on: where most are rewarded, departments before units before persons. */
export function getRewardDetailTab(
  ...rewarded: [persons?: Count, departments?: Count, units?: Count]
): RewardKind['tab'] {
  // Messages can carry numbers as texts, or leave them out.
  const [persons, departments, units] = [0, 1, 2].map(index => Number(rewarded[index]) || 0);
  const most = getLargetNumber(persons, departments, units);
  if (departments === most) return 'KTTD_DETAIL_PHONG_BAN';
  return units === most ? 'KTTD_DETAIL_DON_VI' : 'KTTD_DETAIL_CA_NHAN';
}
