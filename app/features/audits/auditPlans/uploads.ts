import type { AppAction } from '@/store/createReducer';
import type { Photo } from '@/utils/photos';

import type { AuditImage } from './types';

/** Adds photos to a criterion of a result. */
export type UploadAuditPhotos = (
  idThucTe: number,
  tieuChi_ID: number,
  photos: readonly Photo[],
  onSuccess: (images: AuditImage[]) => void,
) => AppAction;

/** `undefined` until there is a saved result that photos can be added to. */
export const uploadTo = (upload: UploadAuditPhotos | undefined, idThucTe: number | undefined) =>
  upload && idThucTe
    ? (row: { tieuChi_ID: number }, photos: readonly Photo[], onSuccess: (images: AuditImage[]) => void) =>
        upload(idThucTe, row.tieuChi_ID, photos, onSuccess)
    : undefined;
