/*
 * Pins down the rules of inspection rounds and shipments without any screen or back end: verdicts,
 * checks before saving, the records that are sent, and the merging of one user's entries with what
 * was saved meanwhile. Most cases start from the default records in `types` and change just the
 * fields that matter. The merge tests pass three things: what the user holds, the versions known
 * from loading or from unconfirmed saves, and what is stored now. The messages are compared as
 * text, so rewording one in the code means changing it here too.
 */
import { configToStore, createInitList_preFinal, readConfig } from './checklist';
import { roundOnNewest } from './newest';
import { saveRecord } from './record';
import { hurdlesOf, newForm, type RoundForm, sampleFigures, validateEdit, withDefect } from './round';
import {
  linesOf,
  newestShipments,
  newShipment,
  validateLines,
  validateRemoval,
  validateShipments,
  withLines,
  withStored,
} from './shipments';
import {
  type PreFinalDefect,
  preFinalPlan,
  roundDetail,
  sampleSize,
  shipmentPOLine,
  type ShipmentRound,
  shipmentRound,
  storedConfig,
  storedDefect,
  storedRound,
} from './types';
import { defectsOf, FAILED, PASSED, storedVerdict, ticked, verdictOf } from './verdict';

/**
 * Limits for the verdict cases: 2 major and 4 minor defects. The critical limit stays at its
 * default, which the cases below expect to be 0.
 */
const sample = { ...sampleSize, num_SoLoiChoPhep_LoiChinh: 2, num_SoLoiChoPhep_LoiPhu: 4 };
/**
 * A ticked defect; the counts are critical, major and minor, in this order.
 */
const defect = (ma_Loi: string, loiNghiemTrong = 0, loiChinh = 0, loiPhu = 0): PreFinalDefect => ({
  ...storedDefect,
  ma_Loi,
  loiNghiemTrong,
  loiChinh,
  loiPhu,
  isError: true,
});
const detail = { ...roundDetail, Load_DuLieu: [], LoadReportConfig: { ...storedConfig, listCheck: [] } };

// Counts are added up over all codes before they are compared. Major defects of 1 + 1 = 2 meet the
// limit of 2 and pass, while 2 + 1 = 3 fail. One severity above its limit is enough, as 5 minor
// defects against 4 show. Unticked defects don't count, even if they still carry numbers.
test.each<[what: string, defects: PreFinalDefect[], verdict: number]>([
  ['nothing', [], PASSED],
  ['as many as allowed', [defect('A', 0, 1, 4), defect('B', 0, 1)], PASSED],
  ['one major too many, over several codes', [defect('A', 0, 2), defect('B', 0, 1)], FAILED],
  ['a critical one where none may be', [defect('A', 1)], FAILED],
  ['minor ones alone', [defect('A', 0, 0, 5)], FAILED],
  ['defects that were taken back', [ticked(defect('A', 3, 3, 9))], PASSED],
  ['counts of defects that are not ticked', [{ ...defect('A', 1), isError: false }], PASSED],
])('the verdict on %s', (_, defects, verdict) => {
  expect(verdictOf(defects, sample)).toBe(verdict);
});

// The number wins wherever there is one, so 0 means failed although the text says "true". Only
// without a number is the text read, regardless of case, and an empty text passes. An unfamiliar
// number such as 3 is handed on unchanged.
test('reads a verdict from its number, or from its text if an older round has none', () => {
  expect(
    [
      { kq_KiemTra: 0, ketQua_KiemTra: 'true' },
      { kq_KiemTra: undefined, ketQua_KiemTra: 'False' },
      { kq_KiemTra: undefined, ketQua_KiemTra: '' },
      { kq_KiemTra: 3, ketQua_KiemTra: '' },
    ].map(storedVerdict),
  ).toEqual([FAILED, FAILED, PASSED, 3]);
});

