import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import type { UserRecord } from '@/features/account/auth/types';
import dayjs, { formatDate } from '@/utils/dates';
import { rebaseList } from '@/utils/merge';
import type { Photo } from '@/utils/photos';

import { levels } from './rules';
import type { GembaDetail, GembaEmployee, GembaKind, GembaRecord } from './types';

/** Date and time format in requests. */
export const MOMENT = 'DD/MM/YYYY HH:mm';

export const handlerOf = ({ maNS_ID, hoTen, tenChucVu, tenPhongBan }: GembaEmployee): GembaEmployee => ({
  maNS_ID,
  hoTen,
  tenChucVu,
  tenPhongBan,
});

/** A finding being entered. Only a new one has photos here: later photos are uploaded on their own. */
export interface FindingDraft extends Omit<GembaRecord, 'users' | 'loaiGemba'> {
  handlers: GembaEmployee[];
  problem: Photo[];
  fix: Photo[];
}

/** Initial values: found just now, in the user's own unit. */
export const newFinding = ({ donviID = 0 }: UserRecord): FindingDraft => ({
  noiDung: '',
  donViID: donviID,
  ghiChu: '',
  xacNhanXuLy: false,
  ngayKiemTra: dayjs().format(MOMENT),
  hanXuLy: '',
  handlers: [],
  problem: [],
  fix: [],
});

export const draftOf = ({ detail, users }: GembaDetail): FindingDraft => ({
  noiDung: detail.noiDung,
  donViID: detail.donViID,
  khuVucID: detail.khuVucID,
  mucDoID: detail.mucDoID,
  ghiChu: detail.ghiChu,
  xacNhanXuLy: detail.xacNhanXuLy,
  ngayKiemTra: formatDate(detail.ngayKiemTra, MOMENT),
  hanXuLy: formatDate(detail.hanXuLy, MOMENT),
  handlers: users.map(({ user }) => handlerOf(user)),
  problem: [],
  fix: [],
});

const texts: ConflictLabels<FindingDraft> = {
  noiDung: 'Nội dung',
  donViID: () => 'Đơn vị',
  khuVucID: () => 'Khu vực',
  mucDoID: ({ mucDoID }) => `Mức độ: ${levels.find(({ id }) => id === mucDoID)?.name ?? ''}`,
  hanXuLy: 'Hạn xử lý',
  ngayKiemTra: 'Ngày kiểm tra',
  ghiChu: 'Ghi chú',
  xacNhanXuLy: ({ xacNhanXuLy }) => `Cần xác nhận xử lý: ${xacNhanXuLy ? 'có' : 'không'}`,
  handlers: null,
  problem: null,
  fix: null,
};

/**
 * Merges the user's input into the current finding: changes by colleagues stay. Unit and area are merged as
 * one, as an area belongs to its unit.
 */
export async function newestDraft(
  draft: FindingDraft,
  known: readonly FindingDraft[],
  stored: GembaDetail,
): Promise<FindingDraft> {
  const now = draftOf(stored);
  return {
    ...(await resolveConflicts(draft, known, now, texts, [['donViID', 'khuVucID']])),
    handlers: rebaseList(
      draft.handlers,
      known.map(({ handlers }) => handlers),
      now.handlers,
      (one, other) => one.maNS_ID === other.maNS_ID,
    ),
  };
}

/** Request body for a finding. `loaiGemba` of a saved one is its own kind, not that of the list. */
export const recordOf = (
  { handlers, problem, fix, ...draft }: FindingDraft,
  loaiGemba: GembaKind | number | undefined,
): GembaRecord => ({
  ...draft,
  noiDung: draft.noiDung.trim(),
  ghiChu: draft.ghiChu.trim(),
  users: handlers.map(({ maNS_ID }) => maNS_ID).filter(id => id > 0),
  loaiGemba,
});
