import { rebaseCriteria } from '@/components/criteria/rebase';
import dayjs from '@/utils/dates';

import { badgeByClass, badgeByPoints, EvaluationColor } from './classes';
import { isAllIn, turned } from './picked';
import { monthsOf, overAllMonths, overAuditedMonths, overAudits, ranked, ratesOf, rateText } from './rates';
import {
  fixedRows,
  fixEntries,
  photosTaken,
  pointsToSend,
  scoredRows,
  scoreEntries,
  scoreOf,
  tallyOf,
  validateScore,
} from './scores';
import { buttonsFor } from './steps';
import { auditDetail, auditFix, type AuditMode, auditPlan, type ScoredCriterion } from './types';
import { isVersionSaved } from './useReadyRows';

test.each<
  [plan: number, result: number, set: number | undefined, mode: AuditMode, rights: string, buttons: string[]]
>([
  [0, 0, undefined, 'plan', 'update', ['Chọn tiêu chí', 'Xoá KH']],
  [0, 0, 1, 'plan', 'update approve', ['Trình duyệt KH', 'Xoá KH']],
  [1, 0, 1, 'plan', 'update approve', ['Phê duyệt KH']],
  [3, 0, 1, 'plan', 'approve', ['Phê duyệt KH']],
  [4, 0, 1, 'plan', 'approve', ['Huỷ PD KH']],
  [4, 1, 1, 'plan', 'update approve', []],
  [4, 0, 1, 'evaluate', 'update approve', ['Cập nhật điểm', 'Trình duyệt KQ']],
  [4, 1, 1, 'evaluate', 'update approve', ['Cập nhật điểm', 'Phê duyệt KQ']],
  [4, 3, 1, 'evaluate', 'update approve', ['Cập nhật điểm', 'Phê duyệt KQ']],
  [7, 4, 1, 'evaluate', 'update approve', ['Huỷ PD KQ']],
  [7, 4, 1, 'evaluate', 'update', []],
])(
  'plan %i and result %i, set %s: %s for %s',
  (trangThaiKeHoach, trangThaiThucTe, idBoTieuChi, mode, rights, labels) => {
    const plan = { ...auditPlan, idThucTe: 5, idBoTieuChi, trangThaiKeHoach, trangThaiThucTe };
    const may = { update: rights.includes('update'), approve: rights.includes('approve') };
    expect(buttonsFor(plan, mode, may).map(({ label }) => label)).toEqual(labels);
  },
);

test('offers actions by the state alone if plans are created with their criteria', () => {
  const labelsIn = (trangThaiKeHoach: number) =>
    buttonsFor({ ...auditPlan, trangThaiKeHoach }, 'plan', { update: true, approve: false, whole: true }).map(
      ({ label }) => label,
    );
  expect([0, 4].map(labelsIn)).toEqual([['Trình duyệt KH', 'Xoá KH'], []]);
});

test('the class colour follows the rate, and there is none where nothing could be reached', () => {
  const scale = { diemA_BoTieuChi: 90, diemB_BoTieuChi: 80, diemC_BoTieuChi: 70 };
  const colorOf = (tongDiem: number, tongDiem_BoTieuChi = 50) =>
    badgeByPoints({ ...scale, tongDiem, tongDiem_BoTieuChi, xepLoai: 'B' }).color;
  const { colorClassA, colorClassB, colorClassC, colorClassD } = EvaluationColor;
  expect([45, 44, 35, 34].map(points => colorOf(points))).toEqual([
    colorClassA,
    colorClassB,
    colorClassC,
    colorClassD,
  ]);
  expect(colorOf(0, 0)).toBeUndefined();
  // By its letter, where the back end names one.
  const badgeOf = (xepLoai: string) =>
    badgeByClass({ ...scale, tongDiem: 45, tongDiem_BoTieuChi: 50, xepLoai });
  expect(['B', 'E', ''].map(badgeOf)).toEqual([
    { xepLoai: 'B', color: colorClassB },
    { xepLoai: 'E', color: colorClassD },
    { xepLoai: 'A', color: colorClassA },
  ]);
});

test('criteria not scored yet count as passed, and a photo alone is refused', () => {
  const [criterion] = auditDetail.criterias;
  const [open, failed, other] = scoredRows({
    ...auditDetail,
    images: [],
    criterias: [10, 5, 5].map((diemChuan, tieuChi_ID) => ({
      ...criterion,
      tieuChi_ID,
      diemChuan,
      diemThucHien: undefined,
      tenFile: undefined,
      capDoRuiRo: tieuChi_ID + 1,
    })),
  });
  const scored = [open, { ...failed, ...scoreOf(failed, false) }, { ...other, ...scoreOf(other, false) }];
  expect(scored[1]).toMatchObject({ khongDat: true, diemThucHien: 0 });
  expect(scoreOf(scored[1], true)).toEqual({ khongDat: false, diemThucHien: 5, hanKhacPhuc: '' });
  // A failed criterion with an unknown risk level still counts as failed.
  expect(tallyOf(scored)).toEqual({ rate: 50, failed: 2, white: 0, yellow: 0, red: 1 });
  expect(tallyOf([]).rate).toBe(0);

  const photographed: ScoredCriterion = { ...open, localImages: [{ id: 'a', uri: 'file:///a.jpg' }] };
  expect(validateScore(photographed)).toBeTruthy();
  expect(validateScore({ ...photographed, ...scoreOf(open, true) })).toBeUndefined();
  expect(photosTaken(photographed)).toMatchObject({
    savedImages: [{ id: 'a', saved: true }],
    localImages: [],
  });
});

