import { useState } from 'react';

import type { Reply } from '@/components/hooks/useReply';
import { useUnsaved } from '@/components/unsaved/unsaved';
import { AppGlobals } from '@/notices/AppGlobals';
import { perform } from '@/store/hooks';
import type { Photo } from '@/utils/photos';

import { withArea } from './levels';
import { onUpdateDetail_Image } from './requests';
import type { AreaPhoto } from './services';
import type { SafetyAreaItem, SafetyCheckDetail } from './types';

interface Taken extends AreaPhoto {
  failed?: boolean;
}

const withPhoto = (check: SafetyCheckDetail, { item, photo }: AreaPhoto) =>
  withArea(check, item.id_ChiTiet, area => ({
    ...area,
    files: [...area.files, { id: String(photo.id), fileUri: photo.uri }],
  }));

/** Photos go up as soon as they are taken. One that didn't stays on its area, to go up with the others. */
export function useAreaPhotos({ change }: Reply<SafetyCheckDetail>) {
  const [taken, setTaken] = useState<readonly Taken[]>([]);
  const failed = taken.filter(photo => photo.failed);
  useUnsaved(failed.length > 0);

  const without = (held: readonly Taken[], id: number) => held.filter(({ item }) => item.id_ChiTiet !== id);
  const accept = (sent: readonly AreaPhoto[]) => {
    setTaken(held => held.filter(({ photo }) => !sent.some(other => other.photo === photo)));
    change(held => sent.reduce(withPhoto, held));
    AppGlobals.showToast({ type: 'success', text1: 'Lưu kết quả thành công' });
  };
  const take = async (item: SafetyAreaItem, photo: Photo) => {
    const one = { item, photo };
    setTaken(held => [...without(held, item.id_ChiTiet), one]);
    if (await perform(onUpdateDetail_Image(item, photo))) accept([one]);
    else setTaken(held => held.map(other => (other === one ? { ...one, failed: true } : other)));
  };
  return {
    taken,
    /** To be sent again. */
    failed,
    take,
    drop: ({ id_ChiTiet }: SafetyAreaItem) => setTaken(held => without(held, id_ChiTiet)),
    accept,
  };
}
