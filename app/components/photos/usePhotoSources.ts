import { useState } from 'react';

import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import {
  chooseDocuments,
  choosePhotos,
  type PhotoSize,
  type PickedFile,
  takePhoto,
} from '@/platform/filePicker';

import type { ChoiceEntry } from '../layers/ChoiceSheet';

interface Options {
  /** How many there are already, and how many there may be. */
  held: number;
  limit: number;
  size?: PhotoSize;
  /** PDF and office files can be picked too. */
  documents?: boolean;
  onPicked: (files: PickedFile[]) => void;
}

/**
 * Where photos come from, as entries of a `ChoiceSheet`. What is picked goes to the `onPicked` of the moment in
 * which the entry was pressed: the user may have gone on to another row before a photo is ready.
 */
export function usePhotoSources({ held, limit, size, documents, onPicked }: Options) {
  const [busy, setBusy] = useState(false);

  const pickBy = (ask: () => Promise<PickedFile[]>) => async () => {
    setBusy(true);
    try {
      const picked = await ask();
      if (held + picked.length > limit)
        AppGlobals.showToast({
          type: 'error',
          text1: `Chỉ được chọn tối đa ${limit} file, muốn thay đổi hãy xoá những file cũ`,
        });
      else if (picked.length) onPicked(picked);
    } catch {
      dialogs.tell('', `Không lấy được ${documents ? 'tệp' : 'ảnh'}, hãy thử lại!`, 'error');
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
  if (documents)
    entries.push({
      icon: 'document-outline',
      text: 'Chọn tài liệu',
      onPress: pickBy(() => chooseDocuments({ multiple: limit - held > 1, pictures: true })),
    });
  return { entries, busy };
}
