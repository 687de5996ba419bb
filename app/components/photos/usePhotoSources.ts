import { useState } from 'react';
import Toast from 'react-native-toast-message';

import { dialogs } from '@/notices/dialogs';
import { choosePhotos, type PhotoSize, type PickedFile, takePhoto } from '@/platform/filePicker';

import type { ChoiceEntry } from '../layers/ChoiceSheet';

interface Options {
  /** How many there are already, and how many there may be. */
  held: number;
  limit: number;
  size?: PhotoSize;
  onPicked: (photos: PickedFile[]) => void;
}

/**
 * Where photos come from, as entries of a `ChoiceSheet`. What is picked goes to the `onPicked` of the moment in
 * which the entry was pressed: the user may have gone on to another row before a photo is ready.
 */
export function usePhotoSources({ held, limit, size, onPicked }: Options) {
  const [busy, setBusy] = useState(false);

  const pickBy = (ask: () => Promise<PickedFile[]>) => async () => {
    setBusy(true);
    try {
      const photos = await ask();
      if (held + photos.length > limit)
        Toast.show({
          type: 'error',
          text1: `Chỉ được chọn tối đa ${limit} file, muốn thay đổi hãy xoá những file cũ`,
        });
      else if (photos.length) onPicked(photos);
    } catch {
      dialogs.tell('', 'Không lấy được ảnh, hãy thử lại!', 'error');
    } finally {
      setBusy(false);
    }
  };
  const entries: ChoiceEntry[] = [
    { icon: 'camera-outline', text: 'Chụp ảnh', onPress: pickBy(() => takePhoto(size)) },
    {
      icon: 'images-outline',
      text: 'Chọn từ thư viện',
      onPress: pickBy(() => choosePhotos(limit - held, size)),
    },
  ];
  return { entries, busy };
}
