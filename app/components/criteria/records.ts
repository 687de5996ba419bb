import type { FormField } from '@/services/formBody';
import { restoreRaw } from '@/services/response/rawValues';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';

interface StoredPhoto {
  type_Action: string;
  fileUri: string;
  /** These are told of some photos alone: the others are known by where they lie. */
  id?: string | null;
  fileName?: string | null;
  mime?: string | null;
}

/** A photo as check sheets are told of it. */
export const storedPhoto: StoredPhoto = { type_Action: '', fileUri: '' };
export const checkPhoto = { ...storedPhoto, id_TieuChi: 0 };

export const asPhoto = (record: StoredPhoto): Photo => ({
  id: record.id || record.fileUri,
  uri: record.fileUri,
  name: record.fileName || record.fileUri.split('/').at(-1),
  type: record.mime ?? undefined,
  saved: true,
  record,
});

const ownName = ({ id, name }: Photo) => `${id}_${name}`;

/** One went up as the other, without an answer. */
const isStoredAs = (photo: Photo, other: Photo) => photo.name?.endsWith(`@${ownName(other)}`) === true;
export const isSamePhoto = (photo: Photo, other: Photo) =>
  (photo.id === other.id && photo.uri === other.uri) || isStoredAs(photo, other) || isStoredAs(other, photo);

interface SentPhoto {
  id: string | number;
  fileUri: string;
  fileType: string;
  mime: string;
  fileName: string;
  size?: number;
}

/**
 * As it goes up with a check: its name says what it belongs to, `12@7@ERROR@…`. All that was told of a stored one goes back as
 * it came.
 */
export function sentPhoto(photo: Photo, ...about: (string | number)[]): SentPhoto {
  const came: Partial<SentPhoto> = restoreRaw(photo.record ?? {});
  const name = photo.record ? photo.name : ownName(photo);
  return {
    id: photo.id,
    fileUri: photo.uri,
    fileType: 'image',
    mime: photo.type || 'image/jpeg',
    size: photo.size ?? 0,
    ...came,
    fileName: came.fileName || [...about, name].join('@'),
  };
}

/** The file itself, under the name that its record has. */
export const photoPart = ({ fileUri, fileName, mime }: SentPhoto): FormField => [
  'files',
  { uri: fileUri, name: fileName, type: mime || 'image/jpeg', mayBeLost: true },
];

/** Somebody of the checked team. */
export const member = { maNS_ID: 0, maNS: '', hoTen: '' };
export type Member = typeof member;

/** Some lists tell more of people than others: the same one has to look the same. */
export const asMember = ({ maNS_ID, maNS, hoTen }: Member): Member => ({ maNS_ID, maNS, hoTen });

export const nameOf = ({ maNS, hoTen }: Member) => phrase`${maNS} - ${hoTen}`;
export const NOBODY = 'Chọn nhân sự tổ may';

/** Who is at fault, as it goes up with a check. */
export const sentMember = (chosen: Member | undefined) =>
  chosen
    ? { ID: chosen.maNS_ID, TenDanhMuc: nameOf(chosen), maNS: chosen.maNS, hoTen: chosen.hoTen }
    : { ID: -1, TenDanhMuc: NOBODY, maNS: '', hoTen: '' };
