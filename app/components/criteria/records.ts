import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';

/** A photo as check sheets are told of it. */
export const checkPhoto = { id: '', id_TieuChi: 0, type_Action: '', fileUri: '', fileName: '', mime: '' };

export const asPhoto = ({ id, fileUri, fileName, mime }: typeof checkPhoto): Photo => ({
  id,
  uri: fileUri,
  name: fileName,
  type: mime,
  saved: true,
});

/** As it goes up with a check: by its name the back end knows whose it is, `12@7@ERROR@…`. */
export const sentPhoto = ({ id, uri, name, type, size, saved }: Photo, ...about: (string | number)[]) => ({
  id,
  fileUri: uri,
  fileType: 'image',
  mime: type || 'image/jpeg',
  fileName: saved ? name : [...about, `${id}_${name}`].join('@'),
  size,
});

/** Somebody of the checked team. */
export const member = { maNS_ID: 0, maNS: '', hoTen: '' };
export type Member = typeof member;

export const nameOf = ({ maNS, hoTen }: Member) => phrase`${maNS} - ${hoTen}`;
export const NOBODY = 'Chọn nhân sự tổ may';

/** Who is at fault, as it goes up with a check. */
export const sentMember = (chosen: Member | undefined) =>
  chosen
    ? { ID: chosen.maNS_ID, TenDanhMuc: nameOf(chosen), maNS: chosen.maNS, hoTen: chosen.hoTen }
    : { ID: -1, TenDanhMuc: NOBODY, maNS: '', hoTen: '' };
