import type { Edit } from '@/components/lists/useEditedRows';
import { percentOf, readNumber } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';
import { rounded, toDecimals } from '@/utils/rounding';

import { notSent } from '../../auditPlans/notSent';
import { hasPhotos } from '../../auditPlans/scores';
import type { RowPhotos } from '../../auditPlans/types';
import type { AuditPhoto, AuditRow, Criterion, SavedAudit, StoredAudit } from './types';

type Points = Pick<Criterion, 'diemChuan' | 'diemCaoNhat' | 'diemThucHien' | 'khongDat'>;

/** What was taken off a failed criterion, as its field shows it. */
function deductionOf({ diemChuan, diemCaoNhat, diemThucHien, khongDat }: Points): string {
  const lost = khongDat ? rounded((diemChuan ?? diemCaoNhat) - diemThucHien) : 0;
  return lost > 0 ? String(lost) : '';
}

export const idOf = ({ tieuChiID }: Criterion) => tieuChiID;

export const rowsOf = ({ criteria, images, employees, locations }: StoredAudit): AuditRow[] =>
  criteria.map(criterion => {
    const isItsOwn = ({ tieuChiID }: { tieuChiID: number }) => tieuChiID === criterion.tieuChiID;
    return {
      ...criterion,
      diemTru: deductionOf(criterion),
      locations: locations.filter(isItsOwn),
      employees: employees.filter(isItsOwn),
      savedImages: images
        .filter(isItsOwn)
        .map(({ idFile, tenFile, loaiFile }) => ({ id: idFile, uri: tenFile, loaiFile, saved: true })),
      localImages: [],
    };
  });

/** Something beside the result was entered. */
export const isFilled = (row: AuditRow) => Boolean(row.ghiChu || row.bienPhapKhacPhuc) || hasPhotos(row);

/** Those of the fault, or those of its repair. */
export const photosOf = ({ savedImages, localImages }: AuditRow, loaiFile: number): RowPhotos => {
  const isOfThem = (photo: AuditPhoto) => photo.loaiFile === loaiFile;
  return { savedImages: savedImages.filter(isOfThem), localImages: localImages.filter(isOfThem) };
};

export function withPhotos(row: AuditRow, loaiFile: number, change: Edit<RowPhotos>) {
  const held = photosOf(row, loaiFile);
  const { localImages = held.localImages } = typeof change === 'function' ? change(held) : change;
  const others = row.localImages.filter(photo => photo.loaiFile !== loaiFile);
  // Those that were there stay the same, so that none goes up twice.
  const own = (photo: Photo) => row.localImages.find(({ id }) => id === photo.id) ?? { ...photo, loaiFile };
  return { localImages: [...others, ...localImages.map(own)] };
}

/** A criterion that passes again has all its points and no places of faults; its photos and people stay. */
export function judged(row: AuditRow, khongDat: boolean, failScore?: number): Partial<AuditRow> {
  const diemThucHien = khongDat ? (failScore ?? row.diemThucHien) : row.diemCaoNhat;
  return {
    khongDat,
    diemThucHien,
    diemTru: deductionOf({ ...row, khongDat, diemThucHien }),
    ...(!khongDat && { locations: [] }),
  };
}

const typedDeduction = ({ khongDat, diemTru }: AuditRow) => (khongDat ? (readNumber(diemTru) ?? 0) : 0);

export const refuseRow = (row: AuditRow) =>
  row.diemChuan !== undefined &&
  typedDeduction(row) > row.diemChuan &&
  phrase`Điểm trừ tối đa là ${row.diemChuan}: ${row.tenTieuChi}`;

/** In percent. Deductions don't count: a criterion has its points or none. */
export function resultOf(rows: readonly Points[]) {
  const achieved = rows.filter(({ khongDat }) => !khongDat);
  const sum = (points: number[]) => points.reduce((all, point) => all + point, 0);
  const reached = sum(achieved.map(({ diemThucHien }) => diemThucHien));
  const rate = percentOf(reached, sum(rows.map(({ diemCaoNhat }) => diemCaoNhat))) ?? 0;
  return { rate: `${toDecimals(rate, 2)}%`, counts: `${achieved.length} / ${rows.length}` };
}

/** What stores an audit: the changed criteria with their new photos, numbered by their place among all of it. */
export async function auditToSend(
  { id, ...audit }: SavedAudit,
  rows: readonly AuditRow[],
  changed: readonly AuditRow[],
  dataOf: (uri: string) => Promise<string>,
) {
  const photos = rows.flatMap(({ savedImages, localImages }) => [...savedImages, ...localImages]);
  const tieuChi = changed.map(async held => {
    const { savedImages: _, localImages, ...row } = held;
    const diemTru = typedDeduction(held);
    return {
      ...row,
      diemTru,
      ghiChu: row.ghiChu.trim(),
      bienPhapKhacPhuc: row.bienPhapKhacPhuc.trim(),
      hanKhacPhuc: row.hanKhacPhuc || null,
      images: await photosToSend(localImages, dataOf, photo => photos.indexOf(photo)),
      locations: row.locations.map(place => ({ id: place.id, diemTru })),
      employees: row.employees.map(({ maNS_ID, phongBanID }) => ({
        tieuChiID: row.tieuChiID,
        maNS_ID,
        phongBanID,
      })),
      edited: true,
    };
  });
  return { id: id ?? null, ...audit, tieuChi: await Promise.all(tieuChi) };
}

export type SentAudit = Awaited<ReturnType<typeof auditToSend>>;

/** An audit that was stored as `first`, and corrected since: its photos don't go up again. */
export const withoutSent = (audit: SentAudit, first: SentAudit): SentAudit => ({
  ...audit,
  tieuChi: audit.tieuChi.map(row => {
    const before = first.tieuChi.find(({ tieuChiID }) => tieuChiID === row.tieuChiID);
    return { ...row, images: notSent(row.images, before?.images, 'base64') };
  }),
});

export const photosToSend = (
  photos: readonly AuditPhoto[],
  dataOf: (uri: string) => Promise<string>,
  indexOf: (photo: AuditPhoto, place: number) => number,
) =>
  Promise.all(
    photos.map(async (photo, place) => ({
      index: indexOf(photo, place),
      loaiFile: photo.loaiFile,
      base64: await dataOf(photo.uri),
    })),
  );