// 3 of 50 failed: 47 are good and the rate is 3 / 50 = 6 %. 1 of 30 gives 3.33, rounded to two
// decimals. With an empty sample both figures are 0, so there is neither a negative count nor a
// division by zero.
test.each([
  ['0', '0', 0, 0],
  ['50', '3', 47, 6],
  ['30', '1', 29, 3.33],
  ['', '2', 0, 0],
])('a sample of "%s" with "%s" failed', (soLuong_Mau, soLuong_KhongDat, soLuong_Dat, tyLe_Loi) => {
  expect(sampleFigures({ soLuong_Mau, soLuong_KhongDat })).toEqual({ soLuong_Dat, tyLe_Loi });
});

/**
 * A form that passes each check and leaves only the final question. The sample of 10 is what makes
 * 12 failed pieces too many below, and the description is filled in because a round without one is
 * refused.
 */
const round: RoundForm = {
  ...newForm(detail, [], { ...sample, num_SLLayKiem: 10 }),
  reportConfig: { ...readConfig(detail.LoadReportConfig), moTa: 'Đạt' },
};
const sizes = { planned: 100, shipped: 100, day: '2026-12-24' };

// Only the first hurdle is compared, so the rows also fix the order of the checks. The missing
// count is combined with 101 shipped of 100 planned and must be reported first; that excess in
// turn comes before 12 failed of 10 taken. An empty total of cartons counts as unknown, not as 0,
// so it raises no objection.
test.each<[what: string, shipped: number, change: Partial<RoundForm>, first: string]>([
  ['nothing amiss', 100, {}, 'Bạn có chắc chắn với kết quả không?'],
  ['no count', 101, { soLuong_KhongDat: '' }, 'Chưa nhập số lượng sản phẩm không đạt!'],
  ['more shipped than planned', 101, { soLuong_KhongDat: '12' }, 'Số lượng xuất nhiều hơn'],
  ['more failed than taken', 100, { soLuong_KhongDat: '12' }, 'Số lượng không đạt không được nhiều hơn'],
  ['some failed of none', 100, { soLuong_Mau: '', soLuong_KhongDat: '1' }, 'Số lượng không đạt không được'],
  ['none failed of none', 100, { soLuong_Mau: '' }, 'Bạn có chắc chắn'],
  ['too many cartons', 100, { soLuong_Thung: '4', soLuong_Thung_LayKiem: '5' }, 'Số lượng thùng kiểm'],
  ['cartons of an unknown total', 100, { soLuong_Thung_LayKiem: '5' }, 'Bạn có chắc chắn'],
])('before a round with %s is saved', (_, shipped, change, first) => {
  expect(hurdlesOf({ ...round, ...change }, { ...sizes, shipped })[0].message).toContain(first);
});

test('never saves a round without a description or a day, whatever the user answers', () => {
  // A hurdle with `asks` is a question that the user may confirm; one without it stops the save.
  const refusals = (form: RoundForm, day: string) =>
    hurdlesOf(form, { ...sizes, day }).filter(({ asks }) => !asks).length;
  expect(refusals(round, '2026-12-24')).toBe(0);
  // A description of blanks counts as missing. Both refusals are listed, not just the first.
  expect(refusals({ ...round, reportConfig: { ...round.reportConfig, moTa: ' ' } }, '')).toBe(2);
});

// `false` means that the round may be edited; otherwise the result is the message for the user.
test('only the newest round can be changed', () => {
  expect(validateEdit(3, { lanKiemTra: 2 })).toBe('Đã có kiểm tra lần 3, không được sửa lần kiểm 2');
  expect(validateEdit(3, { lanKiemTra: 3 })).toBe(false);
});

