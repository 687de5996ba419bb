/*
 * Simulates audits from plan to follow-up. `plannedAudits` builds a separate set of audits per
 * caller and returns the functions that its endpoints need. Plan and result are one object with
 * two IDs and two statuses, so a step on one is visible in the other. The usual order is create,
 * choose criteria, submit and approve the plan, score, submit and approve the result, then fix
 * what failed; the table `steps` and the checks in each function enforce it. Marks aren't stored
 * but calculated from the scores whenever they are needed.
 */
import type * as app from '@/features/audits/auditPlans/types';

import { units } from '../../company';
import { moment, today } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';
import { keep } from '../../uploads';
import { type CriteriaSet, criteriaSets } from './criteria';

interface Score {
  /**
   * Null means that no points were entered; the mark then follows from `khongDat`, as full points
   * or 0.
   */
  diemThucHien: number | null;
  khongDat: boolean;
  hanKhacPhuc: string | null;
  ghiChu: string;
  photo?: Photo;
  /**
   * Follow-up of a failed criterion. A `tinhTrangCN` other than 0 makes it count as fixed in the
   * list of failed audits.
   */
  fix: { cachKhacPhuc: string; tinhTrangCN: number; tinhTrangCT: number; photo?: Photo };
}

interface Photo {
  id: number;
  path: string;
}

/**
 * A plan and its result in one record, found by either ID.
 */
interface Audit {
  idKeHoach: number;
  idThucTe: number;
  /** True if the result has an ID that is returned. */
  isScored: boolean;
  donViID: number;
  tuNgay: string;
  denNgay: string;
  /**
   * Missing until criteria are chosen. Without it no workflow step is possible.
   */
  set?: CriteriaSet;
  /** Criteria that were chosen from the set. */
  criteria: CriteriaSet['criteria'];
  /**
   * By criterion ID. A criterion without an entry hasn't been scored and counts as passed.
   */
  scores: Map<number, Score>;
  /** Additional photos; each score also has one of its own. */
  images: app.AuditImage[];
  /**
   * 0 is new, 1 submitted, 3 cancelled, 4 approved, and 7 means that the result has been approved
   * as well.
   */
  trangThaiKeHoach: number;
  /**
   * 0 is open, 1 submitted, 3 approval withdrawn, 4 approved. Audits without approval end at 1.
   */
  trangThaiThucTe: number;
}

/** A day of this month or an earlier one. */
function dayOf(monthsAgo: number, dayOfMonth: number) {
  const [, month, year] = today();
  // `Date.UTC` accepts months below 0: in January, two months ago is month -2, which is November
  // of the previous year. 01:00 UTC is 08:00 in Vietnam, so the day is the same in both.
  return new Date(Date.UTC(year, month - 1 - monthsAgo, dayOfMonth, 1)).toISOString();
}

const [quality] = criteriaSets;
/**
 * Only a template. It is copied for each score, because removing a photo modifies the `fix` object
 * in place.
 */
const notFixed = { cachKhacPhuc: '', tinhTrangCN: 0, tinhTrangCT: 0 };

/** Scores in which all criteria have passed except for these, given by their position in the set. */
const scoresBut = (failed: number[]) =>
  new Map(
    quality.criteria.map(({ tieuChiID, diemChuan }, index): [number, Score] => {
      const khongDat = failed.includes(index);
      return [
        tieuChiID,
        {
          khongDat,
          diemThucHien: khongDat ? 0 : diemChuan,
          hanKhacPhuc: null,
          fix: { ...notFixed },
          ghiChu: khongDat ? 'Không có ghi chép của hai tuần gần đây' : '',
        },
      ];
    }),
  );

/**
 * `unit` is a position in `units`, and `failed` has positions in the criteria set, not IDs.
 * Leaving `failed` out means that nothing was scored, whereas an empty list would mean that
 * everything passed.
 */
