import { useEffect, useEffectEvent, useState } from 'react';

import type { Photo } from '@/utils/photos';

/**
 * Uploads new photos of saved rows as soon as they are added, independently of other input. `send` uploads
 * photos, removes them from the row's new ones, and resolves to whether it succeeded. Photos that failed stay.
 * The returned function sends them again: call it with the next save; it resolves to whether all are uploaded.
 */
export function useUploads<P extends Photo, Row extends { localImages: P[] }>(
  rows: readonly Row[],
  send: ((row: Row, photos: P[]) => Promise<boolean>) | undefined,
) {
  /** By photo ID: whether its upload succeeded. */
  const [sent] = useState(() => new Map<Photo['id'], Promise<boolean>>());

  const sendOf = (row: Row, photos: P[]) => {
    const isUp = send?.(row, photos) ?? Promise.resolve(true);
    for (const { id } of photos) sent.set(id, isUp);
    return isUp;
  };
  const sendNew = useEffectEvent(() => {
    for (const row of rows) {
      const photos = row.localImages.filter(({ id }) => !sent.has(id));
      if (photos.length) void sendOf(row, photos);
    }
  });
  const goUp = send !== undefined;
  useEffect(() => {
    if (goUp) sendNew();
  }, [goUp, rows]);

  return async (shown: readonly Row[]) => {
    if (!send) return true;
    for (const row of shown) {
      const results = await Promise.all(row.localImages.map(({ id }) => sent.get(id)));
      const left = row.localImages.filter((_, place) => !results[place]);
      if (left.length && !(await sendOf(row, left))) return false;
    }
    return true;
  };
}
