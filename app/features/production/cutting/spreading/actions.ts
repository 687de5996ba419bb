import type { PickedFile } from '@/platform/filePicker';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { PictureKind } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SpreadingSagas);

/** Uploads a picture and adds it to the plans that use the marker. */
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

/** Suggests the number of a marker's next lay. If that fails, the user enters it. */
export const goiYThuTuTrai = action(
  'SPREADING_DETAIL_GOI_Y_THU_TU',
  (id_SoDo: number, onSuccess: (reply: { thuTuTrai: number }) => void) => ({ id_SoDo, onSuccess }),
);