type Seed = [monthsAgo: number, unit: number, plan: number, result: number, failed?: number[]];
const seeds: Seed[] = [
  [0, 0, 0, 0],
  [0, 1, 1, 0],
  [0, 2, 4, 0],
  [0, 0, 4, 1, [2]],
  [1, 0, 7, 4, [1, 4]],
  [1, 1, 7, 4, [3, 4, 7]],
  [1, 1, 7, 4, [6]],
  [2, 0, 7, 4, [8]],
  [2, 2, 7, 4, [0, 1, 7]],
];

/**
 * The fourth seed gets plan ID 4 and result ID 1004. The first seed has no criteria set, so it
 * shows a plan for which criteria still have to be chosen.
 */
const seeded = (
  [monthsAgo, unit, trangThaiKeHoach, trangThaiThucTe, failed]: Seed,
  index: number,
): Audit => ({
  idKeHoach: index + 1,
  idThucTe: 1001 + index,
  donViID: units[unit].donViID,
  isScored: true,
  images: [],
  tuNgay: dayOf(monthsAgo, 3 + 2 * index),
  denNgay: dayOf(monthsAgo, 4 + 2 * index),
  trangThaiKeHoach,
  trangThaiThucTe,
  set: index ? quality : undefined,
  criteria: index ? quality.criteria : [],
  scores: failed ? scoresBut(failed) : new Map(),
});

type State = Pick<Audit, 'trangThaiKeHoach' | 'trangThaiThucTe'>;

/** Steps in an audit's workflow: the condition for each, and the new status. */
const steps = {
  submitPlan: [({ trangThaiKeHoach }: State) => trangThaiKeHoach === 0, { trangThaiKeHoach: 1 }],
  approvalPlan: [({ trangThaiKeHoach }: State) => [1, 3].includes(trangThaiKeHoach), { trangThaiKeHoach: 4 }],
  cancelPlan: [
    ({ trangThaiKeHoach, trangThaiThucTe }: State) =>
      trangThaiKeHoach === 4 && [0, 3].includes(trangThaiThucTe),
    { trangThaiKeHoach: 3 },
  ],
  submitResult: [
    ({ trangThaiKeHoach, trangThaiThucTe }: State) => trangThaiKeHoach === 4 && trangThaiThucTe === 0,
    { trangThaiThucTe: 1 },
  ],
  approvalResult: [
    ({ trangThaiKeHoach, trangThaiThucTe }: State) =>
      trangThaiKeHoach === 4 && [1, 3].includes(trangThaiThucTe),
    { trangThaiThucTe: 4, trangThaiKeHoach: 7 },
  ],
  cancelResult: [
    ({ trangThaiThucTe }: State) => trangThaiThucTe === 4,
    { trangThaiThucTe: 3, trangThaiKeHoach: 4 },
  ],
} satisfies Record<string, [fits: (audit: State) => boolean, becomes: Partial<State>]>;

const tooLate = () => new Refusal(409, 'AUDIT_409', 'Kế hoạch đã được xử lý, vui lòng tải lại');

const monthOf = (date: string) => {
  // Shifts the time by 7 hours so that the UTC fields show the Vietnamese date: 18:00 UTC on 31
  // March is already 1 April there and counts as April.
  const [year, month] = new Date(Date.parse(date) + 7 * 3_600_000).toISOString().split('-').map(Number);
  return { year, month };
};

interface Ways {
  /** Offset that is added to the IDs of the plans and results. */
  above?: number;
  /** Plans are created together with their criteria, and only get a result when they are scored. */
  whole?: boolean;
  /** Nothing needs approval: submitting is enough. */
  unapproved?: boolean;
}

/**
 * Audits that are planned, scored, approved and followed up. Each area that uses them has its own audits and
 * addresses.
 */
