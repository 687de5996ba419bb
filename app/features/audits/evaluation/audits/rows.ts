import { type FilledIn, noted } from '@/components/criteria/rebase';
import type { Edit } from '@/components/criteria/useEditedRows';
import { percentOf, readNumber, sumOf } from '@/utils/numbers';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';
import { rounded, toDecimals } from '@/utils/rounding';

import { hasPhotos } from '../../auditPlans/scores';
import type { RowPhotos } from '../../auditPlans/types';
import type { AtFault, AuditPhoto, AuditRow, Criterion, Location, SavedAudit, StoredAudit } from './types';

type Points = Pick<Criterion, 'diemChuan' | 'diemCaoNhat' | 'diemThucHien' | 'khongDat'>;

/** Points deducted for a failed criterion, as text for the field. */
function deductionOf({ diemChuan, diemCaoNhat, diemThucHien, khongDat }: Points): string {
  const lost = khongDat ? rounded((diemChuan ?? diemCaoNhat) - diemThucHien) : 0;
  return lost > 0 ? String(lost) : '';
}

export const idOf = ({ tieuChiID }: Criterion) => tieuChiID;

/** Places and people in a fixed order, so that the user's choice can be compared with the saved one. */
export const asPlaces = (places: readonly Location[]): Location[] =>
  places.map(({ id }) => ({ id })).sort((one, other) => (one.id < other.id ? -1 : 1));
export const asPeople = (people: readonly AtFault[]): AtFault[] =>
  people
    .map(({ maNS_ID, phongBanID }) => ({ maNS_ID, phongBanID }))
    .sort((one, other) => (one.maNS_ID < other.maNS_ID ? -1 : 1));

export const rowsOf = ({ criteria, images, employees = [], locations }: StoredAudit): AuditRow[] =>
  criteria.map(criterion => {
    const itsOwn = <T extends { tieuChiID: number }>(entries: readonly T[]) =>
      entries
        .filter(({ tieuChiID }) => tieuChiID === criterion.tieuChiID)
        .map(({ tieuChiID: _, ...entry }) => entry);
    return {
      ...criterion,
      // Points if the criterion passes; those of a failed one are computed by the back end.
      diemThucHien: criterion.khongDat ? criterion.diemCaoNhat : criterion.diemThucHien,
      diemTru: deductionOf(criterion),
      locations: asPlaces(itsOwn(locations)),
      employees: asPeople(itsOwn(employees)),
      savedImages: itsOwn(images).map(({ idFile, tenFile, loaiFile }) => ({
        id: idFile,
        uri: tenFile,
        loaiFile,
        saved: true,
      })),
      localImages: [],
    };
  });

/** Whether anything besides the result was entered. */
export const isFilled = (row: AuditRow) =>
  Boolean(row.ghiChu || row.bienPhapKhacPhuc || row.employees.length) || hasPhotos(row);

/** Photos of the fault or of its repair, depending on `loaiFile`. */
export const photosOf = ({ savedImages, localImages }: AuditRow, loaiFile: number): RowPhotos => {
  const isOfThem = (photo: AuditPhoto) => photo.loaiFile === loaiFile;
  return { savedImages: savedImages.filter(isOfThem), localImages: localImages.filter(isOfThem) };
};

export function withPhotos(row: AuditRow, loaiFile: number, change: Edit<RowPhotos>) {
  const held = photosOf(row, loaiFile);
  const { localImages = held.localImages } = typeof change === 'function' ? change(held) : change;
  const others = row.localImages.filter(photo => photo.loaiFile !== loaiFile);
  // Keeps the objects of existing photos, so that none is uploaded twice.
  const own = (photo: Photo) => row.localImages.find(({ id }) => id === photo.id) ?? { ...photo, loaiFile };
  return { localImages: [...others, ...localImages.map(own)] };
}

