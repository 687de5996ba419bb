import { type FilledIn, noted } from '@/components/criteria/rebase';
import { type Numeric, percentOf, readNumber, sumOf } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';
import { firstError } from '@/utils/validation';

import { percentText } from './classes';
import type {
  AuditDetail,
  AuditFixes,
  AuditImage,
  FixedCriterion,
  RowPhotos,
  ScoredCriterion,
} from './types';

/** Photos of a criterion: the one in its own fields, and those in the list of images. */
const photosOf = (
  tieuChi: number,
  [id, uri]: [id: number | undefined, uri: string | undefined],
  images: readonly AuditImage[],
): RowPhotos => {
  const own = images.filter(({ tieuChi_ID }) => tieuChi_ID === tieuChi);
  const several = own.map(({ idFile, fileUrl, tenFile }) => ({ id: idFile, uri: fileUrl, name: tenFile }));
  const all: Photo[] = uri ? [{ id: id ?? uri, uri }, ...several] : several;
  return { savedImages: all.map(photo => ({ ...photo, saved: true })), localImages: [] };
};

/**
 * Marks photos as saved, so that the next save doesn't send them again if the form hasn't been reloaded by
 * then.
 */
export const photosTaken = <P extends Photo>({
  savedImages,
  localImages,
}: {
  savedImages: P[];
  localImages: NoInfer<P>[];
}) => ({
  savedImages: [...savedImages, ...localImages.map(photo => ({ ...photo, saved: true }))],
  localImages: [] as P[],
});

export const scoredRows = ({ criterias, images }: AuditDetail) =>
  criterias.map((criterion): ScoredCriterion => ({
    ...criterion,
    ...photosOf(criterion.tieuChi_ID, [criterion.id_File, criterion.tenFile], images),
  }));

export const fixedRows = ({ criteria, images }: AuditFixes) =>
  criteria.map((fix): FixedCriterion => ({
    ...fix,
    ...photosOf(fix.tieuChi_ID, [fix.idFile_KhacPhuc, fix.tenFile_KhacPhuc], images),
  }));

/**
 * A criterion that passed has all its points, a failed one none. If it no longer fails, the deadline for the
 * repair is cleared.
 */
export const scoreOf = ({ diemChuan, khongDat }: ScoredCriterion, passed: boolean | undefined) => ({
  khongDat: passed === false,
  diemThucHien: passed === undefined ? undefined : passed ? diemChuan : 0,
  ...(khongDat && passed !== false && { hanKhacPhuc: '' }),
});

/** Fields to merge with colleagues' changes, and how these read in a question about a conflict. */
export const scoreEntries: FilledIn<ScoredCriterion>['entries'] = [
  {
    fields: ['khongDat', 'diemThucHien'],
    textOf: ({ khongDat, diemThucHien }) => (khongDat ? 'Không đạt' : phrase`${diemThucHien} điểm`),
  },
  noted,
  { fields: ['hanKhacPhuc'], textOf: ({ hanKhacPhuc }) => `Hạn khắc phục ${hanKhacPhuc}` },
];

const mendedText = (of: string, state: number) => `${of} ${state === 1 ? 'đã' : 'chưa'} xác nhận`;
/** The branch and the company each say for themselves that a fault is mended. */
export const fixEntries: FilledIn<FixedCriterion>['entries'] = [
  { fields: ['cachKhacPhuc'], textOf: ({ cachKhacPhuc }) => `Khắc phục "${cachKhacPhuc}"` },
  {
    fields: ['tinhTrangChiNhanh'],
    textOf: ({ tinhTrangChiNhanh }) => mendedText('Chi nhánh', tinhTrangChiNhanh),
  },
  { fields: ['tinhTrangCongTy'], textOf: ({ tinhTrangCongTy }) => mendedText('Công ty', tinhTrangCongTy) },
];

/** Missing points are sent as `null`, not as 0. */
export const pointsToSend = (points: Numeric): number | null =>
  points == null ? null : (readNumber(String(points)) ?? 0);

export const scoreAsRead = (row: ScoredCriterion): ScoredCriterion => ({
  ...row,
  diemThucHien: pointsToSend(row.diemThucHien) ?? undefined,
});

export const passedOf = ({ khongDat, diemThucHien }: Pick<ScoredCriterion, 'khongDat' | 'diemThucHien'>) =>
  khongDat ? false : diemThucHien === undefined ? undefined : true;

export const unscoredIn = ({ criterias }: AuditDetail) =>
  criterias.filter(criterion => passedOf(criterion) === undefined).length;

export const hasPhotos = ({ savedImages, localImages }: RowPhotos) =>
  savedImages.length + localImages.length > 0;

export const validateScore = (row: ScoredCriterion) =>
  firstError([
    // A photo shows what is wrong: without a result nobody knows what of.
    [
      hasPhotos(row) && row.diemThucHien === undefined,
      phrase`Có ảnh nhưng chưa có kết quả: ${row.tenTieuChi}`,
    ],
    [
      (pointsToSend(row.diemThucHien) ?? 0) > row.diemChuan,
      phrase`Tối đa ${row.diemChuan} điểm: ${row.tenTieuChi}`,
    ],
  ]);

type Counted = Pick<ScoredCriterion, 'khongDat' | 'diemChuan' | 'capDoRuiRo'>;

/** What isn't scored yet counts as passed. */
export function tallyOf(rows: readonly Counted[]) {
  const failed = rows.filter(({ khongDat }) => khongDat);
  const points = (some: readonly Counted[]) => sumOf(some, ({ diemChuan }) => diemChuan);
  const withRisk = (level: number) => failed.filter(({ capDoRuiRo }) => capDoRuiRo === level).length;
  const total = points(rows);
  return {
    rate: percentOf(total - points(failed), total) ?? 0,
    failed: failed.length,
    white: withRisk(0),
    yellow: withRisk(1),
    red: withRisk(2),
  };
}

/** During scoring, the result is computed from passed and failed criteria, not from the points entered. */
export const resultOf = (
  { tongDiem, tongDiem_BoTieuChi }: Partial<AuditDetail['detail']>,
  editable: boolean,
  rate: number,
) => percentText((!editable && percentOf(tongDiem ?? 0, tongDiem_BoTieuChi ?? 0)) || rate);
