import { useEffect, useEffectEvent, useRef } from 'react';

import type { Sheet } from '@/components/criteria/useSheet';
import { perform } from '@/store/hooks';

import type { AuditKind } from './kinds';
import type { AuditPhoto, AuditRow } from './types';

/** New photos of a stored audit go up at once. One that fails stays in the sheet, and goes with its next save. */
export function useUploads<R>(
  { id, rows, edit, of }: Sheet<R, AuditRow>,
  uploadImages: AuditKind['uploadImages'],
) {
  const tried = useRef(new Set<AuditPhoto['id']>());
  const sendNew = useEffectEvent(async (idKiemTra: number) => {
    for (const row of rows) {
      const photos = row.localImages.filter(photo => !tried.current.has(photo.id));
      if (!photos.length || !uploadImages) continue;
      const sent = new Set(photos.map(photo => photo.id));
      sent.forEach(photo => tried.current.add(photo));
      if (!(await perform(uploadImages(idKiemTra, row.tieuChiID, photos)))) continue;
      edit(row, now => ({ localImages: now.localImages.filter(photo => !sent.has(photo.id)) }));
      of.reload();
    }
  });
  useEffect(() => {
    if (id) void sendNew(id);
  }, [id, rows]);
}