/** A criterion that passes again has all its points, no places of faults and no day to mend them by; photos and people stay. */
export const judged = (
  row: AuditRow,
  khongDat: boolean,
  failScore = row.diemThucHien,
): Partial<AuditRow> => ({
  khongDat,
  diemTru: deductionOf({ ...row, khongDat, diemThucHien: failScore }),
  ...(row.khongDat && !khongDat && { diemThucHien: row.diemCaoNhat, locations: [], hanKhacPhuc: '' }),
});

/** Fields to merge with colleagues' changes, and how these read in a question about a conflict. */
export const filledIn: Pick<FilledIn<AuditRow>, 'entries' | 'chosen'> = {
  entries: [
    {
      fields: ['khongDat', 'diemTru'],
      textOf: ({ khongDat, diemTru }) => (khongDat ? phrase`Không đạt, trừ ${diemTru || 0} điểm` : 'Đạt'),
    },
    // Points if the criterion passes.
    { fields: ['diemThucHien'], textOf: ({ diemThucHien }) => `Đạt ${diemThucHien} điểm` },
    noted,
    { fields: ['hanKhacPhuc'], textOf: ({ hanKhacPhuc }) => `Hạn khắc phục ${hanKhacPhuc}` },
    { fields: ['bienPhapKhacPhuc'], textOf: ({ bienPhapKhacPhuc }) => `Biện pháp "${bienPhapKhacPhuc}"` },
    { fields: ['pheDuyet'], textOf: ({ pheDuyet }) => (pheDuyet ? 'Đã phê duyệt' : 'Chưa phê duyệt') },
  ],
  chosen: [
    ['locations', 'id'],
    ['employees', 'maNS_ID'],
  ],
};

const typedDeduction = ({ khongDat, diemTru }: AuditRow) => (khongDat ? (readNumber(diemTru) ?? 0) : 0);

export const asRead = (row: AuditRow): AuditRow => ({
  ...row,
  diemTru: typedDeduction(row) ? String(typedDeduction(row)) : '',
});

export const validateRow = (row: AuditRow) =>
  row.diemChuan !== undefined &&
  typedDeduction(row) > row.diemChuan &&
  phrase`Điểm trừ tối đa là ${row.diemChuan}: ${row.tenTieuChi}`;

/** In percent. Deductions don't count: a criterion has its points or none. */
export function resultOf(rows: readonly Points[]) {
  const achieved = rows.filter(({ khongDat }) => !khongDat);
  const sum = (points: number[]) => sumOf(points, point => point);
  const reached = sum(achieved.map(({ diemThucHien }) => diemThucHien));
  const rate = percentOf(reached, sum(rows.map(({ diemCaoNhat }) => diemCaoNhat))) ?? 0;
  return { rate: `${toDecimals(rate, 2)}%`, counts: `${achieved.length} / ${rows.length}` };
}

/**
 * Request body to save an audit: the changed criteria with their new photos. `index` is a photo's position
 * among all photos of the audit.
 */
export async function auditToSend(
  { id, failScore, ...audit }: SavedAudit,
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
      diemThucHien: row.khongDat ? (failScore ?? row.diemThucHien) : row.diemThucHien,
      diemTru,
      ghiChu: row.ghiChu.trim(),
      bienPhapKhacPhuc: row.bienPhapKhacPhuc.trim(),
      hanKhacPhuc: row.hanKhacPhuc || null,
      images: await photosToSend(localImages, dataOf, photo => photos.indexOf(photo)),
      // Empty if a colleague has changed the result to passed meanwhile.
      locations: row.khongDat ? row.locations.map(place => ({ id: place.id, diemTru })) : [],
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

export const photosToSend = (
  photos: readonly AuditPhoto[],
  dataOf: (uri: string) => Promise<string>,
  indexOf: (photo: AuditPhoto, index: number) => number,
) =>
  Promise.all(
    photos.map(async (photo, index) => ({
      index: indexOf(photo, index),
      loaiFile: photo.loaiFile,
      base64: await dataOf(photo.uri),
    })),
  );
