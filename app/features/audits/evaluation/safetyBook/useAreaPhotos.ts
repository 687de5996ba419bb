import { useEffect, useEffectEvent } from 'react';

import { useSentAtOnce } from '@/components/files/useSentAtOnce';
import type { FetchResult } from '@/components/hooks/useFetch';
import { AppGlobals } from '@/notices/AppGlobals';
import type { Photo } from '@/utils/photos';

import { withArea } from './levels';
import { onUpdateDetail_Image } from './requests';
import type { SafetyAreaItem, SafetyCheckDetail } from './types';

interface TakenPhoto extends Photo {
  item: SafetyAreaItem;
}

const withPhoto = (check: SafetyCheckDetail, { item, uri }: TakenPhoto) =>
  withArea(check, item.id_ChiTiet, area => ({
    ...area,
    // A reload may have added the photo already.
    files: [...area.files.filter(({ fileUri }) => fileUri !== uri), { id: uri, fileUri: uri }],
  }));

/** Uploads photos as soon as they are taken. Those that fail stay in their area, to be sent again. */
export function useAreaPhotos(id_KiemTra: number, { data: check, change }: FetchResult<SafetyCheckDetail>) {
  const { waiting, failed, send, sendAgain, keepOnly } = useSentAtOnce<TakenPhoto>(
    [id_KiemTra],
    ([taken]) => {
      const { item, ...photo } = taken;
      return onUpdateDetail_Image(item, photo, () => {
        change(held => withPhoto(held, taken));
        AppGlobals.showToast({ type: 'success', text1: 'Lưu kết quả thành công' });
      });
    },
  );
  const drop = ({ id_ChiTiet }: SafetyAreaItem) => keepOnly(({ item }) => item.id_ChiTiet !== id_ChiTiet);
  const dropRemoved = useEffectEvent(() => {
    const isThere = ({ item }: TakenPhoto) =>
      check!.danhSachKiemTra.some(({ id_ChiTiet }) => id_ChiTiet === item.id_ChiTiet);
    if (!waiting.every(isThere)) keepOnly(isThere);
  });
  // Photos of an area that was removed can't be uploaded any more.
  useEffect(() => {
    if (check) dropRemoved();
  }, [check]);
  return {
    /** Photos that aren't uploaded yet. */
    taken: waiting,
    /** Photos that failed to upload. */
    failed,
    take: (item: SafetyAreaItem, photo: Photo) => {
      drop(item);
      send([{ ...photo, item }]);
    },
    drop,
    sendAgain,
  };
}
