import * as requests from './requests';

/** What QA leaders find and what the inspections of the line find is summed up in the same way. */
export const ofLeaders = {
  askUnits: requests.onGetReport_KhacPhuc_Main_v2,
  askCauses: requests.onGetReport_KhacPhuc_Group_Loi,
  askTeams: requests.onGetReport_KhacPhuc_DVPB,
  askCausesOfUnit: requests.onGetReport_KhacPhuc_Group_Loi_DonVi,
  unitRoute: 'QALeaderRepairReportDVPB',
  teamRoute: 'QALeaderRepairReportPB_Date',
} as const;

export const ofLines = {
  askUnits: requests.onGetReport_KhacPhuc_Main_v2_IEL,
  askCauses: requests.onGetReport_KhacPhuc_Group_Loi_IEL,
  askTeams: requests.onGetReport_KhacPhuc_DVPB_IEL,
  askCausesOfUnit: requests.onGetReport_KhacPhuc_Group_Loi_DonVi_IEL,
  unitRoute: 'QALeaderRepairReportDVPB_IEL',
  teamRoute: 'QALeaderRepairReportPB_Date_IEL',
} as const;

export type Way = typeof ofLeaders | typeof ofLines;
