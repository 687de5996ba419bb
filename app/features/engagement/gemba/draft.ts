import { withOthers } from '@/components/unsaved/withOthers';
import type { UserRecord } from '@/features/account/auth/types';
import dayjs, { formatDate } from '@/utils/dates';
import { begunOf, withChosen } from '@/utils/merge';
import type { Photo } from '@/utils/photos';

import type { GembaDetail, GembaEmployee, GembaKind, GembaRecord } from './types';

/** As moments are sent. */
export const MOMENT = 'DD/MM/YYYY HH:mm';

export type Handler = Pick<GembaEmployee, 'maNS_ID' | 'maNS' | 'hoTen' | 'tenChucVu' | 'tenPhongBan'>;

export const handlerOf = ({ maNS_ID, hoTen, tenChucVu, tenPhongBan }: Omit<Handler, 'maNS'>): Handler => ({
  maNS_ID,
  maNS: '',
  hoTen,
  tenChucVu,
  tenPhongBan,
});

/** A finding as it is entered. Photos are those of a new one: later ones go up by themselves. */
export interface FindingDraft extends Omit<GembaRecord, 'users' | 'loaiGemba' | 'xacNhanXuLy'> {
  xacNhanXuLy: boolean;
  handlers: Handler[];
  problem: Photo[];
  fix: Photo[];
}

/** Found just now, where the user works. */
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
  xacNhanXuLy: detail.xacNhanXuLy ?? false,
  ngayKiemTra: formatDate(detail.ngayKiemTra, MOMENT),
  hanXuLy: formatDate(detail.hanXuLy, MOMENT),
  handlers: users.map(({ user }) => handlerOf(user)),
  problem: [],
  fix: [],
});

const texts = { noiDung: 'Nội dung', ghiChu: 'Ghi chú' };

/** What others have changed since the user began stays. An area is one of its unit. */
export async function newestDraft(
  draft: FindingDraft,
  known: readonly FindingDraft[],
  stored: GembaDetail,
): Promise<FindingDraft> {
  const now = draftOf(stored);
  const begun = begunOf(draft, known, now);
  return {
    ...(await withOthers(draft, known, now, texts)),
    ...(draft.donViID !== begun.donViID && { khuVucID: draft.khuVucID }),
    handlers: withChosen(
      draft.handlers,
      begun.handlers,
      now.handlers,
      (one, other) => one.maNS_ID === other.maNS_ID,
    ),
  };
}

/** A stored finding keeps its own kind, whichever list is shown. */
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
