/*
 * Sends each request of the `unsent` table to the mock back end and expects it to be accepted. The
 * table pairs a name with a function that creates the action; one login before the first test and
 * one logout after the last enclose them all. File handling, object URLs and the loading of photos
 * are replaced beforehand, since some of the actions deal with spreadsheets or pictures. The
 * constants above the table hold fields that several entries have in common.
 */
import { startFeatures } from '@/features';
import { doLogout, submitLogin } from '@/features/account/auth/actions';
import * as evaluations from '@/features/audits/evaluation/plans/unusedRequests';
import { vs_KhacPhuc_Delete } from '@/features/audits/evaluation/restrooms/unusedRequests';
import { checkDetail } from '@/features/audits/evaluation/safetyBook/types';
import { on_UpdateKetQua_SafetyBook } from '@/features/audits/evaluation/safetyBook/unusedRequests';
import { putBienBanTiepNhanUpate } from '@/features/device/receiving/unusedRequests';
import { putUpdateNuoiPiDetail } from '@/features/engagement/pi/unusedRequests';
import { onCreateGroupChat_quick } from '@/features/hrm/chat/unusedRequests';
import { getListHrm } from '@/features/hrm/people/actions';
import { xemChiTietDanhGia } from '@/features/ideas/proposals/unusedRequests';
import { onConfirmSubscription } from '@/features/ideas/uses/actions';
import { VPS_traCuu_VBM } from '@/features/office/digitalOffice/actions';
import { bookingRoomUpdate } from '@/features/office/meetingRooms/unusedRequests';
import * as issues from '@/features/production/cutting/issue/unusedRequests';
import * as baskets from '@/features/production/cutting/matching/unusedRequests';
import * as cuts from '@/features/production/cutting/progress/unusedRequests';
import { getDS_ChiNhanh_PB } from '@/features/production/technology/unusedRequests';
import { putDataTrafficLightDetail } from '@/features/production/trafficLight/unusedRequests';
import { detailQuery, saveRecord } from '@/features/quality/finalInspection/record';
import { newForm } from '@/features/quality/finalInspection/round';
import { preFinalPlan, roundDetail, shipmentRound } from '@/features/quality/finalInspection/types';
import * as rounds from '@/features/quality/finalInspection/unusedRequests';
import { submit } from '@/features/quality/measurement/unusedRequests';
import { checkResults } from '@/features/quality/qaLeader/checks/types';
import { getDS_NhanSu_ToMay, getDS_TieuChi_New } from '@/features/quality/qaLeader/requests';
import { getDonViSanXuat } from '@/features/quality/reports/requests';
import { getReportTrafficLight_Excel1 } from '@/features/quality/trafficReports/actions';
import { dashboardChecks } from '@/features/report/aiDashboard/unusedRequests';
import { loadDoanhSoMocGio } from '@/features/report/visual/unusedRequests';
import {
  getReportEmpGrading,
  getReportListResponseEmpGrading,
} from '@/features/survey/grading/unusedRequests';
import { getReportListResponseSurvey } from '@/features/survey/surveys/unusedRequests';
import { putPackingListXuatDetail } from '@/features/warehouse/productInventory/exports/unusedRequests';
import { importLine } from '@/features/warehouse/smartInventory/accessories/imports/types';
import { postListItemDetailToCarton } from '@/features/warehouse/smartInventory/accessories/imports/unusedRequests';
import { getDetailStock_Kho } from '@/features/warehouse/smartInventory/cotton/unusedRequests';
import * as dryer from '@/features/warehouse/smartInventory/dryer/unusedRequests';
import { coerceTo } from '@/services/response/responseAs';
import type { AppAction } from '@/store/createReducer';
import { dispatchAndWait } from '@/store/dispatch';
import dayjs from '@/utils/dates';

import { withBackEnd } from './backEnd';

