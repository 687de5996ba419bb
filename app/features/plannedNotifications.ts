/*
 * Maps notifications to screens, in one list of rules for pushed notifications and one for those
 * opened from the list. In a rule, `fits` tests the notification, `route` names the screen or
 * works it out, and `params` reshapes the data for it. Tests and routes that are functions get the
 * whole notification, params just its data. The small params functions at the top are shared by
 * both lists where the data has the same fields; where it differs, a rule has its own.
 */
import { fields, has, is, type NotificationRule, type NotificationRules } from './notification/rules';

/**
 * Where notifications of areas lead that the app doesn't have yet. Whoever builds one moves its rules into the
 * manifest of the new feature, places included: of several rules that fit a notification the lowest decides.
 */
type Params = NotificationRule['params'];

/**
 * Used by both lists, so a kind added here is led to `IdeasDetail` from both.
 */
const IDEAS = ['ADD_IDEA', 'EDIT_IDEA', 'RATE_IDEA', 'COMMENT_IDEA'];
/**
 * `RESPONSE_IDEA` opens the survey, not an idea, so it must stay out of `IDEAS`.
 */
const SURVEYS = ['ADD_SURVEY', 'RESPONSE_IDEA'];

/**
 * `from` comes after the spread and so replaces a `from` that the data brought along. The data
 * itself isn't changed.
 */
const marked = (data: object) => ({ ...data, from: 'notification' });

/**
 * Passes on all the data, marked: `{ id: 5 }` becomes `{ data: { id: 5, from: 'notification' } }`.
 */
const record: Params = data => ({ data: marked(data) });
/**
 * Renames the fields: `id` 8 and `loaiVanBan` 2 arrive as `Id_VanBan` 8 and `ID_Nguon` 2.
 */
const officeDocument: Params = ({ id, loaiVanBan }) => ({
  data: marked({ Id_VanBan: id, ID_Nguon: loaiVanBan }),
});
const job: Params = ({ id, tenCongViec }) => ({ notiData: { id, tenCongViec } });
const news: Params = ({ tinTucID }) => ({ news: { id: tinTucID } });
const referral: Params = ({ id }) => ({ data: marked({ id }) });
/**
 * One level deeper than `record`: the marked data sits in `data.dataPlan`.
 */
const inspection: Params = data => ({ data: { dataPlan: marked(data) } });
/**
 * The names change case on the way: `ID_KiemTra` to `id_KiemTra`, `TieuChi_ID` to `tieuChi_ID`.
 */
const error5S: Params = ({ ID_KiemTra, TieuChi_ID }) => ({ id_KiemTra: ID_KiemTra, tieuChi_ID: TieuChi_ID });

/** A check that names its errors is opened for their repair. */
const qaLeaderCheck: NotificationRule['route'] = ({ data }) =>
  JSON.stringify(data).includes('isShowChiTietLoiChinh') ? 'QALeaderRepairList' : 'QALeaderDetail';

/**
 * Places are unique within the list and stand in rising order. The gaps leave room for rules in
 * between.
 */
const push: NotificationRule[] = [
  { place: 10, fits: is('vbnb'), route: 'DocumentDetails', params: data => ({ data }) },
  { place: 20, fits: is('VAN_PHONG_SO'), route: 'VanPhongSo', params: officeDocument, delay: 500 },
  { place: 30, fits: is('todo'), route: 'TodoDetails', params: job },
  { place: 50, fits: is('tintucComment'), route: 'NewsDetail', params: news },
  {
    place: 60,
    fits: is(...IDEAS),
    route: 'IdeasDetail',
    // Pushed data names the idea `id_Ytuong`; in the list it comes as `id`.
    params: ({ id_Ytuong }) => ({ idea: { id_Ytuong } }),
  },
  { place: 80, fits: is(...SURVEYS), route: 'Survey' },
  {
    place: 90,
    // A chat also fits the plain `HRM_` rule at 95, so this one needs the lower place to win.
    // `String` turns a missing `dataRoute` into 'undefined', which doesn't include the name, so
    // such a notification falls through to 95.
    fits: notice => has('HRM_')(notice) && String(notice.data.dataRoute).includes('HrmChatDetail'),
    // The screen's name comes from the notification, and `fits` has made sure that it includes
    // `HrmChatDetail`.
    route: ({ data }) => String(data.dataRoute),
    // The chat gets other names than the data has: `roomName` becomes `nameRoom`, `idGroup`
    // becomes `roomID`.
    params: ({ roomName, idGroup, countMember }) => ({ nameRoom: roomName, roomID: idGroup, countMember }),
    delay: 500,
  },
  {
    place: 95,
    fits: has('HRM_'),
    route: 'Hrm',
    params: ({ dataRoute }) => ({ data: { dataRoute } }),
    delay: 1000,
  },
  { place: 150, fits: has('TECH_'), route: 'TechnologyMainMenu', params: () => ({ data: {} }), delay: 500 },
  { place: 160, fits: has('GTNS'), route: 'GT_NS', params: referral, delay: 200 },
  { place: 170, fits: has('QAL_ADD'), route: qaLeaderCheck, params: record, delay: 500 },
  {
    place: 180,
    fits: has('QAL_INENDLINE_ADD'),
    route: 'QALeaderRepairList_InEndLine',
    params: record,
    delay: 500,
  },
  { place: 200, fits: is('LAB'), route: 'LabTestDetail', params: record, delay: 500 },
  { place: 210, fits: has('FINAL_FAIL'), route: 'PreFinalDetailView', params: inspection, delay: 200 },
  {
    place: 240,
    fits: is('CUSTOMER_FOLLOW'),
    route: 'CustomerInOutDetail',
    params: fields('id_TheoDoi'),
    delay: 500,
  },
  { place: 250, fits: is('device', 'device_repair'), route: 'YeuCau_SuaChua', delay: 500 },
  { place: 260, fits: is('gembaWalk'), route: 'GembaWalkDetail', params: fields('id') },
  { place: 280, fits: is('SAFETY_BOOK'), route: 'SafetyBook', params: record, delay: 500 },
  { place: 290, fits: is('evaluation5S'), route: 'Audit5SErrorDetail', params: error5S, delay: 500 },
];

