import type { FormField } from '@/services/formBody';
import { restoreRaw } from '@/services/response/rawValues';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';

interface StoredPhoto {
  type_Action: string;
  fileUri: string;
  /** Some responses lack these fields: the photo is then identified by its `fileUri`. */
  id?: string | null;
  fileName?: string | null;
  mime?: string | null;
}

/** Photo in the response for a check sheet. */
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

/** Whether `photo` is the saved copy of `other`, whose upload got no response. */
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
 * Photo in the request for a check. The file name of a new photo says what it belongs to: `12@7@ERROR@…`. A
 * saved photo is sent back as it was received.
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

/** Form field with the file itself, named as in the photo's record. */
export const photoPart = ({ fileUri, fileName, mime }: SentPhoto): FormField => [
  'files',
  { uri: fileUri, name: fileName, type: mime || 'image/jpeg', mayBeLost: true },
];

/** Somebody of the checked team. */
export const member = { maNS_ID: 0, maNS: '', hoTen: '' };
export type Member = typeof member;

/**
 * Keeps only these fields: some lists return more about a person than others, and the same person has to
 * compare as equal.
 */
export const asMember = ({ maNS_ID, maNS, hoTen }: Member): Member => ({ maNS_ID, maNS, hoTen });

export const nameOf = ({ maNS, hoTen }: Member) => phrase`${maNS} - ${hoTen}`;
export const NOBODY = 'Chọn nhân sự tổ may';

/** Person at fault, in the request for a check. */
export const sentMember = (chosen: Member | undefined) =>
  chosen
    ? { ID: chosen.maNS_ID, TenDanhMuc: nameOf(chosen), maNS: chosen.maNS, hoTen: chosen.hoTen }
    : { ID: -1, TenDanhMuc: NOBODY, maNS: '', hoTen: '' };
