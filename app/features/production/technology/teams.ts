import { EnvConfig } from '@/config/EnvConfig';

/** The installation's sewing teams, each with its branch. */
export const DM_DonVi_PhongBan = EnvConfig.SEWING_TEAMS;
export type SewingTeam = (typeof DM_DonVi_PhongBan)[number];

const byText = (textOf: (team: SewingTeam) => string) => (a: SewingTeam, b: SewingTeam) =>
  textOf(a).localeCompare(textOf(b), 'vi', { ignorePunctuation: true });

/** First team of each branch, to choose a branch from. */
export const Select_DM_DonVi = (teams = DM_DonVi_PhongBan) =>
  teams
    .filter(({ donViID }, index) => teams.findIndex(other => other.donViID === donViID) === index)
    .sort(byText(({ tenDonVi }) => tenDonVi));

export const Select_DM_PhongBan = (donViID: number, teams = DM_DonVi_PhongBan) =>
  teams.filter(team => team.donViID === donViID).sort(byText(({ tenBoPhan }) => tenBoPhan));
