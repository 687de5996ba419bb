import { percentOf } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';

import type { AuditDetail, RowPhotos, ScoredCriterion } from './types';

/** The saved photo of a row, as a list. */
export const savedPhoto = (id: number | undefined, uri: string): Photo[] =>
  uri ? [{ id: id ?? uri, uri, saved: true }] : [];

/** Photos that have gone up don't go again with the next save, should the sheet not be read anew by then. */
export const photosTaken = ({ savedImages, localImages }: RowPhotos): RowPhotos => ({
  savedImages: [...savedImages, ...localImages.map(photo => ({ ...photo, saved: true }))],
  localImages: [],
});

export const scoredRows = ({ criterias }: AuditDetail): ScoredCriterion[] =>
  criterias.map(criterion => ({
    ...criterion,
    savedImages: savedPhoto(criterion.id_File, criterion.tenFile),
    localImages: [],
  }));

/** A criterion passed has all its points, a failed one none. */
export const scoreOf = ({ diemChuan }: ScoredCriterion, passed: boolean | undefined) => ({
  khongDat: passed === false,
  diemThucHien: passed === undefined ? undefined : passed ? diemChuan : 0,
});

export const passedOf = ({ khongDat, diemThucHien }: ScoredCriterion) =>
  khongDat ? false : diemThucHien === undefined ? undefined : true;

/** A photo shows what is wrong: without a result nobody knows what of. */
export const refuseScore = ({ localImages, diemThucHien, tenTieuChi }: ScoredCriterion) =>
  localImages.length > 0 && diemThucHien === undefined && phrase`Có ảnh nhưng chưa có kết quả: ${tenTieuChi}`;

type Counted = Pick<ScoredCriterion, 'khongDat' | 'diemChuan' | 'capDoRuiRo'>;

/** What isn't scored yet counts as passed. */
export function tallyOf(rows: readonly Counted[]) {
  const failed = rows.filter(({ khongDat }) => khongDat);
  const points = (some: readonly Counted[]) => some.reduce((sum, { diemChuan }) => sum + diemChuan, 0);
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
