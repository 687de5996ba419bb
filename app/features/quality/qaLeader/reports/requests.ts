/*
 * Builds the read requests of the reports. Each pairs a name with a GET to an endpoint, and checks
 * the reply against a sample shape from the types through responseAs. The summaries of mended
 * errors differ in name, URL and query alone, so one helper makes them all.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { QALeaderSlice } from '../slice';
import { PREFIX } from '../types';
import { branchRows, type Days, itemRows, summaryRows } from './types';

const { reads } = requestsOf(PREFIX, QALeaderSlice);

/** `from` and `to` are months, "MM-YYYY". */
export const onGetReport_QA_InEndLine = reads('QA_LEADER_RP_QA_IEL', (query: Days) =>
  responseAs(branchRows, request(Endpoints.QA_LEADER_RP_QA_IEL, 'get', query)),
);

/**
 * The month is written year first here, "YYYY-MM", unlike in the request above.
 */
export const onGetReport_KhacPhuc_Main = reads(
  'QA_LEADER_REPORT_KP_MAIN',
  (query: { donViID: number; monthYear: string }) =>
    responseAs(itemRows, request(Endpoints.QA_LEADER_REPORT_KP_MAIN, 'get', query)),
);

/** Numbers of repaired errors; the URL decides whether they are by unit, team or cause. */
const summary = <Query extends Days>(name: string, url: string) =>
  reads(name, (query: Query) => responseAs(summaryRows, request(url, 'get', query)));

/**
 * For summaries that look inside one branch, which the server must be told along with the days.
 */
type UnitDays = Days & { donViID: number };

/**
 * The eight summaries form two sets of four, without and with _IEL. `ways.ts` gives both sets the
 * same four roles, so a screen can work with either; a change to the query of one should be made
 * to its twin too.
 */
export const onGetReport_KhacPhuc_Main_v2 = summary<Days>(
  'QA_LEADER_REPORT_KP_MAIN_V2',
  Endpoints.QA_LEADER_REPORT_KP_MAIN_V2,
);
export const onGetReport_KhacPhuc_Group_Loi = summary<Days>(
  'QA_LEADER_REPORT_KP_G_LOI',
  Endpoints.QA_LEADER_REPORT_KP_GROUP_LOI,
);
export const onGetReport_KhacPhuc_DVPB = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_DVPB',
  Endpoints.QA_LEADER_REPORT_KP_DVPB,
);
export const onGetReport_KhacPhuc_Group_Loi_DonVi = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_G_LOI_DV',
  Endpoints.QA_LEADER_REPORT_KP_GROUP_LOI_DV,
);
/**
 * Takes the same query and gives the same row shape as its twin without _IEL, but has its own name
 * and endpoint.
 */
export const onGetReport_KhacPhuc_Main_v2_IEL = summary<Days>(
  'QA_LEADER_REPORT_KP_MAIN_V2_IEL',
  Endpoints.QA_LEADER_REPORT_KP_MAIN_V2_IEL,
);
export const onGetReport_KhacPhuc_Group_Loi_IEL = summary<Days>(
  'QA_LEADER_REPORT_KP_G_LOI_IEL',
  Endpoints.QA_LEADER_REPORT_KP_GROUP_LOI_IEL,
);
export const onGetReport_KhacPhuc_DVPB_IEL = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_DVPB_IEL',
  Endpoints.QA_LEADER_REPORT_KP_DVPB_IEL,
);
export const onGetReport_KhacPhuc_Group_Loi_DonVi_IEL = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_G_LOI_DV_IEL',
  Endpoints.QA_LEADER_REPORT_KP_GROUP_LOI_DV_IEL,
);