// A is saved and gets unticked, B is ticked without a count, and C is ticked with one minor
// defect. A must still be sent, with zeros and no location, because leaving it out wouldn't tell
// the back end that it is gone. B has neither an ID nor a count and is dropped.
test('sends counts of 0 for a saved defect that was removed from a round', () => {
  const stored = defectsOf([
    { ...storedDefect, ma_Loi: 'A', kiemTra_HoanThien_ID: 7, ma_ViTri: '2', loiChinh: 3 },
    { ...storedDefect, ma_Loi: 'B' },
    { ...storedDefect, ma_Loi: 'C' },
  ]);
  const about = { plan: preFinalPlan, shipment: preFinalPlan, sample, daNgayKiem: '2026-12-24', sTen_QC: '' };
  let form: RoundForm = { ...round, defects: stored, iKQ_KiemTra: FAILED };
  // Each change starts from the form that the previous one returned, since `withDefect` gives back
  // only the changed fields. These include the verdict: it begins as `FAILED` and ends as
  // `PASSED`, with 1 minor defect of 4 allowed.
  form = { ...form, ...withDefect(form, ticked(stored[0]), sample) };
  form = { ...form, ...withDefect(form, ticked(stored[1]), sample) };
  form = { ...form, ...withDefect(form, { ...ticked(stored[2]), loiPhu: 1 }, sample) };
  const corrected = saveRecord(form, { ...about, stored: { ...storedRound, kiemTra_HoanThien_ID: 7 } });
  expect(corrected).toMatchObject({ bThem: false, bSua: true, kiemTra_HoanThien_ID: 7, iKQ_KiemTra: PASSED });
  expect(corrected.listLoi).toEqual([
    { bTonTai: true, ma_Loi: 'A', ma_ViTri: '', loiNghiemTrong: 0, loiChinh: 0, loiPhu: 0 },
    { bTonTai: false, ma_Loi: 'C', ma_ViTri: '', loiNghiemTrong: 0, loiChinh: 0, loiPhu: 1 },
  ]);
  // A new round has no ID yet.
  const added = saveRecord(form, about);
  expect(added).toMatchObject({ bThem: true, kiemTra_HoanThien_ID: 0, ma_TaiLieu: '0' });
});

test('saves only points of the checklist that didn’t pass, and restores the others as passed', () => {
  // The third point has no saved name, so reading must fill it in from the checklist. "none"
  // stands for a point that was not judged and becomes `null`, which differs from `false`.
  const stored = {
    ...storedConfig,
    listCheck: [
      { id: 3, name: '', isSelected: 'false' },
      { id: 7, name: 'Phối cỡ', isSelected: 'none' },
    ],
  };
  const read = readConfig(stored);
  expect(read.listCheck.map(({ isSelected }) => isSelected)).toEqual(
    createInitList_preFinal().map(({ id }) => (id === 3 ? false : id === 7 ? null : true)),
  );
  expect(configToStore(read).listCheck).toEqual([
    { id: 3, name: 'Trọng lượng tịnh', isSelected: 'false' },
    { id: 7, name: 'Phối cỡ', isSelected: 'none' },
  ]);
});

const order = { maChiNhanh: '01', maHang_ID: 1, po: 'PO' };
/**
 * `soLuong` is the quantity on offer, the upper limit for what may be typed.
 */
const line = (iD_ThongTinPO: string, soLuong: number, ngay_XuatHang = '') => ({
  ...shipmentPOLine,
  iD_ThongTinPO,
  pO_No: `PO-${iD_ThongTinPO}`,
  soLuong1: 100,
  soLuong,
  ngay_XuatHang,
});

test('restores the lines of a reopened shipment, and rejects quantities above what is offered', () => {
  const offered = [line('1', 100, '2026-03-05'), line('2', 50, '2026-03-10'), line('3', 0)];
  const first = { ...newShipment(order), iD_ThongTinPO: '2', soLuongPO: '30' };
  const lines = linesOf(first, offered);
  expect(lines.map(({ isSelected, typed }) => [isSelected, typed])).toEqual([
    [false, '100'],
    [true, '30'],
    [false, '0'],
  ]);
  const both = withLines(first, [{ ...lines[0], isSelected: true, typed: '1.5' }, ...lines.slice(1)]);
  expect(both).toMatchObject({
    pO_No: 'PO-1, PO-2',
    iD_ThongTinPO: '1, 2',
    soLuongPO: '1.5, 30',
    soLuong: 31.5,
    ngayXuatHang: '2026-03-10',
  });
  // The limit is inclusive: 100 of 100 is accepted and 101 refused. An empty field counts as 0,
  // and a line that isn't selected doesn't count as a choice.
  const refusalOf = (typed: string, isSelected = true) => validateLines([{ ...lines[0], isSelected, typed }]);
  expect([refusalOf('100'), refusalOf('101'), refusalOf(''), refusalOf('5', false)]).toEqual([
    undefined,
    'Số lượng kiểm không được vượt số lượng list xuất',
    'Số lượng phải lớn hơn 0',
    'Không có PO nào được chọn',
  ]);
});

