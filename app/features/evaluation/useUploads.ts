import { useEffect, useEffectEvent, useRef } from 'react';

import type { Photo } from '@/utils/photos';

/**
 * New photos of what is stored already go up at once, row after row. `send` takes those that did out of the new ones;
 * one that fails stays there, and goes with the next save.
 */
export function useUploads<P extends Photo, Row extends { localImages: P[] }>(
  rows: readonly Row[],
  send: ((row: Row, photos: P[]) => Promise<void>) | undefined,
) {
  const tried = useRef(new Set<Photo['id']>());
  const sendNew = useEffectEvent(async () => {
    const fresh = rows.map(row => ({
      row,
      photos: row.localImages.filter(({ id }) => !tried.current.has(id)),
    }));
    for (const { photos } of fresh) for (const { id } of photos) tried.current.add(id);
    for (const { row, photos } of fresh) if (photos.length) await send?.(row, photos);
  });
  const sends = send !== undefined;
  useEffect(() => {
    if (sends) void sendNew();
  }, [sends, rows]);
}
