import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requireSuccess } from '@/services/throwIfRefused';
import { actionsOf } from '@/store/actions';
import type { AppAction } from '@/store/createReducer';
import { call, put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { requestsOf } from '@/store/requests';
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { type ExportedCheck, reportOf } from './checks/report';
import { type Filled, resultForm } from './checks/results';
import * as checks from './checks/types';
import * as reports from './reports/types';
import { type CheckedItem, type CheckedUnit, unitsAndItems } from './types';

/** The feature that sends the requests. */
interface Asker {
  /** Part of the spreadsheets' file names. */
  name: string;
  prefix: string;
  /** Prefix of its action types. */
  stem: string;
  slice: Pick<FeatureSlice, 'signals'>;
  holdUnits: (units: CheckedUnit[], items: CheckedItem[]) => AppAction;
  /** URLs for loading and saving a check; all other URLs are the same for both features. */
  results: string;
  save: string;
  /** Additional form fields when a check is saved. */
  alsoSaved?: (check: checks.OpenedCheck) => FormField[];
}

export const askUnits = () => responseAs(unitsAndItems, request(Endpoints.QA_LEADER_LIST_CN_PB));

const askChecks = (asked: checks.ListedChecks, page: number) => {
  const { idLoaiKiem, donViID, thangKiemTra, date, phongBanID, idMocGio } = asked;
  const [url, query] =
    asked.from === 'report'
      ? [Endpoints.QA_LEADER_LIST_KIEM_TRA_REPORT, { from: 'report', idLoaiKiem, date, phongBanID, idMocGio }]
      : [Endpoints.QA_LEADER_LIST_KIEM_TRA, { from: 'normal', idLoaiKiem, donViID, thangKiemTra }];
  return responseAs(checks.checkRows, request(url, 'get', { ...query, page }));
};

/** The checks of a unit, or of a team's hour, for `pagesOf`. */
export const checksPage = {
  ask: askChecks,
  rowsOf: ({ results }: { results: checks.QALeaderCheckRow[] }) => results,
  idOf: ({ id_KiemTra }: checks.QALeaderCheckRow) => id_KiemTra,
};

/** The hourly checks of the sewing teams: two features ask about them, each by actions and a slice of its own. */
export function lineChecks(asker: Asker) {
  const { prefix, slice } = asker;
  const type = (ending: string) => `${asker.stem}_${ending}`;
  const { reads, creates, deletes } = requestsOf(prefix, slice);
  const action = actionsOf(prefix, async () => workers);
  const askResults = (
    { idLoaiKiem, maHang, phongBanId: phongBanID, id_MocGio }: checks.OpenedCheck,
    idKiemTra: number,
  ) =>
    responseAs(
      checks.checkResults,
      request(asker.results, 'get', { idLoaiKiem, idKiemTra, maHang, phongBanID, id_MocGio }),
    );

  const getDS_ChiNhanh_PB = action(type('LIST_CHI_NHANH_PB'));
  const getReport_Excel = action(type('REPORT_XLS'), (check: ExportedCheck) => ({ check }));
  const workers: WatcherList = [
    latest(
      getDS_ChiNhanh_PB,
      sliceWorker(slice, function* () {
        const { data } = yield* call(askUnits);
        yield* put(asker.holdUnits(data.donvi, data.maHang_QALeader ?? data.maHang_AIDashboard ?? []));
      }),
    ),
    latest(
      getReport_Excel,
      sliceWorker(slice, function* ({ check }) {
        yield* shareReport(reportOf(check, asker.name));
      }),
    ),
  ];

  return {
    getDS_ChiNhanh_PB,
    getReport_Excel,

    get_Main: reads(type('MAIN'), (idLoaiKiem: checks.CheckKind) =>
      responseAs(checks.monthRows, request(Endpoints.QA_LEADER_MAIN, 'get', { idLoaiKiem })),
    ),
    getDS_PhongBan_By_MaHang_DonViID: reads(type('DS_PB_BY_MAHANG_DV'), (maHang: string, donViID: number) =>
      responseAs(checks.sewnBy, request(Endpoints.QA_LEADER_LIST_PB_BY_MH_DV, 'get', { maHang, donViID })),
    ),
    /** The criteria for an item, and who could be at fault. No screen sends this or the next request yet. */
    getDS_TieuChi_New: reads(type('DS_TIEU_CHI_NEW'), (maHang: string, phongBanID: number) =>
      responseAs(
        checks.criteriaOfItem,
        request(Endpoints.QA_LEADER_LIST_TIEU_CHI, 'get', { maHang, phongBanID }),
      ),
    ),
    getDS_NhanSu_ToMay: reads(type('DS_NHANSU_TOMAY'), (phongBanID: number) =>
      responseAs(checks.teamMembers, request(Endpoints.QA_LEADER_NHANSU_TOMAY, 'get', { phongBanID })),
    ),
    onCheck_MocGio_HienTai: reads(type('SELECTED_MOCGIO'), () =>
      responseAs(checks.hourMarks, request(Endpoints.QA_LEADER_SELECTED_MOCGIO)),
    ),
    onCheck_SL_Endline: reads(
      type('CHECK_ENDLINE'),
      (query: { phongBanID: number; id_MocGio: number | undefined; maHang: string }) =>
        responseAs(checks.endLine, request(Endpoints.QA_LEADER_CHECK_ENDLINE_V2, 'get', query)),
    ),
    /** A check, or with the id 0 the criteria of one that is yet to be made. */
    get_KetQuaKiemTra: reads(type('KET_QUA'), askResults),
    on_UpdateKetQua: creates(
      type('UPDATE_KQ'),
      (check: checks.OpenedCheck, filled: Filled) => {
        const form = formBody([...resultForm(check, filled), ...(asker.alsoSaved?.(check) ?? [])]);
        return responseAs(checks.savedCheck, request(asker.save, 'post', form));
      },
      { isNew: (_, { id }) => !id },
    ),
    onDeleteKetQua: deletes(type('DEL_KQ'), (id_KiemTra: number) =>
      requireSuccess(request(fillUrl(Endpoints.QA_LEADER_DELETE_KET_QUA, { id_KiemTra }), 'delete')),
    ),
    onGetReportDonVi: reads(type('REPORT_DONVI'), (query: { donViID: number; date: string }) =>
      responseAs(reports.teamRows, request(Endpoints.QA_LEADER_REPORT_DONVI, 'get', query)),
    ),
    onGetReportPhongBan: reads(type('REPORT_PHONGBAN'), (query: reports.QALeaderReportParams) =>
      responseAs(reports.hourRows, request(Endpoints.QA_LEADER_REPORT_PHONGBAN, 'get', query)),
    ),
  };
}