export function plannedAudits(code: string, { above = 0, whole = false, unapproved = false }: Ways = {}) {
  // The seeds are turned into new objects for each caller, so areas can't change each other's
  // audits. Without approval, statuses are capped at 1: a finished audit with 7 and 4 becomes 1
  // and 1.
  const begun = seeds.map(seeded).map(audit => ({
    ...audit,
    idKeHoach: above + audit.idKeHoach,
    idThucTe: above + audit.idThucTe,
    ...(whole && { set: quality, criteria: quality.criteria, isScored: audit.scores.size > 0 }),
    ...(unapproved && {
      trangThaiKeHoach: Math.min(audit.trangThaiKeHoach, 1),
      trangThaiThucTe: Math.min(audit.trangThaiThucTe, 1),
    }),
  }));
  const audits = records(begun, 'idKeHoach', code, 'Không tìm thấy kế hoạch đánh giá này');
  // Works on the same audits as the line above, only by result ID. Changes made through one lookup
  // are therefore visible through the other.
  const results = records(audits.all, 'idThucTe', code, 'Không tìm thấy kết quả đánh giá này');
  const sets = records(criteriaSets, 'boTieuChiID', code, 'Không tìm thấy bộ tiêu chí này');
  // One counter for the photos of scores, fixes and audits. `removePhoto` gets nothing but an ID,
  // so the three kinds must not share numbers.
  let files = above;
  /** Accepts photos as data URLs and as plain base64. */
  const keepPhoto = (data: string): Photo => {
    // Plain base64 doesn't match the pattern and is decoded as it is.
    const content = Buffer.from(data.replace(/^data:.*;base64,/, ''), 'base64');
    return { id: ++files, path: keep(new File([content], 'anh.jpg', { type: 'image/jpeg' })) };
  };

  const unitOf = ({ donViID }: Audit) => units.find(unit => unit.donViID === donViID)!;
  const sumOf = (points: number[]) => points.reduce((sum, point) => sum + point, 0);
  // Looks only at chosen criteria. Each one returned has a score, which the `!` on later lookups
  // relies on.
  const failedOf = ({ criteria, scores }: Audit) =>
    criteria.filter(({ tieuChiID }) => scores.get(tieuChiID)?.khongDat);
  const scaleOf = ({ criteria }: Audit) => ({
    tongDiem_BoTieuChi: sumOf(criteria.map(({ diemChuan }) => diemChuan)),
    diemA_BoTieuChi: 90,
    diemB_BoTieuChi: 80,
    diemC_BoTieuChi: 70,
  });
  // With no criteria the maximum is 0, and `most &&` returns that 0 instead of dividing 0 by 0.
  const rateOf = ({
    tongDiem,
    tongDiem_BoTieuChi: most,
  }: Record<'tongDiem' | 'tongDiem_BoTieuChi', number>) => most && (100 * tongDiem) / most;
  const marksOf = (audit: Audit) => {
    const scale = scaleOf(audit);
    // Criteria without a score count as passed.
    const tongDiem = sumOf(
      audit.criteria.map(({ tieuChiID, diemChuan }) => {
        const { khongDat = false, diemThucHien = null } = audit.scores.get(tieuChiID) ?? {};
        // Entered points win, even a 0 or points for a failed criterion. With criteria of 10, 20
        // and 20 points and only the first failed without points, the sum is 40 of 50, a rate of
        // 80 and so a B.
        return diemThucHien ?? (khongDat ? 0 : diemChuan);
      }),
    );
    const rate = rateOf({ ...scale, tongDiem });
    // These limits repeat the ones in `scaleOf` and have to change together with them. A plan
    // without criteria has rate 0 and gets a D.
    const xepLoai = rate >= 90 ? 'A' : rate >= 80 ? 'B' : rate >= 70 ? 'C' : 'D';
    return { ...scale, tongDiem, xepLoai };
  };
  // Approving a result moves the plan on from 4 to 7, so it's no longer under way; withdrawing
  // that approval puts it back to 4.
  const isUnderWay = ({ trangThaiKeHoach }: Audit) => trangThaiKeHoach === (unapproved ? 1 : 4);
  const isDone = ({ trangThaiThucTe }: Audit) => trangThaiThucTe === (unapproved ? 1 : 4);
  // Hides the result's ID until there is a result, for areas where it only comes with the first
  // scoring.
  const resultIdOf = ({ idThucTe, isScored }: Audit) => (isScored ? idThucTe : undefined);

  const rowOf = (audit: Audit): app.AuditPlan => ({
    ...marksOf(audit),
    idKeHoach: audit.idKeHoach,
    idThucTe: resultIdOf(audit),
    idBoTieuChi: audit.set?.boTieuChiID,
    trangThaiKeHoach: audit.trangThaiKeHoach,
    trangThaiThucTe: audit.trangThaiThucTe,
    tenDonVi: unitOf(audit).tenDonVi,
    ngayBatDau: audit.tuNgay,
    ngayKetThuc: audit.denNgay,
    soTieuChi: audit.criteria.length,
    tenChungChi: 'ISO 9001',
  });

  return {
    /** Lists plans, or in other modes results, which only approved plans have. */
    listOf: (mode: string, month: number, year: number): app.AuditPlan[] =>
      audits.all
        .filter(({ tuNgay }) => monthOf(tuNgay).month === month && monthOf(tuNgay).year === year)
        .filter(({ trangThaiKeHoach }) => mode === 'plan' || trangThaiKeHoach >= (unapproved ? 1 : 4))
        .map(rowOf),
    detailOf: (id: unknown): app.AuditDetail => {
      const audit = audits.find(id);
      const { idKeHoach, images } = audit;
      // The total appears only when the result is done; before that it would look like a final
      // mark, since unscored criteria count as passed.
      return {
        detail: {
          ...scaleOf(audit),
          idKeHoach,
          idThucTe: resultIdOf(audit),
          tongDiem: isDone(audit) ? marksOf(audit).tongDiem : undefined,
        },
        images,
        criterias: audit.criteria.map(({ tieuChiID, ...criterion }) => {
          const score = audit.scores.get(tieuChiID);
          return {
            ...criterion,
            tieuChi_ID: tieuChiID,
            diemThucHien: score?.diemThucHien ?? undefined,
            khongDat: score?.khongDat ?? false,
            hanKhacPhuc: score?.hanKhacPhuc ?? '',
            ghiChu: score?.ghiChu ?? '',
            id_File: score?.photo?.id,
            tenFile: score?.photo?.path,
          };
        }),
      };
    },
    /** Carries out a step; `id` is the ID of the plan or the result, depending on the step. */
    take: (name: keyof typeof steps, id: unknown) => {
      // The step's name decides which ID is expected: names ending in "Plan" take the plan's, the
      // others the result's.
      const audit = (name.endsWith('Plan') ? audits : results).find(id);
      const [fits, becomes] = steps[name];
      // Without approval a plan stays at 1, but the conditions for results ask for 4. The check
      // therefore sees a copy with 4, while the new status is written to the real audit.
      const state = unapproved && isUnderWay(audit) ? { ...audit, trangThaiKeHoach: 4 } : audit;
      if (!fits(state) || !audit.set) throw tooLate();
      // May set both statuses at once: approving a result sets it to 4 and its plan to 7.
      Object.assign(audit, becomes);
    },
    remove: (id: unknown) => {
      const { set, trangThaiKeHoach } = audits.find(id);
      // A plan without criteria can't have taken any step, so only plans with a set need the
      // status check.
      if (set && trangThaiKeHoach !== 0) throw tooLate();
      audits.remove(id);
    },

    units: units.map(({ donViID, tenDonVi }) => ({ donViID, tenDonVi })),
    sets: sets.all.map(({ boTieuChiID, tenBoTieuChi }) => ({ boTieuChiID, tenBoTieuChi })),
    criteriaOf: (boTieuChiID: unknown) => sets.find(boTieuChiID).criteria,
    create: ({ tuNgay, denNgay, donViID }: Record<string, unknown>) => {
      const [from, to] = [moment(tuNgay), moment(denNgay)];
      // The negated comparison also refuses dates that give NaN. The same day for start and end is
      // fine. The unit must be sent as a number, since the comparison is strict.
      if (!(from <= to) || !units.some(unit => unit.donViID === donViID))
        throw new Refusal(400, code, 'Kế hoạch chưa có chi nhánh hoặc thời gian hợp lệ');
      const idKeHoach = audits.newId();
      // New plans go to the front of the list. The result's ID is the plan's plus 1000, as in the
      // seeds: plan 12 has result 1012.
      audits.all.unshift({
        idKeHoach,
        idThucTe: 1000 + idKeHoach,
        donViID: Number(donViID),
        tuNgay: new Date(from).toISOString(),
        denNgay: new Date(to).toISOString(),
        criteria: [],
        scores: new Map(),
        images: [],
        isScored: !whole,
        trangThaiKeHoach: 0,
        trangThaiThucTe: 0,
      });
      return { id: idKeHoach };
    },
    choose: (id: unknown, boTieuChiID: unknown, chosen: number[]) => {
      const audit = audits.find(id);
      if (audit.trangThaiKeHoach !== 0) throw tooLate();
      const set = sets.find(boTieuChiID);
      // Filtering the set keeps its order and ignores IDs that don't belong to it; if nothing
      // remains, the choice is refused.
      const criteria = set.criteria.filter(({ tieuChiID }) => chosen.includes(tieuChiID));
      if (!criteria.length) throw new Refusal(400, code, 'Chưa chọn tiêu chí');
      Object.assign(audit, { set, criteria });
    },

    /** Saves the criteria that are sent; a new photo replaces the previous one. */
    score: (id: unknown, sent: any[]) => {
      const audit = audits.find(id);
      // Without approval, a submitted result can still be corrected; otherwise scoring ends when
      // the result is approved.
      if (!isUnderWay(audit) || (isDone(audit) && !unapproved)) throw tooLate();
      audit.isScored = true;
      for (const { tieuChi_ID, hinhAnh, diemThucHien, khongDat, hanKhacPhuc, ghiChu } of sent) {
        // The earlier score supplies what scoring doesn't send: the follow-up, and the photo if
        // there is no new one. Criteria that aren't sent keep their scores.
        const before = audit.scores.get(tieuChi_ID);
        audit.scores.set(tieuChi_ID, {
          diemThucHien,
          khongDat,
          hanKhacPhuc,
          ghiChu,
          fix: before?.fix ?? { ...notFixed },
          photo: hinhAnh ? keepPhoto(hinhAnh) : before?.photo,
        });
      }
      return { idThucTe: audit.idThucTe };
    },
    /** Adds photos to the existing ones. */
    addPhotos: (idThucTe: unknown, tieuChi_ID: number, sent: { tenFile?: string; hinhAnh: string }[]) => {
      const added = sent.map(({ tenFile = '', hinhAnh }) => {
        const { id, path } = keepPhoto(hinhAnh);
        return { idFile: id, tieuChi_ID, tenFile, fileUrl: path };
      });
      results.find(idThucTe).images.push(...added);
      return added;
    },
    removePhoto: (id: unknown) => {
      // Additional photos are searched first, and a match ends the function. Only then come the
      // photos in scores and fixes. IDs are compared as strings, so both numbers and text from an
      // address work.
      for (const audit of audits.all) {
        const index = audit.images.findIndex(({ idFile }) => String(idFile) === String(id));
        if (index >= 0) return void audit.images.splice(index, 1);
      }
      // A score and its fix each hold a photo in the same field, so both can be searched as one
      // flat list.
      const holders = audits.all.flatMap(({ scores }) =>
        [...scores.values()].flatMap(score => [score, score.fix]),
      );
      const holder = holders.find(({ photo }) => String(photo?.id) === String(id));
      if (!holder) throw new Refusal(404, code, 'Không tìm thấy ảnh này');
      // Clears only the photo; the score or fix that held it remains.
      holder.photo = undefined;
    },

    /** Audits with failed criteria that began between these days, "DD/MM/YYYY". */
    capsOf: (tuNgay: string, denNgay: string): app.AuditCap[] =>
      audits.all
        .filter(audit => isDone(audit) && failedOf(audit).length > 0)
        .filter(audit => Date.parse(audit.tuNgay) >= moment(tuNgay))
        .filter(audit => Date.parse(audit.tuNgay) < moment(denNgay) + 86_400_000)
        .map(audit => ({
          ...marksOf(audit),
          idThucTe: audit.idThucTe,
          ngayBatDau: audit.tuNgay,
          tenDonVi: unitOf(audit).tenDonVi,
          tenBoTieuChi: audit.set!.tenBoTieuChi,
          soLoi: failedOf(audit).length,
          daKhacPhuc: failedOf(audit).filter(({ tieuChiID }) => audit.scores.get(tieuChiID)!.fix.tinhTrangCN)
            .length,
        })),
    fixesOf: (idThucTe: unknown): app.AuditFix[] => {
      const audit = results.find(idThucTe);
      // Only failed criteria are listed, with the empty follow-up from `notFixed` until somebody
      // reports a fix.
      return failedOf(audit).map(({ tieuChiID, tenTieuChi }) => {
        const { cachKhacPhuc, tinhTrangCN, tinhTrangCT, photo } = audit.scores.get(tieuChiID)!.fix;
        return {
          tieuChi_ID: tieuChiID,
          tenTieuChi,
          cachKhacPhuc,
          tinhTrangChiNhanh: tinhTrangCN,
          tinhTrangCongTy: tinhTrangCT,
          idFile_KhacPhuc: photo?.id,
          tenFile_KhacPhuc: photo?.path,
        };
      });
    },
    imagesOf: (idThucTe: unknown) => results.find(idThucTe).images,
    fix: (idThucTe: unknown, sent: any[]) => {
      const { scores } = results.find(idThucTe);
      for (const { tieuChi_ID, hinhAnh, cachKhacPhuc, tinhTrangCN, tinhTrangCT } of sent) {
        const score = scores.get(tieuChi_ID);
        // A fix needs an existing score to belong to, so criteria that were never scored are
        // refused.
        if (!score) throw new Refusal(404, 'AUDIT_404', 'Không tìm thấy tiêu chí này');
        const photo = hinhAnh ? keepPhoto(hinhAnh) : score.fix.photo;
        // Replaces the whole follow-up, so a field that isn't sent is lost; only the photo is
        // carried over.
        score.fix = { cachKhacPhuc, tinhTrangCN, tinhTrangCT, photo };
      }
    },

    /** Rates of the approved results between these months, "MM/YYYY". */
    ratesOf: (tuThang: string, denThang: string): app.AuditRates => {
      // Numbers months consecutively so that ranges work across years: 11/2024 is 24299 and
      // 02/2025 is 24302, with December and January between them. Both ends are included.
      const numberOf = ({ year, month }: { year: number; month: number }) => 12 * year + month;
      const [from, to] = [tuThang, denThang].map(text => {
        const [month, year] = text.split('/').map(Number);
        return numberOf({ year, month });
      });
      // All units are returned, even those without a rate. A unit with several finished audits has
      // one entry for each of them.
      return {
        ds_donvi: units.map(({ donViID, tenTat, tenDonVi }) => ({ donViID, tenTat, tenDonVi })),
        ds_diem: audits.all
          .filter(isDone)
          .filter(({ tuNgay }) => numberOf(monthOf(tuNgay)) >= from && numberOf(monthOf(tuNgay)) <= to)
          .map(audit => ({
            donViID: audit.donViID,
            tyLe: rateOf(marksOf(audit)),
            ngayDanhGia: audit.tuNgay,
          })),
      };
    },
  };
}
