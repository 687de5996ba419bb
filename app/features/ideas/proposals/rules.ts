import type { Photo } from '@/utils/photos';
import replaceChiNhanh from '@/utils/shorteners';

import type { DonViItem } from '../types';
import { ALL_UNITS } from '../units';
import { type DiemDangKyItem, type IdeaFileRecord, type MediaGroup, SAU_YTUONG, TRUOC_YTUONG } from './types';

interface Chips {
  /** Unit that an administrator has searched for; without it, the chips offer the user's own unit. */
  unit?: DonViItem;
  /** Name of the user's own unit. */
  own?: string | null;
  /** Whether the user may see ideas that wait for approval. */
  seesPending: boolean;
}

/** Filter chips above the list of ideas; `id` is sent to the back end as `type`. */
export function chipsOf({ unit, own, seesPending }: Chips) {
  const ofUnit = { id: 'chi_nhanh', name: replaceChiNhanh(unit?.tenDonVi ?? own) || 'Chi nhánh của tôi' };
  const others = [
    { id: 'da_duyet', name: 'Đã duyệt' },
    ...(seesPending || unit ? [{ id: 'cho_duyet', name: 'Chờ duyệt' }] : []),
    { id: 'me', name: 'Ý tưởng của tôi' },
  ];
  if (!unit) return [...others, ofUnit];
  return [unit.maDonVi === ALL_UNITS.maDonVi ? { id: 'all', name: unit.tenDonVi } : ofUnit, ...others];
}

/** Rows with the same total share a place, and the next one has the next number. */
export function placesOf(totals: readonly number[]): number[] {
  let place = 0;
  return totals.map((total, row) => (row && total === totals[row - 1] ? place : ++place));
}

/** Whether somebody's use of the idea has earned points. */
export const withPoints = ({ id_ytuong_dangkysudung, diemDK }: DiemDangKyItem) =>
  id_ytuong_dangkysudung !== undefined && diemDK > 0;

const kindOf = ({ fileType }: IdeaFileRecord) => fileType.split('/')[0].toLowerCase();

/** The pictures and videos of one group, for the galleries. */
export function mediaOf(files: readonly IdeaFileRecord[], group: MediaGroup) {
  const ours = files.filter(({ statusUpload }) => statusUpload === group);
  return {
    images: ours.filter(file => kindOf(file) === 'image').map(({ url }) => ({ data: url })),
    videos: ours.filter(file => kindOf(file) === 'video').map(({ url }, id) => ({ id, urlVideo: url })),
  };
}

const groups: readonly string[] = [SAU_YTUONG, TRUOC_YTUONG];

/**
 * Files of a saved idea, as photos for its form. Without `group`: files of neither group, which the form keeps
 * but doesn't show.
 */
export const photosOf = (files: readonly IdeaFileRecord[], group?: MediaGroup): Photo[] =>
  files
    .filter(({ statusUpload }) => (group ? statusUpload === group : !groups.includes(statusUpload)))
    .map(({ url, fileType }) => ({ id: url, uri: url, type: fileType, saved: true }));

/**
 * The name of a saved file is its URL, which tells the back end to keep it. The name of a new file contains its
 * group.
 */
const uploadOf = ({ id, uri, type = 'image/jpeg', saved }: Photo, group?: MediaGroup) => ({
  uri,
  type,
  name: saved ? uri : `${id}_${group}.${type.split('/')[1]}`,
});

export interface IdeaForm {
  tieuDe: string;
  noiDung: string;
  after: Photo[];
  before: Photo[];
  /** Saved files that belong to neither group. */
  others: Photo[];
}

export const uploadsOf = ({ after, before, others }: Pick<IdeaForm, 'after' | 'before' | 'others'>) => [
  ...after.map(photo => uploadOf(photo, SAU_YTUONG)),
  ...before.map(photo => uploadOf(photo, TRUOC_YTUONG)),
  ...others.map(photo => uploadOf(photo)),
];
