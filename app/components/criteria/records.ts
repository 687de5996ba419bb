import type { FormField } from '@/services/formBody';
import { asCame } from '@/store/asCame';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';

/** A photo as check sheets are told of it. */
export const checkPhoto = { id: '', id_TieuChi: 0, type_Action: '', fileUri: '', fileName: '', mime: '' };

export const asPhoto = (record: typeof checkPhoto): Photo => ({
  id: record.id,
  uri: record.fileUri,
  name: record.fileName,
  type: record.mime,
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
 * As it goes up with a check: a new one is named after what it belongs to, `12@7@ERROR@…`, a stored one goes back as it
 * came.
 */
export const sentPhoto = (photo: Photo, ...about: (string | number)[]): SentPhoto =>
  photo.record
    ? (asCame(photo.record) as SentPhoto)
    : {
        id: photo.id,
        fileUri: photo.uri,
        fileType: 'image',
        mime: photo.type || 'image/jpeg',
        size: photo.size,
        fileName: [...about, ownName(photo)].join('@'),
      };

/** The file itself, under the name that its record has. */
export const photoPart = ({ fileUri, fileName, mime }: SentPhoto): FormField => [
  'files',
  { uri: fileUri, name: fileName, type: mime || 'image/jpeg', mayBeLost: true },
];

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
