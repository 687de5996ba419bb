import { useEffect, useEffectEvent, useRef } from 'react';

import type { Sheet } from '@/components/criteria/useSheet';
import { useUploads } from '@/components/photos/useUploads';
import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/dispatch';
import type { Photo } from '@/utils/photos';

import { storedAmong } from './notSent';

interface Pictured {
  images: object[];
}

/** Sends new photos of a criterion, and hands over what the back end has made of them. */
type Upload<R extends Pictured, P, Row> = (
  row: Row,
  photos: P[],
  onSuccess: (images: R['images']) => void,
) => AppAction;

/** Photos of a sheet that is stored already go up by themselves; without `upload` they wait for its next save. */
export function useSheetUploads<
  R extends Pictured,
  P extends Photo,
  Row extends { savedImages: P[]; localImages: P[] },
>({ rows, edit, of }: Sheet<R, Row>, upload: Upload<R, P, Row> | undefined) {
  const drop = (row: Row, photo: P) =>
    edit(row, now => ({ localImages: now.localImages.filter(({ id }) => id !== photo.id) }) as Partial<Row>);

  /** Went up with the save that made the record, though its answer got lost. */
  const stored = useRef(new Set<Photo['id']>());
  const isThere = upload !== undefined && rows.length > 0;
  const findStored = useEffectEvent(() => {
    for (const row of rows) for (const photo of storedAmong(row)) stored.current.add(photo.id);
  });
  useEffect(() => {
    if (isThere) findStored();
  }, [isThere]);

  const sendOne = async (row: Row, photo: P) => {
    if (stored.current.has(photo.id)) {
      drop(row, photo);
      return true;
    }
    const action = upload!(row, [photo], images => {
      of.change(held => ({ ...held, images: [...held.images, ...images] }));
      drop(row, photo);
    });
    return perform(action);
  };
  /** One by one: whichever fails goes up again as it was, and no other with it. */
  const send = async (row: Row, photos: P[]) => {
    let areUp = true;
    for (const photo of photos) areUp = (await sendOne(row, photo)) && areUp;
    return areUp;
  };
  return useUploads(rows, upload && send);
}
