import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { QALeaderSlice } from '../slice';
import { PREFIX } from '../types';
import {
  branchRows,
  type Days,
  hourRows,
  itemRows,
  type QALeaderReportParams,
  summaryRows,
  teamRows,
} from './types';

const QA_LEADER_REPORT_DONVI = main('qa-leader/reports/teams');
const QA_LEADER_REPORT_PHONGBAN = main('qa-leader/reports/hours');
const QA_LEADER_RP_QA_IEL = main('qa-leader/reports/branches');
const QA_LEADER_REPORT_KP_MAIN = main('qa-leader/fixes/month');

const { reads } = requestsOf(PREFIX, QALeaderSlice);

export const onGetReportDonVi = reads('QA_LEADER_REPORT_DONVI', (query: { donViID: number; date: string }) =>
  told(teamRows, request(QA_LEADER_REPORT_DONVI, 'get', query)),
);

export const onGetReportPhongBan = reads('QA_LEADER_REPORT_PHONGBAN', (query: QALeaderReportParams) =>
  told(hourRows, request(QA_LEADER_REPORT_PHONGBAN, 'get', query)),
);

/** From month to month, "MM-YYYY". */
export const onGetReport_QA_InEndLine = reads('QA_LEADER_RP_QA_IEL', (query: Days) =>
  told(branchRows, request(QA_LEADER_RP_QA_IEL, 'get', query)),
);

export const onGetReport_KhacPhuc_Main = reads(
  'QA_LEADER_REPORT_KP_MAIN',
  (query: { donViID: number; monthYear: string }) =>
    told(itemRows, request(QA_LEADER_REPORT_KP_MAIN, 'get', query)),
);

/** How much was mended, by what the path names. */
const summary = <Query extends Days>(name: string, path: string) =>
  reads(name, (query: Query) => told(summaryRows, request(main(path), 'get', query)));

type UnitDays = Days & { donViID: number };

export const onGetReport_KhacPhuc_Main_v2 = summary<Days>(
  'QA_LEADER_REPORT_KP_MAIN_V2',
  'qa-leader/fixes/by-unit',
);
export const onGetReport_KhacPhuc_Group_Loi = summary<Days>(
  'QA_LEADER_REPORT_KP_G_LOI',
  'qa-leader/fixes/by-cause',
);
export const onGetReport_KhacPhuc_DVPB = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_DVPB',
  'qa-leader/fixes/by-team',
);
export const onGetReport_KhacPhuc_Group_Loi_DonVi = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_G_LOI_DV',
  'qa-leader/fixes/by-cause-of-unit',
);
export const onGetReport_KhacPhuc_Main_v2_IEL = summary<Days>(
  'QA_LEADER_REPORT_KP_MAIN_V2_IEL',
  'qa-leader/in-end-line/fixes/by-unit',
);
export const onGetReport_KhacPhuc_Group_Loi_IEL = summary<Days>(
  'QA_LEADER_REPORT_KP_G_LOI_IEL',
  'qa-leader/in-end-line/fixes/by-cause',
);
export const onGetReport_KhacPhuc_DVPB_IEL = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_DVPB_IEL',
  'qa-leader/in-end-line/fixes/by-team',
);
export const onGetReport_KhacPhuc_Group_Loi_DonVi_IEL = summary<UnitDays>(
  'QA_LEADER_REPORT_KP_G_LOI_DV_IEL',
  'qa-leader/in-end-line/fixes/by-cause-of-unit',
);
