/*
 * Pins down which screen each kind of notification opens, with which params, delay and underlying
 * screen, separately for push messages and for the list. Two tables of cases run against one
 * shared record, so a case states only what differs from it. Further tests cover the warning
 * group, overlaps between the rules of different features, and the reading of a push message's
 * JSON.
 */
import { startFeatures } from '@/features';
import { features } from '@/features/registered';

import { noticeOf, targetOf } from './routing';
import { ruleFor } from './rules';

beforeAll(startFeatures);

/** A record with every field that some kind reads. */
const data = {
  id: 1,
  title: 'Phiếu',
  noiDung: 'Nội dung',
  tenCongViec: 'Họp',
  trichDan: 'Trích',
  loaiVanBan: 2,
  tinTucID: 3,
  id_Ytuong: 4,
  filter_id: 5,
  dataRoute: 'HrmPost',
  maNS: 'A1',
  type: 'PXVT',
  roomID: 6,
  roomName: 'Chuyền 5',
  idGroup: 7,
  countMember: 8,
  ID_KhenThuong: 9,
  id_QuyetDinh: 10,
  id_PhieuXuat: 11,
  id_Kttd: 12,
  soLuong_CaNhan: 7,
  soLuong_PhongBan: 3,
  soLuong_DonVi: 5,
  id_TheoDoi: 13,
  ID_KiemTra: 14,
  TieuChi_ID: 15,
  id_KiemTra: 16,
  id_ViTri: 17,
  id_LoSay: 18,
  maChiNhanh: '01',
  da_KiemTra: 0,
};
const from = 'notification';
/**
 * The whole record with its origin added, which is what several screens receive.
 */
const marked = { ...data, from };
/**
 * From a push this opens the chat itself; from the list the same record opens 'Hrm'.
 */
const chat = { dataRoute: 'HrmChatDetail' };
/**
 * With this field set to false, 'QAL_ADD' leads to the repair list instead of the detail screen.
 */
const repair = { isShowChiTietLoiChinh: false };
/**
 * `Id_VanBan` comes from the record's `id` (1) and `ID_Nguon` from its `loaiVanBan` (2).
 */
const officeDocument = { data: { Id_VanBan: 1, ID_Nguon: 2, from } };
const reward = { id_Kttd: 12, routerName: 'KTTD_DETAIL_CA_NHAN' };
/**
 * The screen's `id_KiemTra` is filled from the record's `ID_KiemTra` (14), not from its
 * `id_KiemTra` (16). The two names differ only in case, and the different values reveal a mix-up.
 */
const error5S = { id_KiemTra: 14, tieuChi_ID: 15 };

/**
 * A case without `route` expects that nothing opens. `changes` are laid over the shared record,
 * and `under` names the screen that is to lie beneath the opened one.
 */
type Case = [kind: string, route?: string, params?: object, delay?: number, changes?: object, under?: string];

/**
 * Not interchangeable with the list's cases: 'RATE_IDEA' takes its id from `id_Ytuong` (4) here
 * and from `id` (1) there, and 'vbnb' passes the full record here but two fields there. The kinds
 * in the last line open nothing from a push, though 'WC' and 'approval' do from the list.
 */