test('keeps unsaved changes when the shipments are reloaded', () => {
  const stored = [1, 2, 3].map(lanXuat => ({ ...shipmentRound, lanXuat, soLuong: 10 }));
  const added = newShipment(order);
  const [one, two, three] = withStored([], stored);
  // Shipments 2 and 3 are both marked as edited, but only 1 and 2 are still stored after the
  // reload. The 25 typed for shipment 2 survives, shipment 3 disappears despite its mark, and the
  // new one stays because its number is still 0.
  const held = [one, { ...two, soLuong: 25, isEdit: 1 }, { ...three, isEdit: 1 }, added];
  expect(withStored(held, stored.slice(0, 2)).map(({ lanXuat, soLuong }) => [lanXuat, soLuong])).toEqual([
    [1, 10],
    [2, 25],
    [0, 0],
  ]);
  expect(validateShipments(held, 100)).toBe('Chưa chọn #PO cần kiểm tra !');
  // Three shipments of 10 make 30, which may equal the limit but not exceed it.
  expect([30, 29].map(most => validateShipments(withStored([], stored), most))).toEqual([
    undefined,
    'Tổng số lượng các lần xuất lớn hơn số lượng xuất',
  ]);
  // The second argument is the shipment that is open. Neither the first shipment nor the open one
  // can be removed; a new, unsaved one can.
  expect([one, three, two, added].map(round => validateRemoval(round, 3))).toEqual([
    'Không được xóa lần xuất 1',
    'Bạn đang vào lần xuất 3 Yêu cầu vào lần xuất cao hơn để xóa',
    undefined,
    undefined,
  ]);
});

// The user has changed the lines of shipment 2 and a colleague the days of both. The day of the
// user's line equals the one loaded, so it isn't a change by the user, and the colleague's 9 March
// wins in both shipments.
test('merges the changes of two people who have edited different fields of a shipment', async () => {
  const stored = [1, 2].map(lanXuat => ({ ...shipmentRound, lanXuat, ngayXuatHang: '2026-03-01' }));
  const from = withStored([], stored);
  const own = [
    from[0],
    withLines(from[1], [{ ...line('7', 30, '2026-03-01'), isSelected: true, typed: '30' }]),
  ];
  const now = stored.map(round => ({ ...round, ngayXuatHang: '2026-03-09' }));
  const sent = await newestShipments(own, [from], now);
  expect(
    sent.map(({ iD_ThongTinPO, soLuong, ngayXuatHang }) => [iD_ThongTinPO, soLuong, ngayXuatHang]),
  ).toEqual([
    ['', 0, '2026-03-09'],
    ['7', 30, '2026-03-09'],
  ]);
});

