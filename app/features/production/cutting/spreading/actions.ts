import type { PickedFile } from '@/platform/filePicker';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { PictureKind } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SpreadingSagas);

/** The plans take the picture over. */
export const uploadDetailImage = action(
  'SPREADING_DETAIL_UPLOAD_IMAGE',
  (
    image: PickedFile,
    loaiHinhAnh: PictureKind,
    id_SoDo: number,
    id_GhepCo_KeHoach: number,
    onSuccess: (hinhAnh: string) => void,
  ) => ({ image, loaiHinhAnh, id_SoDo, id_GhepCo_KeHoach, onSuccess }),
);

/** The next lay order of a marker; without it the user types one. */
export const goiYThuTuTrai = action(
  'SPREADING_DETAIL_GOI_Y_THU_TU',
  (id_SoDo: number, onSuccess: (reply: { thuTuTrai: number }) => void) => ({ id_SoDo, onSuccess }),
);