test('adds or removes a section as a whole, without changing others', () => {
  const section = [{ tieuChiID: 1 }, { tieuChiID: 2 }];
  expect(turned([7], section)).toEqual([7, 1, 2]);
  expect(turned([7, 2], section)).toEqual([7]);
  expect(isAllIn([7, 2], section)).toBe(false);
});

test('counts each month with the average of its audits, or 0 without any', () => {
  const months = monthsOf({ from: dayjs('2024-11-20'), to: dayjs('2025-01-02') });
  expect(months).toEqual(['11/2024', '12/2024', '01/2025']);
  const audit = (donViID: number, ngayDanhGia: string, tyLe: number) => ({ donViID, ngayDanhGia, tyLe });
  const rates = ratesOf(
    {
      ds_donvi: ['A', 'B', 'C', 'D'].map((tenTat, donViID) => ({ donViID, tenTat, tenDonVi: tenTat })),
      ds_diem: [
        audit(0, '2024-11-04T01:00:00Z', 80),
        // The first of December in Vietnam.
        audit(1, '2024-11-30T18:00:00Z', 85),
        audit(0, '2024-11-09T01:00:00Z', 90),
        audit(3, '2025-01-09T01:00:00Z', 90),
      ],
    },
    months,
    overAllMonths,
  );
  expect(rates.lines.map(({ total, months: each }) => [total, ...each])).toEqual([
    [28.33, 85, 0, 0],
    [28.33, 0, 85, 0],
    [0, 0, 0, 0],
    [30, 0, 0, 90],
  ]);
  expect(rates.average).toMatchObject({ total: 21.67, months: [21.25, 21.25, 22.5] });
  expect(ranked(rates.lines).map(({ tenTat, place }) => `${place} ${tenTat}`)).toEqual([
    '1 D',
    '2 A',
    '2 B',
    '3 C',
  ]);
  expect([0, 85.5].map(rateText)).toEqual(['0', '85.50']);
});

test('months without audits and several audits in one count as the kind of audit has it', () => {
  // 80 and 90 in March, 70 in April, none in May.
  const months = [[80, 90], [70], []];
  expect([overAllMonths, overAuditedMonths, overAudits].map(rate => rate(months))).toEqual([
    155 / 3,
    77.5,
    80,
  ]);
  expect([overAuditedMonths([]), overAudits([[]])]).toEqual([0, 0]);
});

test('rejects more points than the criterion has, and doesn’t treat missing points as 0', () => {
  const [row] = scoredRows({ ...auditDetail, criterias: [{ ...auditDetail.criterias[0], diemChuan: 10 }] });
  const refusals = ['9.5', '10', '15'].map(diemThucHien => validateScore({ ...row, diemThucHien }));
  expect(refusals).toEqual([undefined, undefined, expect.stringContaining('Tối đa 10 điểm')]);
  expect(['7.5', '0', 0, undefined].map(pointsToSend)).toEqual([7.5, 0, 0, null]);
});

test('lets a submitted plan be scored if it needs no approval', () => {
  const rights = { update: true, approve: false, unapproved: true };
  const plan = { ...auditPlan, idThucTe: 5, idBoTieuChi: 1, trangThaiKeHoach: 1 };
  const labels = (mode: AuditMode) => buttonsFor(plan, mode, rights).map(({ label }) => label);
  expect([labels('plan'), labels('evaluate')]).toEqual([[], ['Cập nhật điểm', 'Trình duyệt KQ']]);
  expect(buttonsFor(plan, 'evaluate', { ...rights, unapproved: false })).toEqual([]);
});

test('keeps the company’s confirmation of a fix when the branch reports it as fixed too', () => {
  const fixes = (change: Partial<typeof auditFix>) =>
    fixedRows({ criteria: [{ ...auditFix, tieuChi_ID: 3, ...change }], images: [] });
  const merged = rebaseCriteria(
    { rows: fixes({ tinhTrangChiNhanh: 1, cachKhacPhuc: 'Thay đèn' }), baseVersions: [{ rows: fixes({}) }] },
    fixes({ tinhTrangCongTy: 1, cachKhacPhuc: 'Chờ đèn' }),
    {
      idOf: ({ tieuChi_ID }) => tieuChi_ID,
      titleOf: () => 'Đèn',
      entries: fixEntries,
      photos: ['localImages'],
    },
  );
  expect(merged).toEqual({
    rows: fixes({ tinhTrangChiNhanh: 1, tinhTrangCongTy: 1, cachKhacPhuc: 'Thay đèn' }),
    replaced: ['Đèn: Khắc phục "Chờ đèn"'],
  });
});

test('counts a criterion without a response as saved if the reloaded one has more of it than its photo', () => {
  const [before] = scoredRows({ ...auditDetail, images: [] });
  const failed = { ...before, khongDat: true };
  const isSaved = (sent: ScoredCriterion, stored: ScoredCriterion) =>
    isVersionSaved({ ...sent, localImages: [{ id: 1, uri: 'a.jpg' }] }, before, stored, scoreEntries);
  expect([isSaved(failed, failed), isSaved(failed, before), isSaved(before, before)]).toEqual([
    true,
    false,
    false,
  ]);
});