/**
 * Tells a check still at 0 from one at 1, which has a result to show. The comparison is strict:
 * with another value, a missing one or the text '0', there is no route.
 */
const restroomCheck: NotificationRule['route'] = ({ data: { da_KiemTra } }) => {
  if (da_KiemTra === 0) return 'EvaluationDetailWC';
  return da_KiemTra === 1 ? 'EvaluationDetailResultWC' : undefined;
};

/**
 * Its places are apart from those of `push`: 80 is the surveys there and `device` here. Delays and
 * tests differ too, so a rule can't be copied from one list to the other unread.
 */
const list: NotificationRule[] = [
  {
    place: 10,
    fits: is('vbnb'),
    route: 'DocumentDetails',
    // Narrows the data to two fields, where the push rule hands on all of it.
    params: ({ id, trichDan }) => ({ data: { id, trichDan } }),
  },
  { place: 20, fits: is('VAN_PHONG_SO'), route: 'VanPhongSo', params: officeDocument, delay: 200 },
  {
    place: 40,
    fits: is('meeting'),
    route: 'DetailBookingMeetingRoom',
    params: ({ id, roomID, noiDung }) => ({ dataMeeting: { id, roomID, noiDung } }),
  },
  {
    place: 50,
    fits: is('dryer'),
    route: 'DryerCheckItem',
    params: fields('id_ViTri', 'maChiNhanh', 'id_LoSay'),
  },
  { place: 60, fits: is('WC'), route: restroomCheck, params: fields('id_KiemTra') },
  { place: 70, fits: is('tintucComment'), route: 'NewsDetail', params: news },
  { place: 80, fits: is('device'), route: 'YeuCau_SuaChua' },
  { place: 100, fits: is(...IDEAS), route: 'IdeasDetail', params: ({ id }) => ({ idea: { id_Ytuong: id } }) },
  { place: 110, fits: is(...SURVEYS), route: 'Survey' },
  {
    place: 120,
    fits: has('HRM_'),
    route: 'Hrm',
    // Passes `maNS` as well, which the push rule leaves out.
    params: ({ maNS, dataRoute }) => ({ data: { maNS, dataRoute } }),
  },
  {
    place: 130,
    fits: has('IDEA_V2'),
    route: 'Ideas2',
    params: ({ filter_id }) => ({ data: { filter_id } }),
  },
  { place: 170, fits: has('GTNS'), route: 'GT_NS', params: referral, delay: 500 },
  { place: 180, fits: has('QAL_ADD'), route: qaLeaderCheck, params: record, delay: 500 },
  {
    place: 190,
    fits: has('QAL_INENDLINE_ADD'),
    route: 'QALeaderRepairList_InEndLine',
    params: record,
    delay: 500,
  },
  { place: 200, fits: is('LAB'), route: 'LabTestDetail', params: record, delay: 200 },
  { place: 210, fits: is('FINAL_FAIL'), route: 'PreFinalDetailView', params: inspection, delay: 100 },
  {
    place: 250,
    fits: is('CUSTOMER_FOLLOW'),
    route: 'CustomerInOutDetail',
    params: fields('id_TheoDoi'),
    delay: 200,
  },
  { place: 260, fits: is('gembaWalk'), route: 'GembaWalkDetail', params: fields('id') },
  { place: 280, fits: has('SAFETY_BOOK'), route: 'SafetyBook', params: record, delay: 500 },
  { place: 290, fits: has('evaluation5S'), route: 'Audit5SErrorDetail', params: error5S },
];

export const notifications: NotificationRules = { push, list };