/** Spreadsheets are received, but neither written nor shared. */
jest.mock('@/platform/files', () => ({
  ...jest.requireActual('@/platform/files'),
  // Comes after the spread of the real module, so it wins over the real function while the rest of
  // the module keeps working. It returns the same address as the mocked `createObjectURL` below.
  writeFile: () => 'blob:report',
  // Is async so that callers can await it like a share that has succeeded.
  shareFile: async () => {},
}));

// Runs while the file loads, ahead of the hooks below. Jest calls `beforeAll` hooks in the order
// they were registered, so any that this registers come before the login.
withBackEnd();
// Mocks sharing a spreadsheet with other apps, which this browser doesn't have.
URL.createObjectURL = () => 'blob:report';
// Does nothing, as the address above is made up and there is no object behind it to release.
URL.revokeObjectURL = () => {};
beforeAll(async () => {
  // Makes every photo that is uploaded exist.
  const { fetch } = globalThis;
  // Passes addresses with `/keyed/` on to the real `fetch` and answers all others with a small
  // blob. For example, the photo `a.jpg` of `EVALUATION_CAP_IMAGE_UPLOAD` names no real file, but
  // reading it gives a blob with the text "photo". The real function has to be taken out first, or
  // the replacement would call itself without end. The answer has only `ok` and `blob`, so code
  // that calls `json()` or `text()` on it would throw.
  globalThis.fetch = async (address, options) =>
    String(address).includes('/keyed/')
      ? fetch(address, options)
      : ({ ok: true, blob: async () => new Blob(['photo']) } as Response);
  await startFeatures();
  // All entries of the table run in this one session, so none of them may log out or depend on
  // another user.
  await dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' }));
});
// Waits for the logout to finish, so that it isn't still under way when the file's tests end.
afterAll(() => dispatchAndWait(doLogout()));

/**
 * Lacks the `values`, which the entry for `QC_MEASURE_LIST_SUBMIT` adds as an empty list.
 */
const garment = { phongBanID: 41, maHang: 411, size: 'M', color: 'Đen', qcType: 1 };
/**
 * `as const` keeps the type of `idLoaiKiem` at the literal 3, which would otherwise widen to
 * `number`. Both `dashboardChecks` entries use this object, one to load the results and one to
 * update them.
 */
const check = { idLoaiKiem: 3 as const, maHang: 'AK-2201', phongBanId: 41, id_MocGio: 3 };
/**
 * The base of `shipment` and `plan`, so a change here reaches every entry built on those two as
 * well. It is also used by itself, where an entry asks for the highest `lanXuat` or sets its own,
 * such as 2.
 */
const order = { maChiNhanh: '01', maHang_ID: 1, po: 'PO-7100' };
/**
 * Names the number `byLanXuat`, whereas `plan` has it as `lanXuat`; the two objects can't replace
 * each other.
 */
const shipment = { ...order, byLanXuat: 1 };
/**
 * Starts from all the fields of `preFinalPlan`; what follows overrides them, so the order of the
 * spreads matters. The result has `maChiNhanh` '01', `maHang_ID` 1 and `po` 'PO-7100' from
 * `order`.
 */
const plan = { ...preFinalPlan, ...order, maHang: 'AK-2201', lanXuat: 1, loai_KiemTra: 1 };

/**
 * Takes the first entry of the list in `checkDetail` for its fields and then sets both IDs, which
 * win over those of the entry. The 7 is also the first argument of `on_UpdateKetQua_SafetyBook` in
 * the table, so change them together.
 */
const area = { ...checkDetail.danhSachKiemTra[0], id_KiemTra: 7, id_KhuVuc: 10 };

/**
 * Actions that no screen sends yet, kept for future screens, by the key of their endpoint. The company's back
 * end supports them.
 */
