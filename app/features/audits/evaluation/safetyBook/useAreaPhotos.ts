import { useSentAtOnce } from '@/components/files/useSentAtOnce';
import type { Reply } from '@/components/hooks/useReply';
import { AppGlobals } from '@/notices/AppGlobals';
import type { Photo } from '@/utils/photos';

import { withArea } from './levels';
import type { AreaPhoto } from './requests';
import { onUpdateDetail_Image } from './requests';
import type { SafetyAreaItem, SafetyCheckDetail } from './types';

const withPhoto = (check: SafetyCheckDetail, { item, photo }: AreaPhoto) =>
  withArea(check, item.id_ChiTiet, area => ({
    ...area,
    files: [...area.files, { id: String(photo.id), fileUri: photo.uri }],
  }));

/** Photos go up as soon as they are taken. One that didn't stays on its area, to go up with the others. */
export function useAreaPhotos(id_KiemTra: number, { change }: Reply<SafetyCheckDetail>) {
  const tellSent = (sent: readonly AreaPhoto[]) => {
    change(held => sent.reduce(withPhoto, held));
    AppGlobals.showToast({ type: 'success', text1: 'Lưu kết quả thành công' });
  };
  const { waiting, failed, send, keepOnly } = useSentAtOnce<AreaPhoto>([id_KiemTra], taken => {
    const [{ item, photo }] = taken;
    return onUpdateDetail_Image(item, photo, () => tellSent(taken));
  });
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
    accept: (sent: readonly AreaPhoto[]) => {
      keepOnly(one => !sent.includes(one));
      tellSent(sent);
    },
  };
}
