import { useEffect, useEffectEvent, useState } from 'react';

import type { Sheet } from '@/components/criteria/useSheet';
import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/hooks';
import type { Photo } from '@/utils/photos';

import type { AuditImage, RowPhotos } from './types';

interface Pictured extends RowPhotos {
  tieuChi_ID: number;
}

/** Sends new photos of a criterion, and hands over what the back end has made of them. */
export type Upload = (
  idThucTe: number,
  tieuChi_ID: number,
  photos: Photo[],
  onSuccess: (images: AuditImage[]) => void,
) => AppAction;

/**
 * New photos of a stored result go up as soon as they are there, beside whatever else is entered. One that fails stays
 * in the sheet: the function given sends it again, which is for the sheet's next save, and tells whether all are up.
 */
export function useUploads<R extends { images: AuditImage[] }, Row extends Pictured>(
  { rows, edit, of }: Sheet<R, Row>,
  idThucTe: number | undefined,
  upload: Upload | undefined,
) {
  /** By photo: whether it went up. */
  const [sent] = useState(() => new Map<Photo['id'], Promise<boolean>>());

  const send = (row: Row, photos: Photo[]) => {
    if (!idThucTe || !upload) return Promise.resolve(true);
    const ids = new Set(photos.map(({ id }) => id));
    const isUp = perform(
      upload(idThucTe, row.tieuChi_ID, photos, images => {
        of.change(held => ({ ...held, images: [...held.images, ...images] }));
        edit(row, now => ({ localImages: now.localImages.filter(({ id }) => !ids.has(id)) }) as Partial<Row>);
      }),
    );
    ids.forEach(id => sent.set(id, isUp));
    return isUp;
  };

  const sendNew = useEffectEvent(() => {
    for (const row of rows) {
      const photos = row.localImages.filter(({ id }) => !sent.has(id));
      if (photos.length) void send(row, photos);
    }
  });
  const goUp = Boolean(idThucTe && upload);
  useEffect(() => {
    if (goUp) sendNew();
  }, [goUp, rows]);

  return async (shown: readonly Row[]) => {
    for (const row of shown) {
      const results = await Promise.all(row.localImages.map(({ id }) => sent.get(id)));
      const left = row.localImages.filter((_, place) => !results[place]);
      if (left.length && !(await send(row, left))) return false;
    }
    return true;
  };
}