const unsent: [key: string, action: () => AppAction][] = [
  // Main, account, approval

  // Audits
  [
    'EVALUATION_CREATE_SUBMIT',
    () =>
      evaluations.createPlan(1, {
        tuNgay: '01/12/2026',
        denNgay: '02/12/2026',
        donViID: 101,
        maKhachHang: 'KH1',
        vendorID: null,
        donViDG_ID: 58,
        chungChiID: 1,
        loaiDanhGia: 0,
      }),
  ],
  ['EVALUATION_UPDATE_CRITERIA', () => evaluations.updateListCriteria(10_001, 2, [200])],
  ['EVALUATION_UPDATE_FOLDER_FILES', () => evaluations.updateListFolders(10_001, [1, 2])],
  [
    'EVALUATION_CAP_IMAGE_UPLOAD',
    () => evaluations.uploadRealityImage({ id: 'a', uri: 'a.jpg' }, 101, 11_005),
  ],
  ['EVAL_WC_PUT_KHACPHUC_DELETE', () => vs_KhacPhuc_Delete(1)],
  [
    'SAFETY_BOOK_UPDATE',
    () => on_UpdateKetQua_SafetyBook(7, [{ item: area, photo: { id: 'a', uri: 'a.jpg', name: 'a.jpg' } }]),
  ],

  // Device
  [
    'DEVICE',
    () => putBienBanTiepNhanUpate({ id: 2, tenBienBan: 'Tiếp nhận máy đợt 35', ghiChu: 'Đã sửa tên' }),
  ],

  // Engagement
  ['NUOI_PI', () => putUpdateNuoiPiDetail({ id_NuoiPi: 999, ghiChu: 'Nhắc nhở lần 2' })],

  // HRM
  ['HRM_LIST', () => getListHrm(false, { search: 'Hà' })],
  ['HRM_CHAT_CREATE_GROUP_QUICK', () => onCreateGroupChat_quick({ status: 'new', roomName: 'Hỗ trợ' })],

  // Ideas
  ['IDEAS_CHI_TIET_DANH_GIA', () => xemChiTietDanhGia(3)],
  // The screen can only confirm.
  [
    'IDEAS_SUBSCRIPTION_CANCEL',
    () =>
      onConfirmSubscription({
        idYTuong_DangKySuDung: 1,
        tieude: 'Cữ gá may túi thẳng',
        nguoiTaoYTuong: 'QEL000413',
        nguoiDuyet: 'QEL000001',
        type: 'CANCEL',
      }),
  ],

  // Office
  ['ROOM_BOOKINGROOM_UPDATE', () => bookingRoomUpdate({ bookingID: 1, noiDung: 'Duyệt mẫu mùa đông' })],
  ['VPS_TRA_CUU_VBM', () => VPS_traCuu_VBM({ noiDung: 'kim gãy' })],

  // Production
  [
    'CUTTING_PROGRESS_ADD',
    () =>
      cuts.onAddCayVaiCuttingProgress({
        maHang: 'VD-330',
        ngayCat: dayjs(),
        id_GhepCo: 1071,
        soDo: 53,
        soBan: '2',
      }),
  ],
  ['CUTTING_PROGRESS_GET_PERMISSION', () => cuts.onGetPermissionCuttingProgress()],
  ['CUTTING_BTP_DS_TO_SX', () => baskets.onGet_DS_ToSX_CuttingBtp()],
  ['CUTTING_BTP_CHECK_CART', () => baskets.onGetDetail_ByQrCode_CuttingBtp({ qrcode: '1' })],
  ['CUTTING_BTP_GET_DETAIL', () => baskets.onGetDetail_ByID_CuttingBtp({ id_GioPhoiKien: 1 })],
  ['CUTTING_BTP_VALIDATE_QR_LOCATION', () => baskets.onValidate_Qr_Location_CuttingBtp({ qrcode: 'Kệ 1' })],
  ['CUTTING_BTP_GET_DATA_BY_DATE', () => baskets.onGetDataByDateCuttingBtp({ ngay: '01/12/2026' })],
  [
    'CUTTING_BTP_EDIT',
    () => baskets.onEdit_PhoiKien_CuttingBtp({ id_GioPhoiKien: 1, viTriPhoiKien: 'Kệ 2' }),
  ],
  ['CUTTING_BTP_XUAT', () => baskets.onXuat_PhoiKien_CuttingBtp({ id_GioPhoiKien: 1, maBoPhan: '01-CM1' })],
  ['TECH_LIST_CN_PB', () => getDS_ChiNhanh_PB()],
  ['TRAFFIC_LIGHT', () => putDataTrafficLightDetail({ id_Traffic_Light: 1, id_CongDoan: 2 })],
  ['CUTTING_CAP_BTP_COMMANDS', () => issues.loadLenhCap('01-CM1', 411, '01/12/2026')],
  ['CUTTING_CAP_BTP_MERGE_ITEMS', () => issues.loadMergeItems('01-CM1', 411, 411)],

  // Quality
  // The screen sends this only if the back end doesn't return the units' IDs.
  ['DONVI_PHONGBAN_SX', () => getDonViSanXuat()],
  ['QC_MEASURE_LIST_SUBMIT', () => submit({ ...garment, values: [] })],
  [
    'QC_TRAFFIC_LIGHT_REPORT_EXCEL',
    () => getReportTrafficLight_Excel1({ month: 12, year: 2026, maNS: 'QEL000413' }),
  ],
  ['QA_LEADER_LIST_TIEU_CHI', () => getDS_TieuChi_New('AK-2201', 41)],
  ['QA_LEADER_NHANSU_TOMAY', () => getDS_NhanSu_ToMay(41)],
  ['QA_LEADER_KET_QUA_V2', () => dashboardChecks.get_KetQuaKiemTra(check, 0)],
  [
    'QA_LEADER_UPDATE_KET_QUA',
    () =>
      dashboardChecks.on_UpdateKetQua(check, {
        id: undefined,
        rows: [],
        changed: [],
        head: { so_sanPhamLoi_ThucTe: '0' },
        loaded: coerceTo(checkResults, { dataEndLine_AQL: { sl_Endline: 40 } }),
      }),
  ],
  ['PRE_FINAL_FINAL_GET_SONGAY_THOIGIAN_BY_MACHINHANH', () => rounds.getSoNgay_ThoiGian_ByMaChiNhanh('01')],
  ['PRE_FINAL_FINAL_GET_TO_SX', () => rounds.getDs_ToSanXuat('01')],
  ['PRE_FINAL_FINAL_GET_DS_VITRI', () => rounds.getDs_ViTri()],
  ['PRE_FINAL_FINAL_GET_DS_LAN_KIEM_TRA', () => rounds.getDs_LanKiemTra({ ...shipment, byLoai: 1 })],
  ['PRE_FINAL_FINAL_GET_DULIEU_LANKIEMTRA', () => rounds.getDuLieu_LanKiemTra(3)],
  ['PRE_FINAL_FINAL_GET_FILES', () => rounds.getDs_Files({ ma_TaiLieu: '3', ma_LoaiTaiLieu: 'PreFinal' })],
  [
    'PRE_FINAL_FINAL_LOAD_DETAIL_WHEN_DELETE',
    () => {
      // Leaves `maHang` out of the query and passes on the rest. The `plan` serves as both the
      // first and the second argument of `detailQuery`, as it includes the fields of the order and
      // of the shipment.
      const { maHang: _, ...query } = detailQuery(plan, plan, {});
      return rounds.get_DetailData_When_Delete(query);
    },
  ],
  ['PRE_FINAL_FINAL_GET_MAX_LAN_XUAT', () => rounds.get_max_LanXuat(order)],
  [
    'PRE_FINAL_FINAL_INSERT_UPDATE_LAN_XUAT',
    () => rounds.insert_update_LanXuat({ ...shipmentRound, ...order, lanXuat: 2 }),
  ],
  [
    'PRE_FINAL_FINAL_INSERT_CHI_TIET_LAN_XUAT',
    () =>
      rounds.insert_chi_tiet_LanXuat({
        ...shipment,
        iD_ThongTinPO: '1001',
        pO_No: 'PO-7100-1',
        soLuong: 10,
      }),
  ],
  [
    'PRE_FINAL_FINAL_SAVE_LAN_KIEM',
    () => {
      // Builds the detail of a round from an empty response, so the entry needs no earlier request
      // to load one. The form and the record below are both derived from it.
      const shown = coerceTo(roundDetail, {});
      const sample = shown.LoadSoLuong_LayKiem;
      // `sample` must be the same object that `newForm` gets, so that the form and the record
      // agree on it. `plan` again fills two roles, here as the plan and as its shipment.
      const about = { plan, shipment: plan, sample, daNgayKiem: '2026-12-24', sTen_QC: '' };
      // Works from the inside out: the form comes from the detail, the record from the form and
      // `about`, and only the record is sent.
      return rounds.save_lan_kiem(saveRecord(newForm(shown, [], sample), about));
    },
  ],

  // Report
  ['VR_DOANH_SO_MOC_GIO', () => loadDoanhSoMocGio()],

  // Site

  // Survey
  ['SURVEY_GET_REPORT_LIST_RESPONSE', () => getReportListResponseSurvey(1, 1)],
  ['SURVEY_GET_REPORT of a grading', () => getReportEmpGrading(1)],
  ['SURVEY_GET_REPORT_LIST_RESPONSE of a grading', () => getReportListResponseEmpGrading(1, 1)],

  // Warehouse
  [
    'PRODUCT_INVENTORY',
    () => putPackingListXuatDetail({ id: 101, ngayGiaoHang: '2026-03-08T01:00:00.000Z' }),
  ],
  [
    'KHO_PL',
    () =>
      postListItemDetailToCarton({
        id_Carton: 1,
        id_PhieuNhapKho: 1003,
        listItemDetail: [{ ...importLine, id_NPL: 5025, soLuong_Nhap: 1 }],
      }),
  ],
  [
    'DRYER_ROOM_DETAIL',
    () => dryer.onSelectedRoom({ id_PhongSay: 1, tenPhongSay: 'Phòng sấy 1', maChiNhanh: '01' }),
  ],
  ['DRYER_LIST_SIZE_COLOR', () => dryer.loadSizeAndColor({ id_KeHoachXuatHang: 1, po_No: 'PO-7104' })],
  ['DRYER_LIST_COLORS', () => dryer.loadColors({ id_KeHoachXuatHang: 1, po_No: 'PO-7104' })],
  [
    'DRYER_ADD_ITEMS',
    () =>
      dryer.importItems(103, {
        id_DanChuyen: 50,
        thoiGian_BatDau: '01/12/2026 08:00',
        thoiGian_KetThucThucTe: '01/12/2026 12:00',
        items: [{ TenMau_SanPham: 'Be', TenCo_SanPham: null, SoLuongNhap: '5' }],
      }),
  ],
  [
    'DRYER_REMOVE_ITEMS',
    () => dryer.exportItems(102, [{ TenMau_SanPham: 'Xanh navy', TenCo_SanPham: 'S', SoLuongNhap: '5' }]),
  ],
  ['COTTON_LIST_CAYBONG_KHO', () => getDetailStock_Kho()],
  ['DRYER_DELETE_ITEMS', () => dryer.deleteItems(109, [{ id_LoSayChiTiet: 12 }])],
];

// `%s` puts the key into the name of the test, which is all the key is used for: a wrong key
// doesn't fail a test. The actions are wrapped in functions because the table is built while the
// file loads, before `beforeAll` has started the features and logged in. Calling them here creates
// each action in its own test, so an error in one doesn't keep the others from running.
test.each(unsent)('%s is asked as the back end wants it', async (_, action) => {
  // Expects exactly `true`; another truthy result, such as an object, would fail too.
  expect(await dispatchAndWait(action())).toBe(true);
});
