type Count = number | null;

/** The tab an automatic reward opens on: where most were rewarded, departments before units before persons. */
export function getRewardDetailTab(
  ...rewarded: [persons?: Count, departments?: Count, units?: Count]
): string {
  // Messages can carry numbers as texts, or leave them out.
  const [persons, departments, units] = [0, 1, 2].map(place => Number(rewarded[place]) || 0);
  if (departments >= Math.max(persons, units)) return 'KTTD_DETAIL_PHONG_BAN';
  return units >= persons ? 'KTTD_DETAIL_DON_VI' : 'KTTD_DETAIL_CA_NHAN';
}
