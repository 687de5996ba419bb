import type { FormFile } from '@/services/formBody';
import { keepSent, sentOf } from '@/services/sentFiles';

import type { TruckFollowUp, TruckItem } from './types';

const PHOTO = 'truck photo';

type Listed = Pick<TruckItem, 'id' | 'linkHinhAnh'>;

/** Its row tells the first photo: one that was there before stands in front of those that go up from here. */
export function keepPhoto({ id, linkHinhAnh }: Listed, photo: FormFile) {
  if (linkHinhAnh && !sentOf(PHOTO, id).length) keepSent(PHOTO, [id], [{ uri: linkHinhAnh }]);
  keepSent(PHOTO, [id], [photo]);
}

/** Where its photos lie. Those that went up from here are shown from here where the back end doesn't tell that. */
export function photosOf({ id, linkHinhAnh }: Listed, told: TruckFollowUp['result'] = []): string[] {
  const addresses = told.map(photo => photo.linkHinhAnh).filter(Boolean);
  const sent = addresses.length ? [] : sentOf(PHOTO, id).map(({ uri }) => uri);
  return [...new Set(sent.length ? sent : [linkHinhAnh, ...addresses])].filter(Boolean);
}