// Two new shipments, "2" and "3", were sent but never confirmed. The back end has stored them in
// the opposite order, as 3 and 2, so position can't be used to match them.
test('updates new shipments that were saved without a response, instead of adding them again', async () => {
  const shipment = (lanXuat: number, iD_ThongTinPO: string) => ({
    ...shipmentRound,
    lanXuat,
    iD_ThongTinPO,
    soLuongPO: '10',
  });
  const begun = withStored([], [shipment(1, '1')]);
  const tried = ['2', '3'].map(id => ({ ...newShipment(order), ...shipment(0, id) }));
  const later = { ...newShipment(order), ...shipment(0, '4') };
  const stored = [shipment(1, '1'), shipment(2, '3'), shipment(3, '2')];
  const linesOfAll = (all: ShipmentRound[]) =>
    all.map(({ lanXuat, iD_ThongTinPO, soLuongPO }) => [lanXuat, iD_ThongTinPO, soLuongPO]);
  // The user corrects an unconfirmed shipment before the list has been reloaded.
  const held = [...begun, { ...tried[0], soLuongPO: '7' }, tried[1], later];
  // Shipment "2" must receive the number 3 and keep the corrected 7, although 10 is stored. "4"
  // was not part of the attempt and keeps the number 0, so it will be added.
  expect(linesOfAll(await newestShipments(held, [begun, [...begun, ...tried]], stored))).toEqual([
    [1, '1', '10'],
    [3, '2', '7'],
    [2, '3', '10'],
    [0, '4', '10'],
  ]);
  // Reading puts the shipments in stored order, whereas sending above keeps the order of the
  // user's list.
  const read = withStored(held, stored, [begun, [...begun, ...tried]]);
  expect(linesOfAll(read)).toEqual([
    [1, '1', '10'],
    [2, '3', '10'],
    [3, '2', '7'],
    [0, '4', '10'],
  ]);
  // A new shipment that was never sent stays separate, even if it equals a saved one.
  const twin = { ...newShipment(order), ...shipment(0, '3') };
  // No sent versions are passed here, so nothing links the twin to stored shipment 2: four
  // shipments and the twin make 5.
  expect(withStored([...read, twin], stored)).toHaveLength(5);
  expect(linesOfAll(withStored([...begun, ...tried, later], stored, [[...begun, ...tried]]))).toEqual([
    [1, '1', '10'],
    [2, '3', '10'],
    [3, '2', '10'],
    [0, '4', '10'],
  ]);
});

test('merges colleagues’ changes into a corrected round, and names those that it replaces', () => {
  const paper = (duongDan_File: string) => ({ duongDan_File, ten_File: 'a.jpg', fileType: 'image/jpeg' });
  const begun = { ...round, documents: [paper('1'), paper('2')] };
  const own = { ...begun, ghiChu: 'Thùng 9', noiKiemTra: 2, documents: [paper('2'), paper('file:///3')] };
  const newest = {
    ...begun,
    ghiChu: 'Thùng 3',
    soLuong_Thung: '40',
    documents: [paper('1'), paper('2'), paper('4')],
  };
  // The user removed document 1 and added 3, a colleague added 4: 2, 4 and 3 remain. The
  // colleague's 40 cartons are taken over because the user left that group alone. Both changed the
  // note, so the user's wins and the lost one is reported.
  expect(roundOnNewest(own, [begun], newest)).toEqual({
    round: { ...own, soLuong_Thung: '40', documents: [paper('2'), paper('4'), paper('file:///3')] },
    replaced: ['Ghi chú "Thùng 3"'],
  });

  // The user's own unconfirmed save doesn't count as a colleague's change, even though it gave the defect an
  // ID.
  const found = (counts: number, id: number) => [{ ...defect('A', 0, counts), kiemTra_HoanThien_ID: id }];
  // The unconfirmed save had 2 defects and a note; the user has since set the count to 1 and
  // cleared the note. The stored defect differs from the attempt only by its ID 7, which must be
  // adopted without reporting a conflict.
  const tried = { ...begun, ghiChu: 'Thùng 9', defects: found(2, 0) };
  const right = { ...tried, ghiChu: '', defects: found(1, 0) };
  expect(roundOnNewest(right, [begun, tried], { ...tried, defects: found(2, 7) })).toEqual({
    round: { ...right, defects: found(1, 7) },
    replaced: [],
  });
  // Documents, whose URLs change with each save, are treated alike: one that the user has removed since stays
  // removed.
  const papers = (folder: string) =>
    [1, 2].map(name => ({ ...paper(`${folder}/${name}`), ten_File: `${name}` }));
  // The same two files before and after the upload: equal names, different URLs.
  const [lost, stored] = [papers('file://'), papers('office')];
  const without = { ...begun, documents: lost.slice(1) };
  const now = { ...begun, documents: stored };
  expect(roundOnNewest(without, [begun, { ...begun, documents: lost }], now).round.documents).toEqual(
    stored.slice(1),
  );
});
