import { useSentAtOnce } from '@/components/files/useSentAtOnce';
import type { FetchResult } from '@/components/hooks/useFetch';
import { AppGlobals } from '@/notices/AppGlobals';
import type { Photo } from '@/utils/photos';

import { withArea } from './levels';
import type { AreaPhoto } from './requests';
import { onUpdateDetail_Image } from './requests';
import type { SafetyAreaItem, SafetyCheckDetail } from './types';

const withPhoto = (check: SafetyCheckDetail, { item, photo }: AreaPhoto) =>
  withArea(check, item.id_ChiTiet, area => ({
    ...area,
    // Read meanwhile, it may stand there already.
    files: [
      ...area.files.filter(({ fileUri }) => fileUri !== photo.uri),
      { id: photo.uri, fileUri: photo.uri },
    ],
  }));

/** Photos go up as soon as they are taken. One that didn't stays on its area, to go up with the others. */
export function useAreaPhotos(id_KiemTra: number, { change }: FetchResult<SafetyCheckDetail>) {
  const { waiting, failed, send, sendAgain, keepOnly } = useSentAtOnce<AreaPhoto>([id_KiemTra], ([taken]) =>
    onUpdateDetail_Image(taken.item, taken.photo, () => {
      change(held => withPhoto(held, taken));
      AppGlobals.showToast({ type: 'success', text1: 'Lưu kết quả thành công' });
    }),
  );
  const drop = ({ id_ChiTiet }: SafetyAreaItem) => keepOnly(({ item }) => item.id_ChiTiet !== id_ChiTiet);
  return {
    /** Not up yet. */
    taken: waiting,
    /** To be sent again. */
    failed,
    take: (item: SafetyAreaItem, photo: Photo) => {
      drop(item);
      send([{ item, photo }]);
    },
    drop,
    sendAgain,
  };
}