const pushes: Case[] = [
  ['vbnb', 'DocumentDetails', { data }],
  ['VAN_PHONG_SO', 'VanPhongSo', officeDocument, 500],
  ['todo', 'TodoDetails', { notiData: { id: 1, tenCongViec: 'Họp' } }],
  ['calendar', 'CalendarDetail', { notiData: { id: 1, tenCongViec: 'Họp' } }],
  ['meeting', 'DetailBookingMeetingRoom', { dataMeeting: { id: 1, roomID: 6, noiDung: 'Nội dung' } }],
  ['tintucComment', 'NewsDetail', { news: { id: 3 } }],
  ['RATE_IDEA', 'IdeasDetail', { idea: { id_Ytuong: 4 } }],
  ['PXTP', 'PXTPScreen', { id: 1, title: 'Phiếu' }],
  ['RESPONSE_IDEA', 'Survey'],
  ['HRM_1', 'HrmChatDetail', { nameRoom: 'Chuyền 5', roomID: 7, countMember: 8 }, 500, chat],
  ['HRM_1', 'Hrm', { data: { dataRoute: 'HrmPost' } }, 1000],
  ['HRM_1', 'Hrm', { data: {} }, 1000, { dataRoute: undefined }],
  ['approvalRewardDSSX1', 'ApprovalDSSX', { ID_KhenThuong: 9 }],
  ['salaryView1', 'Salary'],
  ['deviceTransfer1', 'DeviceTransferDetail', { id_QuyetDinh: 10 }, 500, {}, 'DeviceTransfer'],
  ['deviceExport1', 'DeviceExportDetail', { id_PhieuXuat: 11 }, 500, {}, 'DeviceExportBill'],
  ['phieuxuatden1', 'PXD_ExportBillDetail', { id_PhieuXuat: 1 }],
  ['TECH_1', 'TechnologyMainMenu', { data: {} }, 500],
  ['GTNS1', 'GT_NS', { data: { id: 1, from } }, 200],
  ['QAL_ADD', 'QALeaderDetail', { data: marked }, 500],
  ['QAL_ADD', 'QALeaderRepairList', { data: { ...marked, ...repair } }, 500, repair],
  ['QAL_INENDLINE_ADD', 'QALeaderRepairList_InEndLine', { data: marked }, 500],
  ['approval_phieu_ra_cong1', 'PhieuRaCong_Detail', { id_PhieuXuat_RaCong: 1 }, 500],
  ['LAB', 'LabTestDetail', { data: marked }, 500],
  ['PRE_FINAL_FAIL', 'PreFinalDetailView', { data: { dataPlan: marked } }, 200],
  ['PhieuRaCong_Detail', 'PhieuRaCong_Detail', { id_PhieuXuat_RaCong: 1 }, 500],
  ['KhenThuong_TuDong', 'KhenThuongTuDongDetail', reward, 500],
  ['CUSTOMER_FOLLOW', 'CustomerInOutDetail', { id_TheoDoi: 13 }, 500],
  ['device', 'YeuCau_SuaChua', undefined, 500],
  ['device_repair', 'YeuCau_SuaChua', undefined, 500],
  ['gembaWalk', 'GembaWalkDetail', { id: 1 }],
  ['SAFETY_BOOK', 'SafetyBook', { data: marked }, 500],
  ['evaluation5S', 'Audit5SErrorDetail', error5S, 500],
  ['dryer', 'DryerCheckItem', { id_ViTri: 17, maChiNhanh: '01', id_LoSay: 18 }],
  ...['WC', 'approval', 'IDEA_V2', 'evaluation5S1', ''].map((kind): Case => [kind]),
];

/**
 * 'WC' depends on `da_KiemTra`: 0 opens the evaluation, 1 its result and 2 nothing. Some kinds
 * must match exactly here: 'phieuxuatden' opens the bill, while 'phieuxuatden1', which works from
 * a push, opens nothing.
 */
const entries: Case[] = [
  ['vbnb', 'DocumentDetails', { data: { id: 1, trichDan: 'Trích' } }],
  ['VAN_PHONG_SO', 'VanPhongSo', officeDocument, 200],
  ['todo', 'TodoDetails', { notiData: { id: 1, tenCongViec: 'Họp' } }],
  ['calendar', 'CalendarDetail', { notiData: { id: 1, tenCongViec: 'Họp' } }],
  ['meeting', 'DetailBookingMeetingRoom', { dataMeeting: { id: 1, roomID: 6, noiDung: 'Nội dung' } }],
  ['dryer', 'DryerCheckItem', { id_ViTri: 17, maChiNhanh: '01', id_LoSay: 18 }],
  ['WC', 'EvaluationDetailWC', { id_KiemTra: 16 }],
  ['WC', 'EvaluationDetailResultWC', { id_KiemTra: 16 }, undefined, { da_KiemTra: 1 }],
  ['WC', undefined, undefined, undefined, { da_KiemTra: 2 }],
  ['tintucComment', 'NewsDetail', { news: { id: 3 } }],
  ['device', 'YeuCau_SuaChua'],
  ['approval', 'PXVTScreen', { id: 1, title: 'Nội dung' }],
  ['RATE_IDEA', 'IdeasDetail', { idea: { id_Ytuong: 1 } }],
  ['ADD_SURVEY', 'Survey'],
  ['HRM_1', 'Hrm', { data: { maNS: 'A1', ...chat } }, undefined, chat],
  ['IDEA_V2_1', 'Ideas2', { data: { filter_id: 5 } }],
  ['approvalRewardDSSX1', 'ApprovalDSSX', { ID_KhenThuong: 9 }],
  ['deviceTransfer1', 'DeviceTransferDetail', { id_QuyetDinh: 10 }],
  ['deviceExport1', 'DeviceExportDetail', { id_PhieuXuat: 11 }],
  ['GTNS1', 'GT_NS', { data: { id: 1, from } }, 500],
  ['QAL_ADD', 'QALeaderDetail', { data: marked }, 500],
  ['QAL_ADD', 'QALeaderRepairList', { data: { ...marked, ...repair } }, 500, repair],
  ['QAL_INENDLINE_ADD', 'QALeaderRepairList_InEndLine', { data: marked }, 500],
  ['LAB', 'LabTestDetail', { data: marked }, 200],
  ['FINAL_FAIL', 'PreFinalDetailView', { data: { dataPlan: marked } }, 100],
  ['phieuxuatden', 'PXD_ExportBillDetail', { id_PhieuXuat: 1 }, 200],
  ['PhieuRaCong_Detail', 'PhieuRaCong_Detail', { id_PhieuXuat_RaCong: 1 }, 200],
  ['KhenThuong_TuDong', 'KhenThuongTuDongDetail', reward, 200],
  ['CUSTOMER_FOLLOW', 'CustomerInOutDetail', { id_TheoDoi: 13 }, 200],
  ['gembaWalk', 'GembaWalkDetail', { id: 1 }],
  ['SAFETY_BOOK1', 'SafetyBook', { data: marked }, 500],
  ['evaluation5S1', 'Audit5SErrorDetail', error5S],
  ...['PXVT', 'salaryView', 'TECH_', 'approval_phieu_ra_cong', 'device_repair'].map((kind): Case => [kind]),
  ...['PRE_FINAL_FAIL', 'phieuxuatden1', ''].map((kind): Case => [kind]),
];

