import type { FormFile } from '@/services/formBody';
import { keepSent, sentOf } from '@/services/sentFiles';

import type { TruckFollowUp, TruckItem } from './types';

const PHOTO = 'truck photo';

type Listed = Pick<TruckItem, 'id' | 'linkHinhAnh'>;

/** Keeps an uploaded photo, after the one that the list has returned, if any. */
export function keepPhoto({ id, linkHinhAnh }: Listed, photo: FormFile) {
  if (linkHinhAnh && !sentOf(PHOTO, id).length) keepSent(PHOTO, [id], [{ uri: linkHinhAnh }]);
  keepSent(PHOTO, [id], [photo]);
}

/** URLs of a truck's photos. If the response lacks them, those uploaded from this phone are shown. */
export function photosOf({ id, linkHinhAnh }: Listed, told: TruckFollowUp['result'] = []): string[] {
  const addresses = told.map(photo => photo.linkHinhAnh).filter(Boolean);
  const sent = addresses.length ? [] : sentOf(PHOTO, id).map(({ uri }) => uri);
  return [...new Set(sent.length ? sent : [linkHinhAnh, ...addresses])].filter(Boolean);
}
