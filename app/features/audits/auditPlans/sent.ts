import { base64Of } from '@/platform/files';
import type { Photo } from '@/utils/photos';

import { pointsToSend } from './scores';
import type { FixedCriterion, ScoredCriterion } from './types';

/** Base64 data of a row's new photo; the last one, if it was taken more than once. */
export const photoData = (photos: readonly Photo[]) => base64Of(photos.at(-1)!.uri);

/** A scored criterion, but for its photos. */
export const scoreToSend = (row: ScoredCriterion) => ({
  tieuChi_ID: row.tieuChi_ID,
  diemThucHien: pointsToSend(row.diemThucHien),
  khongDat: row.khongDat,
  hanKhacPhuc: row.hanKhacPhuc || null,
  ghiChu: row.ghiChu.trim(),
});

/** How a criterion was mended, but for the photo. */
export const fixToSend = (row: FixedCriterion) => ({
  tieuChi_ID: row.tieuChi_ID,
  tinhTrangCN: row.tinhTrangChiNhanh,
  tinhTrangCT: row.tinhTrangCongTy,
  cachKhacPhuc: row.cachKhacPhuc.trim(),
});