describe.each([
  ['push', pushes],
  ['list', entries],
] as const)('from the %s', (source, cases) => {
  // The rest parameter keeps the function's length at 0. With six plain parameters, Jest would
  // pass its `done` callback to a case that has fewer values.
  test.each(cases)('kind "%s"', (...[kind, route, params, delay, changes, under]) => {
    const target = targetOf(source, { kind, data: { ...data, ...changes }, group: 1 });
    // Without a route the expectation is `undefined` itself. Otherwise `toEqual` ignores keys that
    // are undefined, so cases may leave out the delay or `under`.
    expect(target).toEqual(route && { route, params, delay, under });
  });

  test('the warning group decides where the kind does not', () => {
    // The same record as above, but in group 46. 'vbnb' still opens its own screen, whereas
    // 'SAFETY_BOOK' and 'evaluation5S', which have their own screens from a push in group 1, now
    // open the warning.
    const routeOf = (kind: string) => targetOf(source, { kind, data, group: 46 })?.route;
    expect(['vbnb', 'Quá tải', 'SAFETY_BOOK', 'evaluation5S'].map(routeOf)).toEqual([
      'DocumentDetails',
      'WarningDetail',
      'WarningDetail',
      'WarningDetail',
    ]);
    // The record's title 'Phiếu' must give way to the kind.
    expect(targetOf(source, { kind: 'Quá tải', data, group: 46 })?.params).toEqual({
      ...data,
      title: 'Quá tải',
    });
  });
});

/** Otherwise the order of the features would decide, which is easily overlooked when adding a rule. */
test.each(['push', 'list'] as const)('no feature takes kinds of another from the %s', source => {
  // Puts the rules of all features into one list, in the features' order, and tags each with its
  // feature's key.
  const rules = features.flatMap(({ key, notifications }) =>
    (notifications?.[source] ?? []).map(rule => ({ key, ...rule })),
  );
  // Gathers every clash before the check, so a failure names them all together.
  const taken: string[] = [];
  for (const { key, is = [], has, when } of rules) {
    for (const kind of is) {
      // Asks the real lookup who gets the kind. Identity can be compared below because the rules
      // passed in are the same objects as those in `rules`; a kind that no rule takes is reported
      // too.
      const decides = ruleFor(rules, { kind, data, group: 1 });
      if (!rules.some(rule => rule === decides && rule.key === key)) taken.push(`${key}: ${kind}`);
    }
    // Rules with `when` may share a text with others, as they check more than that.
    if (has && !when && rules.some(other => other.key !== key && !other.when && other.has?.includes(has)))
      taken.push(`${key}: ${has}`);
  }
  expect(taken).toEqual([]);
});

// Covers both a well-formed message and the ways in which its text can fail to be a record.
test('reads the record of a push message from its JSON data, and none if there is no JSON', () => {
  const payload = { type: 'Quá tải', nhomChucNang_ID: 46 };
  // Undefined leaves out the message's data altogether, while an empty text is still passed on as
  // text.
  const read = (text?: string) => noticeOf({ data: text === undefined ? undefined : { data: text } });
  expect(read(JSON.stringify(payload))).toEqual({ kind: 'Quá tải', data: payload, group: 46 });
  // The last three are valid JSON but not objects, so successful parsing alone isn't enough to
  // make a notice.
  expect([undefined, '', '{', 'null', '"vbnb"', '7'].map(read)).toEqual(Array(6).fill(undefined));
});
